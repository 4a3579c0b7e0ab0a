/*
 * Opens a sheet that shows how a trade's result is made up. `explainResult` can be called from any
 * press handler; it hands the trade to `TradeResult`, which gets the parts from `resultOf` and
 * writes them to the last decimal. The row in the list rounds to two decimals, so the sheet can
 * show more of the same number.
 */
import { getPercentageColor, type PerpsTrade } from 'modules/pro/core/public';
import { LabelValue } from 'modules/shared/rows/LabelValue';
import { useTranslation } from 'packages/i18n';
import { BottomSheetService, Box, Button, Divider, Text } from 'packages/tessel-ui';
import type { Decimal } from 'packages/utils/bn';
import { resultOf, writeSigned } from './figures';

type Props = { trade: PerpsTrade; asset: string; close: () => void };

/** How the result of a trade comes about. */
function TradeResult({ trade, asset, close }: Props) {
  const { t } = useTranslation();
  // The exchange's figure is the net one, and the gain is worked back from it: 10.1 net with fees
  // of 0.2 and 0.3 gives 10.6. The fees are negated below, so the lines add up to the net again.
  const { trade: gain, ownFee, marketFee, net } = resultOf(trade);
  // Fills the placeholder in both fee labels; without a fee type it is left empty.
  const kind = { 'Maker/Taker': trade.fee_type ?? '' };
  // The number serves only to pick the colour; the text is written from the exact decimal.
  const coloured = (value: Decimal, isBold = false) => (
    <Text
      variant="label14"
      textAlign="right"
      fontFamily={isBold ? 'Inter-SemiBold' : undefined}
      color={getPercentageColor(value.toNumber())}
    >
      {writeSigned(asset, value)}
    </Text>
  );
  return (
    <Box px="m" pb="m">
      <LabelValue label={t('pro.futures.trades.realized_pnl.trade_pnl.bottomsheet.label')} value={coloured(gain)} />
      <LabelValue
        label={t('pro.futures.trades.realized_pnl.dovra_fee.bottomsheet.label', kind)}
        value={writeSigned(asset, ownFee.negated())}
      />
      <LabelValue
        label={t('pro.futures.trades.realized_pnl.cfx_fee.bottomsheet.label', kind)}
        value={writeSigned(asset, marketFee.negated())}
      />
      <Divider />
      <LabelValue
        isLabelBold
        label={t('pro.futures.trades.realized_pnl.net.bottomsheet.label')}
        value={coloured(net, true)}
      />
      <Button containerProps={{ mt: 'm' }} onPress={close}>
        {t('trading.helper.cta')}
      </Button>
    </Box>
  );
}

/**
 * The title has to come translated, as there is no hook here to do it.
 */
export const explainResult = (trade: PerpsTrade, asset: string, title: string) =>
  void BottomSheetService.show({
    title,
    renderContent: ({ close }) => <TradeResult trade={trade} asset={asset} close={close} />,
  });
