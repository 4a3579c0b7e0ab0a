/*
 * Draws the search field and two icon buttons, while the state behind them stays with the owner.
 * Each button opens a bottom sheet that gets the current choice and its setter, and calls the
 * setter when the customer applies the draft. A button is highlighted while its choice is not the
 * neutral one, which is an empty list of categories or the DEFAULT order.
 */
import { useTranslation } from 'packages/i18n';
import { Filter, Sort } from 'packages/icons';
import { BottomSheetService, Box, SearchBar, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import type { IconComponent } from 'packages/tessel-ui/iconComponent';
import { type MarketSorting, MarketSortingField } from '../list/api';
import { MarketFilterBottomSheet } from './MarketFilterBottomSheet';
import { MarketSortBottomSheet } from './MarketSortBottomSheet';

type CategoryIds = (number | string)[];

type Props = {
  categoryIds: CategoryIds;
  setCategoryIds: (categoryIds: CategoryIds) => void;
  /**
   * The text as it is typed, not the settled name that the owner queries by. The field would lag
   * behind the keyboard with the latter.
   */
  searchValue: string;
  setSearchValue: (text: string) => void;
  sortBy: MarketSorting;
  setSortBy: (sortBy: MarketSorting) => void;
};

/** Searches, filters and sorts the markets below. */
export function MarketTools({ categoryIds, setCategoryIds, searchValue, setSearchValue, sortBy, setSortBy }: Props) {
  const { t } = useTranslation();
  // The sheet gets the categoryIds of the render in which the button was pressed. That is enough,
  // as it only starts its draft from them and reports back through the setter.
  const filter = () =>
    BottomSheetService.show({
      title: t('market.filter.title'),
      renderContent: ({ close }) => <MarketFilterBottomSheet {...{ categoryIds, setCategoryIds, close }} />,
    });
  const sort = () =>
    BottomSheetService.show({
      title: t('market.sort.bottom_sheet.title'),
      renderContent: ({ close }) => <MarketSortBottomSheet {...{ sortBy, setSortBy, close }} />,
    });
  return (
    <Box flexDirection="row" gap="xs" px="m" py="m">
      <Box flex={1}>
        <SearchBar
          value={searchValue}
          onChangeText={setSearchValue}
          placeholder={t('settings.addressbook.placeholder')}
          testID="input-search-asset"
        />
      </Box>
      <Tool Icon={Filter} name={t('market.filter.title')} isInUse={categoryIds.length > 0} onPress={filter} />
      <Tool
        Icon={Sort}
        name={t('market.sort.bottom_sheet.title')}
        isInUse={sortBy !== MarketSortingField.DEFAULT}
        onPress={sort}
      />
    </Box>
  );
}

type ToolProps = { Icon: IconComponent; name: string; isInUse: boolean; onPress: () => void };

/**
 * An icon button without visible text, so its name goes to screen readers as the label. Being in
 * use shows in the colour of border and icon, and as the selected state for those who can't see
 * the colour. The hitSlop of 2 on each side makes the 40 by 40 square answer to presses on 44 by
 * 44.
 */
function Tool({ Icon, name, isInUse, onPress }: ToolProps) {
  const { colors } = useTheme();
  return (
    <TouchableOpacity
      width={40}
      height={40}
      alignItems="center"
      justifyContent="center"
      borderRadius="s"
      borderWidth={1}
      borderColor={isInUse ? 'productPrimary' : 'canvasOutline'}
      hitSlop={2}
      accessibilityLabel={name}
      accessibilityState={{ selected: isInUse }}
      onPress={onPress}
    >
      <Icon width={20} height={20} color={colors[isInUse ? 'productPrimary' : 'inkPrimary']} />
    </TouchableOpacity>
  );
}
