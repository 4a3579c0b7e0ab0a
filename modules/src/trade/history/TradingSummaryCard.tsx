/*
 * Shows four figures of a coin in two rows: the amounts bought and sold, and the average price of
 * each. The rows table says which field of the summary a cell reads and which texts go with it, so
 * the drawing code is the same for all four. One query feeds the whole card. Pressing a cell opens
 * a sheet that explains its figure.
 */
import { formatRupiah, type SupportedCurrency } from 'modules/coins/public';
import { useHideAmount } from 'modules/shared/amount/balanceHiding';
import { Figure } from 'modules/shared/states/Figure';
import { SheetMessage } from 'packages/components/SheetMessage';
import { ErrorCard } from 'packages/components/states/ErrorCard';
import { useTranslation } from 'packages/i18n';
import { HelpOutline } from 'packages/icons';
import { navigationService } from 'packages/navigation';
import { hasNoAnswer } from 'packages/network';
import { BottomSheetService, Box, Button, Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import { formatCryptoAmount, formatIDRAmount } from 'packages/utils/formatAmount';
import { memo } from 'react';
import { type TradingSummary, useQueryTradingSummary } from './summary';

type Cell = {
  /**
   * The field of the summary to read, and also the cell's key and testID.
   */
  name: 'totalBuy' | 'totalSell' | 'buyAvgPrice' | 'sellAvgPrice';
  label: string;
  title: string;
  desc: string;
  /**
   * Names the field with the rupiah value of an amount. Having one also marks the figure as an
   * amount of the coin; a cell without it is written as a rupiah price.
   */
  worth?: 'buyWorth' | 'sellWorth';
};

/**
 * The first cell of a row is aligned left and the next one right, so purchases stand above
 * purchases and sales above sales.
 */
const rows: Cell[][] = [
  [
    {
      name: 'totalBuy',
      worth: 'buyWorth',
      label: 'portfolio.summary.label.total_purchase.label',
      title: 'portfolio.summary.label.total_purchase.label',
      desc: 'portfolio.total_purchase.bottom_sheet.desc',
    },
    {
      name: 'totalSell',
      worth: 'sellWorth',
      label: 'portfolio.summary.label.total_sale',
      title: 'portfolio.summary.popup.total_sale.title',
      desc: 'portfolio.total_sold.bottom_sheet.desc',
    },
  ],
  [
    {
      name: 'buyAvgPrice',
      label: 'portfolio.summary.label.avg_purchase',
      title: 'portfolio.summary.popup.avg_purchase.title',
      desc: 'portfolio.summary.popup.avg_purchase.label',
    },
    {
      name: 'sellAvgPrice',
      label: 'portfolio.summary.label.avg_sale',
      title: 'portfolio.summary.popup.avg_sale.title',
      desc: 'portfolio.summary.popup.avg_sale.label',
    },
  ],
];

/**
 * showEntryPoint adds a link to the coin's full trade history, for places outside that screen.
 */
type Props = { wallet: SupportedCurrency; showEntryPoint?: boolean };

/** What the customer has bought and sold of a coin in all, and at what price on average. */
export const TradingSummaryCard = memo(function TradingSummaryCard({ wallet, showEntryPoint }: Props) {
  const { t, i18n } = useTranslation();
  const { colors } = useTheme();
  const hide = useHideAmount();
  const summary = useQueryTradingSummary(wallet);
  const { currencyGroup } = wallet;
  // With no answer at all the error card takes the place of everything, the link included, and its
  // button asks again. The check comes after the hooks, whose order must not change.
  if (hasNoAnswer(summary)) return <ErrorCard ctaAction={summary.refetch} style={{ margin: 16 }} />;

  // The sheet names the coin by its full name, where the figures use its code.
  const explain = ({ title, desc }: Cell) =>
    void BottomSheetService.show({
      renderContent: ({ close }) => (
        <SheetMessage title={t(title)} text={t(desc, { token_name: wallet.name })}>
          <Button onPress={close}>{t('onboarding.button.understand')}</Button>
        </SheetMessage>
      ),
    });
  // Takes the cell first and gives back the function that Figure calls with the summary. For
  // totalBuy of BTC that writes the code, then the amount, all passed through hide; for
  // buyAvgPrice it writes Rp and the price, which is never hidden.
  const write =
    ({ name, worth }: Cell) =>
    (known: TradingSummary) =>
      worth
        ? hide(`${currencyGroup} ${formatCryptoAmount(known[name], i18n.language)}`)
        : `Rp ${formatIDRAmount(known[name])}`;

  // The rupiah value under an amount is read from the summary directly and not through Figure, so
  // it is left out until there is data. It goes through hide as well, or it would give away the
  // amount hidden above it.
  return (
    <Box px="m" py="s" gap="m" testID="TradingSummaryCard">
      {rows.map((row, index) => (
        <Box key={index} flexDirection="row" gap="m">
          {row.map((cell, column) => (
            <TouchableOpacity
              key={cell.name}
              testID={cell.name}
              flex={1}
              alignItems={column === 0 ? 'flex-start' : 'flex-end'}
              onPress={() => explain(cell)}
            >
              <Box flexDirection="row" alignItems="center" gap="xxxs">
                <Text variant="label12" color="inkSecondary">
                  {t(cell.label)}
                </Text>
                <HelpOutline width={14} height={14} color={colors.inkTertiary} aria-hidden />
              </Box>
              <Figure of={summary} fontFamily="Inter-SemiBold">
                {write(cell)}
              </Figure>
              {cell.worth && summary.data && (
                <Text variant="label12" color="inkTertiary">
                  {`(${hide(formatRupiah(summary.data[cell.worth]))})`}
                </Text>
              )}
            </TouchableOpacity>
          ))}
        </Box>
      ))}
      {showEntryPoint && (
        <Text
          color="productPrimary"
          fontFamily="Inter-SemiBold"
          onPress={() => void navigationService.navigate('TradingHistoryTransactionScreen', { currencyGroup })}
        >
          {t('portfolio.summary.button.read_more')}
        </Text>
      )}
    </Box>
  );
});
