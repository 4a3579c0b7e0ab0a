/*
 * Shows one code with a confirm and a cancel button or, when `referrerCode` is given, with a
 * single button that closes. Confirming saves the code through the referrer mutation, and the
 * sheet ends only once that has succeeded. A failed save leaves it open, with its buttons usable
 * again.
 */
import { SheetMessage } from 'packages/components/SheetMessage';
import { useTranslation } from 'packages/i18n';
import { Box, Button, Text } from 'packages/tessel-ui';
import { sanitizeCode } from './codes';
import { HandIcon } from './HandIcon';
import { useMutateReferrerV2 } from './queries';

type Props = {
  close: () => void;
  /** A code to confirm. */
  code?: string;
  /**
   * Runs after `close` once a code is confirmed; cancelling doesn't call it.
   */
  onSuccess?: () => void;
  /** The code that is on record already: it is only shown. */
  referrerCode?: string;
};

/** A last look at the friend's code before it is kept for good. */
export function ReferralV2BottomSheetConfirmation({ close, code, onSuccess, referrerCode }: Props) {
  const { t } = useTranslation();
  const { mutate: save, isPending } = useMutateReferrerV2();

  const end = () => {
    close();
    onSuccess?.();
  };
  const confirm = () => {
    if (!code) return end();
    save({ referrer_code: sanitizeCode(code) }, { onSuccess: end });
  };

  return (
    <SheetMessage
      image={<HandIcon width={64} height={64} />}
      title={t('referral_v4.pro.bottom_sheet.title')}
      detail={
        <Box bg="canvasSecondary" borderRadius="s" p="m" mt="m" mb="xs">
          <Text variant="h3" textAlign="center" testID="lbl-friend-code-username">
            {code || referrerCode}
          </Text>
        </Box>
      }
      text={t('referral_v4.pro.bottom_sheet.desc')}
    >
      {referrerCode ? (
        <Button onPress={close} testID="btn-friend-code-primary">
          {t('referral_v2.commission_detail.popup.tx_commission.cta')}
        </Button>
      ) : (
        <>
          <Button
            onPress={confirm}
            disabled={isPending}
            loading={isPending}
            testID="btn-input-friend-code-confirmation-primary"
          >
            {t('referral_v3.bottom_sheet.cta.confirm')}
          </Button>
          <Button variant="tertiary" onPress={close} testID="btn-input-friend-code-confirmation-secondary">
            {t('referral_v3.bottom_sheet.cta.cancel')}
          </Button>
        </>
      )}
    </SheetMessage>
  );
}
