/*
 * Joins the wallet catalogue with the token settings to find the currencies that can be added, and
 * hands them to a sortable list along with the chosen ones. It keeps no copy of the chosen codes:
 * changes go out through the callbacks and show once the owner passes new draggableCurrencies.
 * Codes are what travels; the wallet is looked up for drawing and searching.
 */
import { isFound, useQueryWallets, useQueryWalletTokenSettings } from 'modules/coins/public';
import { Heading, SortableList, type SortableRow } from 'modules/shared/savedList/SortableList';
import { useTranslation } from 'packages/i18n';
import { combineQueries } from 'packages/network';
import { useCallback, useMemo } from 'react';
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

/** A list of currencies that the customer adds to, takes from and puts in order. Its owner keeps it. */
export function SortableWallets({
  title,
  description,
  addableCurrenciesTitle,
  searchResultDescription,
  draggableCurrencies,
  onAddCurrency,
  onRemoveCurrency,
  onReorderCurrencies,
}: Props) {
  const { t } = useTranslation();
  const catalogue = useQueryWallets(true);
  const settings = useQueryWalletTokenSettings();
  const known = useMemo(
    () => new Map(catalogue.data?.map((wallet) => [wallet.currencyGroup, wallet])),
    [catalogue.data],
  );
  // Keeps the catalogue's order, since a Map gives its keys in order of insertion. Rupiah is left
  // out even if it is visible: IDR, BTC and ETH in the catalogue with IDR and BTC visible give
  // just BTC. Without settings nothing is visible, so the list is empty.
  const listable = useMemo(() => {
    const visible = new Set(settings.data?.filter(({ isMarketVisible }) => isMarketVisible).map(({ token }) => token));
    return [...known.keys()].filter((code) => code !== 'IDR' && visible.has(code));
  }, [known, settings.data]);

  // A chosen code may have no wallet in the catalogue, for instance before that has loaded, so the
  // item has to cope with undefined. The function changes with the callbacks, so an owner that
  // passes new ones on each render undoes the memoizing.
  const renderRow = useCallback(
    ({ id, ...row }: SortableRow) => (
      <SortingWalletItem
        {...row}
        wallet={known.get(id)}
        onButtonPress={row.buttonType === 'add' ? onAddCurrency : onRemoveCurrency}
      />
    ),
    [known, onAddCurrency, onRemoveCurrency],
  );
  // No early return may be put above this, because a useCallback sits inside the JSX and has to
  // run on each render. Its `!` relies on being asked only about candidates, whose codes are keys
  // of `known`.
  return (
    <SortableList
      ids={draggableCurrencies}
      onReorder={onReorderCurrencies}
      candidates={combineQueries<[unknown, unknown], string[]>([catalogue, settings], () => listable)}
      isFound={useCallback((code: string, search: string) => isFound(known.get(code)!, search), [known])}
      renderRow={renderRow}
      placeholder={t('settings.addressbook.placeholder')}
      title={title}
      description={description}
      addableTitle={addableCurrenciesTitle}
      foundText={searchResultDescription}
      renderNothingFound={() => <Heading description={t('market.label.search_result_empty')} />}
    />
  );
}
