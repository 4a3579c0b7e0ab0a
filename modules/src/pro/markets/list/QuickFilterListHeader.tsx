/*
 * Draws the header row of a market list and turns presses on its titles into new sort orders. It
 * keeps no state: the current order comes in as `sortBy`, and a press hands the next one to
 * `onPressSort`, so the owner has to pass it back before the marks change. The currency is taken
 * out for the price title, and the other props go on to the four columns unchanged.
 */
import { useTranslation } from 'packages/i18n';
import { ChevronDown } from 'packages/icons/ChevronDown';
import { ChevronUp } from 'packages/icons/ChevronUp';
import { Sort } from 'packages/icons/Sort';
import { Box, Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import { memo } from 'react';
import type { MarketColumn, MarketSort } from './marketList';

type Props = {
  sortBy: MarketSort;
  onPressSort: (sortBy: MarketSort) => void;
  /** The currency of the prices. */
  currency?: string;
  /** For lists with an order of their own. */
  isFilterDisabled?: boolean;
};

/** The columns of a list of markets; a press puts the list in the order of one, and a second press turns it round. */
export const QuickFilterListHeader = memo(function QuickFilterListHeader({ currency = 'IDR', ...props }: Props) {
  const { t } = useTranslation();
  return (
    <Box flexDirection="row" alignItems="center" minHeight={44} px="m" gap="xs">
      <Column {...props} column="NAME" title={t('pro.market.name')} testID="btn-sort-name" />
      <Column {...props} column="VOL" title={t('pro.market.vol')} testID="btn-sort-vol" />
      <Box flex={1} />
      <Column {...props} column="PRICE" title={t('pro.market.price.label', { currency })} testID="btn-sort-price" />
      <Column {...props} column="CHANGE" title={t('pro.market.change.label')} testID="btn-sort-change" />
    </Box>
  );
});

function Column({
  column,
  title,
  testID,
  sortBy,
  onPressSort,
  isFilterDisabled = false,
}: Omit<Props, 'currency'> & { column: MarketColumn; title: string; testID: string }) {
  const { colors } = useTheme();
  // Matching by prefix works because no column name begins with another one. In a disabled header
  // no column counts as chosen.
  const isChosen = !isFilterDisabled && sortBy.startsWith(column);
  // Looks at the direction alone, so it holds for the other columns too and means something only
  // together with `isChosen`.
  const isFalling = sortBy.endsWith('DESC');
  const Mark = isChosen ? (isFalling ? ChevronDown : ChevronUp) : Sort;
  return (
    <TouchableOpacity
      flexDirection="row"
      alignItems="center"
      flexShrink={1}
      hitSlop={{ top: 12, bottom: 12 }}
      disabled={isFilterDisabled}
      accessibilityState={{ selected: isChosen, disabled: isFilterDisabled }}
      onPress={() => onPressSort(`${column}_${isChosen && isFalling ? 'ASC' : 'DESC'}`)}
      testID={testID}
    >
      <Text variant="label12" color={isChosen ? 'inkPrimary' : 'inkTertiary'} numberOfLines={1} flexShrink={1}>
        {title}
      </Text>
      {!isFilterDisabled && (
        <Mark width={14} height={14} color={isChosen ? colors.inkPrimary : colors.inkTertiary} aria-hidden />
      )}
    </TouchableOpacity>
  );
}
