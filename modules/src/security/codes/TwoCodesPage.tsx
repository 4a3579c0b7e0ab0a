/*
 * Lays out the sign-in page for a form with two codes, and offers the small actions that stand at
 * the end of its fields. Nothing here holds a code or a countdown: the fields come in as
 * `children` and presses go out through callbacks, so the screen around it keeps the state.
 * `ResendAction` and `PasteAction` both render through `FieldAction`, which gives them the same
 * look.
 */
import { useOpenFaqWebview } from 'modules/shared/maintenance/help';
import { useTranslation } from 'packages/i18n';
import { pasteText } from 'packages/platform/clipboard';
import { Button, Text, TouchableOpacity } from 'packages/tessel-ui';
import type { ReactNode } from 'react';
import { SignInPage } from '../signIn/SignInPage';

/**
 * Left out, `isIncomplete` counts as false, and the confirm button can be pressed whatever the
 * fields hold.
 */
type Props = { isIncomplete?: boolean; onConfirm: () => void; testID: string; children: ReactNode };

/** Around the fields for a code that was sent and one that the authenticator app shows. */
export function TwoCodesPage({ isIncomplete = false, onConfirm, testID, children }: Props) {
  const { t } = useTranslation();
  const openFaq = useOpenFaqWebview();
  return (
    <SignInPage
      testID={testID}
      title={t('pro.withdraw.confirm.otp.title')}
      footer={
        <>
          <Button disabled={isIncomplete} onPress={onConfirm} testID="btn-mfa-confirm">
            {t('pro.withdraw.confirm.cta')}
          </Button>
          <Button variant="text-button" mt="xs" onPress={openFaq} testID="btn-mfa-help">
            {t('pro.withdraw.confirm.cta.help')}
          </Button>
        </>
      }
    >
      {children}
    </SignInPage>
  );
}

type ActionProps = { isDisabled?: boolean; onPress: () => void; testID: string; children: string };

/** A word at the end of a field that does something for it. */
function FieldAction({ isDisabled = false, children, ...props }: ActionProps) {
  // Once `isDisabled` and `children` are taken out, the spread carries just `onPress` and
  // `testID`.
  return (
    <TouchableOpacity pl="s" minHeight={44} justifyContent="center" disabled={isDisabled} {...props}>
      <Text variant="label14" fontFamily="Inter-SemiBold" color={isDisabled ? 'inkTertiary' : 'productPrimary'}>
        {children}
      </Text>
    </TouchableOpacity>
  );
}

/** Sends another code, once the wait for it is over. */
export function ResendAction({ seconds, onPress }: { seconds: number; onPress: () => void }) {
  // The caller runs the countdown. At 12 seconds the action is disabled and its label shows the
  // 12; at 0 it can be pressed and the label has no number.
  const { t } = useTranslation();
  return (
    <FieldAction isDisabled={seconds > 0} onPress={onPress} testID="btn-resend-otp">
      {seconds > 0 ? t('pro.withdraw.confirm.otp.resend_count', { seconds }) : t('pro.withdraw.confirm.otp.resend')}
    </FieldAction>
  );
}

/**
 * Hands the pasted text on without picking out digits, so the receiver does that:
 * `MFAGauthOTPScreen` runs it through `digitsOf` before keeping it.
 */
export function PasteAction({ onPaste }: { onPaste: (text: string) => void }) {
  const { t } = useTranslation();
  return (
    <FieldAction onPress={() => void pasteText(onPaste)} testID="btn-paste">
      {t('pro.withdraw.confirm.otp.paste')}
    </FieldAction>
  );
}
