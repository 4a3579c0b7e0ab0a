/*
 * Draws the button that sorts by rate, with a chevron for each direction. It holds no state: the
 * parent passes the order in and moves it on at each press.
 */
import { useTranslation } from 'packages/i18n';
import { ChevronDown, ChevronUp } from 'packages/icons';
import { Box, Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import type { Order } from './rateTable';

/** Puts the highest rates first, then the lowest, then takes the order away. */
export function SortByRate({ order, onPress }: { order: Order; onPress: () => void }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // Lights the chevron of the current order: 'desc' colours the lower one and leaves the upper one
  // grey. With no order neither matches, so both are grey, and aria-sort is left out too.
  const colorOf = (own: Order) => colors[order === own ? 'productPrimary' : 'inkTertiary'];
  return (
    <TouchableOpacity
      flexDirection="row"
      alignItems="center"
      gap="xxxs"
      hitSlop={12}
      aria-sort={order && (order === 'asc' ? 'ascending' : 'descending')}
      onPress={onPress}
      testID="btn-sort"
    >
      <Text variant="label12" fontFamily="Inter-SemiBold" color={order ? 'productPrimary' : 'inkTertiary'}>
        {t('earn.tiering.bottom_sheet.label.interest')}
      </Text>
      <Box aria-hidden>
        <ChevronUp width={10} height={10} color={colorOf('asc')} />
        <ChevronDown width={10} height={10} color={colorOf('desc')} />
      </Box>
    </TouchableOpacity>
  );
}
