import { isFound, type SupportedCurrency, useQueryWallets, useQueryWalletTokenSettings } from 'modules/coins/public';
import { LoadingCircle } from 'packages/components/loaders';
import { StyledFlatList } from 'packages/components/screen/themedLists';
import { Section } from 'packages/components/states/Section';
import { useTranslation } from 'packages/i18n';
import { Box, SearchBar, Text } from 'packages/tessel-ui';
import { ReorderableRows } from 'packages/tessel-ui/reorder/ReorderableRows';
import { useCallback, useDeferredValue, useMemo, useState } from 'react';
import type { FlatList } from 'react-native';
import { useAnimatedRef } from 'react-native-reanimated';
import { SortingWalletItem } from './SortingWalletItem';

type Props = {
  /** Heading of the customer's own currencies, and a line below it. */
  title: string;
  description: string;
  /** Heading of those that can be added. */
  addableCurrenciesTitle: string;
  /** Line above what a search has found. */
  searchResultDescription: string;
  draggableCurrencies: string[];
  onAddCurrency: (currencyGroup: string) => void;
  onRemoveCurrency: (currencyGroup: string) => void;
  onReorderCurrencies: (currencies: string[]) => void;
};

const PAGE = 10;

/** A list of currencies that the customer adds to, takes from and puts in order. Its owner keeps it. */
export function SortableWallets({
  title,
  description,
  addableCurrenciesTitle,
  searchResultDescription,
  draggableCurrencies: own,
  onAddCurrency,
  onRemoveCurrency,
  onReorderCurrencies,
}: Props) {
  const { t } = useTranslation();
  const list = useAnimatedRef<FlatList<SupportedCurrency>>();
  const [search, setSearch] = useState('');
  // Typing goes before drawing the rows.
  const searched = useDeferredValue(search).trim();
  const [shown, setShown] = useState(PAGE);

  const catalogue = useQueryWallets(true);
  const settings = useQueryWalletTokenSettings();
  const known = useMemo(
    () => new Map(catalogue.data?.map((wallet) => [wallet.currencyGroup, wallet])),
    [catalogue.data],
  );
  const listable = useMemo(() => {
    const visible = new Set(settings.data?.filter(({ isMarketVisible }) => isMarketVisible).map(({ token }) => token));
    return [...known.values()].filter(({ currencyGroup }) => currencyGroup !== 'IDR' && visible.has(currencyGroup));
  }, [known, settings.data]);

  const rows = searched
    ? listable.filter((wallet) => isFound(wallet, searched))
    : listable.filter(({ currencyGroup }) => !own.includes(currencyGroup)).slice(0, shown);

  const renderOwn = useCallback(
    (code: string) => (
      <SortingWalletItem wallet={known.get(code)} buttonType="remove" onButtonPress={onRemoveCurrency} canMove />
    ),
    [known, onRemoveCurrency],
  );
  return (
    <>
      <Box px="m" py="s">
        <SearchBar value={search} onChangeText={setSearch} placeholder={t('settings.addressbook.placeholder')} />
      </Box>
      <StyledFlatList
        ref={list}
        data={rows}
        keyExtractor={({ currencyGroup }) => currencyGroup}
        renderItem={({ item }) =>
          own.includes(item.currencyGroup) ? (
            <SortingWalletItem wallet={item} buttonType="remove" onButtonPress={onRemoveCurrency} />
          ) : (
            <SortingWalletItem wallet={item} buttonType="add" onButtonPress={onAddCurrency} />
          )
        }
        ListHeaderComponent={
          searched ? (
            <Heading description={rows.length ? searchResultDescription : t('market.label.search_result_empty')} />
          ) : (
            <>
              {own.length > 0 && <Heading title={title} description={description} />}
              <ReorderableRows ids={own} renderRow={renderOwn} onReorder={onReorderCurrencies} scrollableRef={list} />
              {rows.length > 0 && <Heading title={addableCurrenciesTitle} />}
            </>
          )
        }
        ListEmptyComponent={<Section of={catalogue.data ? settings : catalogue} loading={<LoadingCircle />} />}
        onEndReached={() => setShown((before) => before + PAGE)}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
      />
    </>
  );
}

const Heading = ({ title, description }: { title?: string; description?: string }) => (
  <Box px="m" pt="m" pb="xs">
    {title ? (
      <Text variant="h3" fontFamily="NeueHaasDisplay-Mediu" accessibilityRole="header">
        {title}
      </Text>
    ) : null}
    {description ? (
      <Text variant="label12" color="inkTertiary">
        {description}
      </Text>
    ) : null}
  </Box>
);
