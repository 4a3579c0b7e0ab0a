import { SimpleCheckbox } from 'modules/shared/controls/SimpleCheckbox';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { CloudService, K_CLOUD_SERVICE } from 'modules/web3-wallet/core/public';
import { Trans, useTranslation } from 'packages/i18n';
import { Button, Text } from 'packages/tessel-ui';
import { useState } from 'react';
import { enterWallet } from './gate/useWeb3Gate';
import { KeySafePicture } from './pictures';
import { Step } from './Step';

const isApple = K_CLOUD_SERVICE === CloudService.iCloud;

/** The key is safe, or back: the wallet opens for whoever has read how it stays so. */
export default function W3WOnboardingCompletedScreen() {
  const { t } = useTranslation();
  const isRestore = useCommonProps<'W3WOnboardingCompletedScreen'>().route.params?.isRestore ?? false;
  const [hasRead, setHasRead] = useState(false);
  const appleText = isRestore ? 'web3.restore.success.desc' : 'web3.onboard.completed_1.desc';
  return (
    <Step
      picture={<KeySafePicture />}
      title={t(isRestore ? 'web3.restore.success.title' : 'web3.onboard.completed.title')}
      text={t(isApple ? appleText : 'web3.restore.success_gdrive.desc')}
      buttons={
        <Button disabled={!hasRead} onPress={() => void enterWallet()}>
          {t('web3.onboard.completed.cta')}
        </Button>
      }
    >
      <SimpleCheckbox
        value={hasRead}
        onChange={setHasRead}
        label={
          <Trans
            i18nKey={isApple ? 'web3.onboard.completed.disclaimer' : 'web3.onboard_gdrive.completed.disclaimer'}
            components={[<Text key="plain" />, <Text key="strong" fontFamily="Inter-SemiBold" />]}
          />
        }
      />
    </Step>
  );
}
