import { useTranslation } from 'packages/i18n';
import { Box, Button, Text } from 'packages/tessel-ui';
import { sanitizeCode } from './codes';
import { HandIcon } from './HandIcon';
import { useMutateReferrerV2 } from './queries';

type Props = {
  close: () => void;
  /** A code to confirm. */
  code?: string;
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
    <Box px="m" pb="m">
      <Box alignItems="center" mb="m">
        <HandIcon width={64} height={64} />
      </Box>
      <Text variant="h3" textAlign="center" accessibilityRole="header">
        {t('referral_v4.pro.bottom_sheet.title')}
      </Text>
      <Box bg="canvasSecondary" borderRadius="s" p="m" my="m">
        <Text variant="h3" textAlign="center" testID="lbl-friend-code-username">
          {code || referrerCode}
        </Text>
      </Box>
      <Text variant="label14" color="inkSecondary" textAlign="center" mb="xl">
        {t('referral_v4.pro.bottom_sheet.desc')}
      </Text>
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
          <Button variant="tertiary" mt="xs" onPress={close} testID="btn-input-friend-code-confirmation-secondary">
            {t('referral_v3.bottom_sheet.cta.cancel')}
          </Button>
        </>
      )}
    </Box>
  );
}
