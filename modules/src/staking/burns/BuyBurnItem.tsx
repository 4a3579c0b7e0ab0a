/*
 * Draws one burn as a row, with its day on the left and the token amount above its rupiah value on
 * the right. A press opens the burn's link in the web view screen; without a link the row is
 * disabled.
 */
import { openWebViewScreen } from 'packages/components';
import { CURRENCY_DVQ } from 'packages/config/constants';
import { Box, Text, TouchableOpacity } from 'packages/tessel-ui';
import { readDecimalText } from 'packages/utils/readAmount';
import { writeDate } from 'packages/utils/writeDate';
import type { useQueryBuyAndBurn } from '../content';

/**
 * Derived from the query's joined result, so a change to the form in `content.ts` reaches the row
 * too.
 */
type Burn = NonNullable<ReturnType<typeof useQueryBuyAndBurn>['data']>[number];

/**
 * An amount that is missing shows as '-', not as 0.
 */
const write = (amount?: string) => readDecimalText(amount)?.toFormat() ?? '-';

/** How much was burned on a day, and what it was worth. */
export const BuyBurnItem = ({ item: { Date: date, amount_in_dvq, amount_in_idr, link } }: { item: Burn }) => (
  <TouchableOpacity
    flexDirection="row"
    alignItems="center"
    gap="s"
    minHeight={64}
    borderBottomWidth={1}
    borderColor="outline"
    disabled={!link}
    onPress={() => link && void openWebViewScreen(link)}
  >
    <Text flex={1} variant="label14">
      {date && writeDate(date, 'DD MMMM YYYY')}
    </Text>
    <Box alignItems="flex-end">
      <Text variant="label14" fontFamily="Inter-SemiBold">
        {`${CURRENCY_DVQ} ${write(amount_in_dvq)}`}
      </Text>
      <Text variant="label12" color="inkTertiary">
        {`Rp ${write(amount_in_idr)}`}
      </Text>
    </Box>
  </TouchableOpacity>
);
