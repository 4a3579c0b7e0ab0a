/*
 * Asks for consent to a cancellation and shows two fees for it, that of the waiting transaction
 * and the highest one of its replacement. It sends nothing itself: a swipe calls onConfirm, the
 * button below calls close, and the caller does the rest.
 */
import { SwipeableButton } from 'modules/shared/controls/SwipeableButton';
import {
  feeTexts,
  getGasActual,
  getGasFeeDetail,
  type W3WCancellation,
  type W3WTransactionDetail,
} from 'modules/web3-wallet/core/public';
import { useTranslation } from 'packages/i18n';
import { Box, Button, Text } from 'packages/tessel-ui';

type Props = {
  /**
   * Only its gas is read here, for the new fee.
   */
  preview: W3WCancellation;
  transaction: W3WTransactionDetail;
  close: () => void;
  /**
   * Runs on the swipe. Nothing here closes the sheet at that point, so the caller has to do it.
   */
  onConfirm: () => void;
};

/** The most that the cancellation can cost. */
const newFeeOf = ({ gas }: W3WCancellation) => feeTexts(gas.native_token_symbol, getGasActual(gas, false));

/** Sets the fee of a cancellation beside that of what it takes back, before anybody agrees to it. */
export function BottomSheetCancelTransaction({ preview, transaction, close, onConfirm }: Props) {
  const { t } = useTranslation();
  // The true given to getGasFeeDetail is what TransactionInfo passes as long as isCancelable
  // holds, so the previous fee is the same here as on the page behind the sheet.
  return (
    <Box px="m" pt="m" pb="m" gap="m">
      <Box gap="xs">
        <Text variant="h3" textAlign="center" accessibilityRole="header">
          {t('web3.send.cancel.bottom_sheet.title')}
        </Text>
        <Text variant="label14" color="inkSecondary" textAlign="center">
          {t('web3.send.cancel.bottom_sheet.desc')}
        </Text>
      </Box>
      <Box>
        <Text variant="label12" color="inkTertiary" mb="xs">
          {t('web3.transact.bottom_sheet.fee.label')}
        </Text>
        <Box borderWidth={1} borderColor="outline" borderRadius="s" px="s">
          <Fee label="web3.send.cancel.previous.label" {...getGasFeeDetail(transaction, true)} />
          <Fee label="web3.send.cancel.new.label" {...newFeeOf(preview)} isNew />
        </Box>
      </Box>
      <Text variant="label12" color="inkTertiary" textAlign="center">
        {t('web3.send.cancel.notice')}
      </Text>
      <SwipeableButton label={t('web3.send.cancel.cta1')} color="dangerPrimary" onToggle={onConfirm} />
      <Button variant="text-button" onPress={close} testID="btn-cancel">
        {t('web3.send.cancel.cta2')}
      </Button>
    </Box>
  );
}

/**
 * Taken from what newFeeOf returns, so both fees must come as the same pair of texts, also the one
 * that getGasFeeDetail makes.
 */
type FeeProps = ReturnType<typeof newFeeOf> & { label: string; isNew?: boolean };

/**
 * The label is a translation key, the fees are finished texts. isNew only changes the weight of
 * the font.
 */
function Fee({ label, gasFeeText, gasFeeFiatText, isNew = false }: FeeProps) {
  const { t } = useTranslation();
  return (
    <Box flexDirection="row" alignItems="center" justifyContent="space-between" gap="m" minHeight={56}>
      <Text variant="label14" color="inkSecondary" flexShrink={1}>
        {t(label)}
      </Text>
      <Box alignItems="flex-end">
        <Text variant="label14" fontFamily={isNew ? 'Inter-SemiBold' : 'Inter-Regular'}>
          {gasFeeText}
        </Text>
        <Text variant="label12" color="inkTertiary">
          {gasFeeFiatText}
        </Text>
      </Box>
    </Box>
  );
}
