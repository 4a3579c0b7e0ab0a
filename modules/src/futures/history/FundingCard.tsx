import { HistoryRow, RowFigure } from 'modules/pro/trade/history/public';
import { useTranslation } from 'packages/i18n';
import { Text } from 'packages/tessel-ui';
import { bn } from 'packages/utils/bn';
import { memo } from 'react';
import { MarketName } from '../trading/orders/MarketName';
import { useMarketAssets } from '../trading/orders/useMarketAssets';
import type { TradeRow } from './queries';

/** What a position has cost or brought because it was open when funding was paid. */
export const FundingCard = memo(function FundingCard({ payment }: { payment: TradeRow }) {
  const { t } = useTranslation();
  const { symbol, fee, traded_at } = payment;
  const { settlement } = useMarketAssets(symbol);
  // The exchange tells it as a fee: what the customer has paid.
  const isPaid = bn(fee ?? 0).gt(0);
  return (
    <HistoryRow market={<MarketName symbol={symbol} />} moment={traded_at} ids={{ row: 'row-futures-funding' }}>
      <RowFigure
        label={t('pro.futures.history.funding.amount_label')}
        value={
          fee === undefined ? (
            '-'
          ) : (
            <Text color={isPaid ? 'inkDanger' : 'inkSuccess'}>
              {`${isPaid ? '-' : '+'} ${settlement} ${bn(fee).abs().toFormat()}`}
            </Text>
          )
        }
      />
    </HistoryRow>
  );
});
