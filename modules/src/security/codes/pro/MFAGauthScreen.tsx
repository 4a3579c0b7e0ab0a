/*
 * Takes the code of the authenticator app and repeats the blocked request with it. `CodeCellInput`
 * gives the entry to `confirm`, which sends it through `useSendCodes`. No code is sent to the
 * customer here, so there is no resend and no countdown, just a link to the help pages.
 */
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { Button, Text } from 'packages/tessel-ui';
import { useState } from 'react';
import { SignInPage } from '../../signIn/SignInPage';
import { CodeCellInput } from '../CodeCellInput';
import { openGauthHelp } from '../openGauthHelp';
import { useStepUp } from '../useStepUp';
import { useSendCodes } from './useSendCodes';

/** Asks a Pro customer for the code that the authenticator app shows. */
export default function MFAGauthScreen() {
  const { t, route } = useCommonProps<'MFAGauthScreen'>();
  const [code, setCode] = useState('');
  // `confirm` resolves without a value, so `validatePin` turns success into `true`. A rejection
  // passes through to `CodeCellInput`, and the next entry starts a new check.
  const { confirm } = useStepUp(useSendCodes(route.params, t('gauth.input.invalid')), {
    isReplacement: Boolean(route.params?.withdrawalId),
  });

  return (
    <SignInPage
      testID="mfa_gauth_screen"
      title={t('gauth.title')}
      footer={
        <>
          <Text variant="label12" color="inkTertiary" textAlign="center">
            {t('gauth.button_problem')}
          </Text>
          <Button variant="text-button" onPress={openGauthHelp} testID="btn-gauth-help">
            {t('settings.gauth.help_center.cta')}
          </Button>
        </>
      }
    >
      <CodeCellInput
        value={code}
        onChange={setCode}
        validatePin={(entry) => confirm({ authenticator_code: entry }).then(() => true)}
        errorText={t('gauth.input.invalid')}
        secureTextEntry={false}
        withPaste
      />
    </SignInPage>
  );
}
