import dayjs from 'dayjs';
import { openWebViewScreen } from 'packages/components';
import { CURRENCY_DVQ } from 'packages/config/constants';
import { Box, Cell, Text } from 'packages/tessel-ui';
import { readDecimalText } from 'packages/utils/readAmount';
import type { useQueryBuyAndBurn } from '../content';

export type Burn = NonNullable<ReturnType<typeof useQueryBuyAndBurn>['data']>[number];

/** How much was burned on a day, and what it was worth. */
export const BuyBurnItem = ({ item: { Date: date, amount_in_dvq, amount_in_idr, link } }: { item: Burn }) => (
  <Cell
    title={date ? dayjs(date).format('DD MMMM YYYY') : ''}
    value={
      <Box alignItems="flex-end">
        <Text variant="label14" fontFamily="Inter-Medium">
          {`${CURRENCY_DVQ} ${readDecimalText(amount_in_dvq)?.toFormat() ?? '-'}`}
        </Text>
        <Text variant="label12" color="inkTertiary">
          {`Rp ${readDecimalText(amount_in_idr)?.toFormat() ?? '-'}`}
        </Text>
      </Box>
    }
    onPress={link ? () => void openWebViewScreen(link) : undefined}
  />
);
