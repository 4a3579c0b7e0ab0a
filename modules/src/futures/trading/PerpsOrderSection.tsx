import { besideForm } from 'modules/pro/trade/page/public';
import { Box } from 'packages/tessel-ui';
import { FundingLine } from './book/FundingLine';
import { PerpsOrderBook } from './book/PerpsOrderBook';
import { PerpsOrderForm } from './orderForm/PerpsOrderForm';

/** Where orders are written, beside what others offer. A press on a price takes it over. */
export const PerpsOrderSection = ({ symbol, type }: { symbol: string; type?: string }) => (
  <>
    <FundingLine symbol={symbol} />
    <Box flexDirection="row" alignItems="flex-start" gap="s" p="m">
      <Box flex={1}>
        <PerpsOrderForm symbol={symbol} type={type} />
      </Box>
      <Box {...besideForm}>
        <PerpsOrderBook symbol={symbol} />
      </Box>
    </Box>
  </>
);
