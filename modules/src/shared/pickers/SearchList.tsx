/*
 * Shows a search field above a list, and narrows the list as the text changes. The text lives in
 * the page's state: either header writes to it, and the filter runs again on the render that
 * follows. A press on a row hands its item to onClick, and leaving goes through onBack. The page
 * neither keeps the choice nor closes itself, so both are up to its owner.
 */
import { SearchHeader, TouchableList } from 'packages/components';
import { StyledFlatList } from 'packages/components/screen/themedLists';
import { useTranslation } from 'packages/i18n';
import { Box, Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import { BareInput } from 'packages/tessel-ui/fields/BareInput';
import { type ReactElement, useState } from 'react';
import type { FlatListProps, ListRenderItemInfo } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { RenderAfterInteraction } from '../screen/RenderAfterInteraction';
import { type Item, nameOf } from './items';
import { startsWord } from './startsWord';

/**
 * What is left of the list's own props is spread after the defaults below, so a caller can replace
 * the separator, the header or the keys. The row wrapper comes after that spread and stays.
 */
export type SearchListProps<Choice> = Omit<FlatListProps<Choice>, 'data' | 'onClick' | 'renderItem'> & {
  /**
   * By default a choice's JSON text is its key, so choices must differ from one another unless a
   * keyExtractor is passed.
   */
  data?: Choice[];
  /** Which choices the search keeps; as a rule texts with a word that begins with it. */
  filterData?: (item: Choice, search: string) => boolean;
  /**
   * Gives only the content of a row: the touchable around it, with its press and its disabled
   * state, stays, but loses its padding.
   */
  renderItem?: (info: ListRenderItemInfo<Choice>) => ReactElement | null;
  /** What is shown, but can't be chosen. */
  isOff?: (item: Choice) => boolean;
  /** The newer look of the header. */
  isV2?: boolean;
  onBack: () => void;
  onClick: (item: Choice) => void;
};

/** A page of choices under a search field. */
export function SearchList<Choice extends Item>({
  data = [],
  filterData = startsWord,
  renderItem,
  isOff,
  isV2,
  onBack,
  onClick,
  ...list
}: SearchListProps<Choice>) {
  const [search, setSearch] = useState('');
  const { top } = useSafeAreaInsets();
  // An empty search keeps everything under the default filter. With 'ja' it keeps 'Jawa Barat' and
  // 'Kota Jakarta' but not 'Banjar', where the letters stand inside a word. That filter matches
  // plain texts only, so records need a filterData once something is typed.
  const found = data.filter((item) => filterData(item, search));

  return (
    <>
      <Box bg={isV2 ? 'canvasPrimary' : 'productPrimary'} style={{ paddingTop: top }}>
        {isV2 ? (
          <SearchHeader value={search} onChangeText={setSearch} placeholder="" onPressCancel={onBack} />
        ) : (
          <SearchBarOnProduct value={search} onChangeText={setSearch} onClose={onBack} />
        )}
      </Box>
      <RenderAfterInteraction>
        <StyledFlatList
          data={found}
          keyExtractor={(item) => JSON.stringify(item)}
          contentContainerStyle={{ paddingBottom: 100 }}
          keyboardDismissMode="on-drag"
          keyboardShouldPersistTaps="always"
          ItemSeparatorComponent={Separator}
          ListHeaderComponent={
            <Text fontFamily="Inter-SemiBold" variant="label12" textAlign="center" my="xs">
              {found.length ? `${found.length} result found` : 'no data found'}
            </Text>
          }
          {...list}
          renderItem={(info) => (
            <TouchableList
              p={renderItem ? undefined : 's'}
              disabled={isOff?.(info.item)}
              onPress={() => onClick(info.item)}
            >
              {renderItem ? renderItem(info) : <Text variant="label14">{nameOf(info.item)}</Text>}
            </TouchableList>
          )}
        />
      </RenderAfterInteraction>
    </>
  );
}

/**
 * Defined outside the component to stay the same function between renders; a new one each time
 * would mount the separators afresh.
 */
const Separator = () => <Box height={1} borderBottomWidth={1} opacity={0.1} borderColor="inkPrimary" />;

type SearchBarProps = { value: string; onChangeText: (text: string) => void; onClose: () => void };

/**
 * The header when isV2 is not set. It holds no text of its own, and takes the focus as soon as it
 * is mounted.
 */
function SearchBarOnProduct({ value, onChangeText, onClose }: SearchBarProps) {
  const { theme } = useTheme();
  const { t } = useTranslation();
  return (
    <Box flexDirection="row" alignItems="center" bg="productPrimary" p="m">
      <Box flex={1} bg="canvasPrimary" borderRadius="xs">
        <BareInput
          autoFocus
          testID="input-code-number"
          accessibilityLabel={t('settings.addressbook.placeholder')}
          value={value}
          onChangeText={onChangeText}
          style={{ padding: theme.spacing.xs }}
        />
      </Box>
      <TouchableOpacity ml="m" hitSlop={12} onPress={onClose}>
        <Text color="staticLight" variant="label14">
          Close
        </Text>
      </TouchableOpacity>
    </Box>
  );
}
