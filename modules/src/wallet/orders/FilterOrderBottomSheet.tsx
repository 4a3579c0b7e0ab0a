/*
 * Lets the customer pick one coin, or all of them, from a searchable list in a bottom sheet. The
 * catalogue supplies the rows, the deferred search text narrows them, and a press closes the sheet
 * before the code goes to the caller and into tracking. The selection lives with the caller; only
 * the search text is held here.
 */
import { isFound, useQueryWallets, WalletLogoV2 } from 'modules/coins/public';
import { EmptySearchComponent } from 'modules/shared/states/EmptySearchComponent';
import { StyledFlatList } from 'packages/components/screen/themedLists';
import { Section } from 'packages/components/states/Section';
import { useTranslation } from 'packages/i18n';
import { AllFeature } from 'packages/icons';
import { Box, RadioButton, SearchBar, Text } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import { K_TRACKING_DOVRA_PAGE_WALLET_BOTTOM_SHEET_CLICK_FILTER_ASSET } from 'packages/tracking/events';
import { useDeferredValue, useState } from 'react';

type Props = {
  close: () => void;
  /** A `currencyGroup`; empty for all coins. */
  selected: string;
  onSelect: (currencyGroup: string) => void;
};

/** Chooses the coin whose orders a list shows. */
export function FilterOrderBottomSheet({ close, selected, onSelect }: Props) {
  const { t } = useTranslation();
  const { logEvent } = useTracking();
  const [search, setSearch] = useState('');
  // The field shows search at once. The rows, the row for all coins and the empty message go by
  // this copy, which may lag behind.
  const searched = useDeferredValue(search);
  const catalogue = useQueryWallets();
  // Rupiah is left out of the choice. Without a catalogue this is an empty list, so the list falls
  // back to its empty component, where Section gets the catalogue's query and the "no match"
  // message is drawn only through its callback.
  const coins = (catalogue.data ?? []).filter((wallet) => wallet.currencyGroup !== 'IDR' && isFound(wallet, searched));
  // Shaped like a wallet so that it can stand in the same list. Its empty currencyGroup matches an
  // empty selected, and makes the row draw an icon for the logo and drop the line with the code.
  // It is added only when nothing is searched and the catalogue is there: added earlier, it would
  // keep the list from being empty and so hide the Section.
  const all = {
    currencyGroup: '',
    name: t('edit_watchlist.section_title.all_asset'),
    logo: undefined,
    color: undefined,
  };

  // For all coins both the caller and the event get an empty string.
  const choose = (currencyGroup: string) => {
    close();
    onSelect(currencyGroup);
    logEvent(K_TRACKING_DOVRA_PAGE_WALLET_BOTTOM_SHEET_CLICK_FILTER_ASSET, { currencySymbol: currencyGroup });
  };
  return (
    <>
      <Box px="m" pb="s">
        <Text variant="h3" textAlign="center" accessibilityRole="header" mb="m">
          {t('wallet.open_order.filter.assets.title')}
        </Text>
        <SearchBar value={search} onChangeText={setSearch} placeholder={t('settings.addressbook.placeholder')} />
      </Box>
      <StyledFlatList
        data={searched || !catalogue.data ? coins : [all, ...coins]}
        keyExtractor={({ currencyGroup }) => currencyGroup}
        keyboardShouldPersistTaps="handled"
        renderItem={({ item: { currencyGroup, name, logo, color } }) => (
          <RadioButton.Item
            status={currencyGroup === selected ? 'CHECKED' : 'UNCHECKED'}
            minHeight={64}
            borderRadius="none"
            onPress={() => choose(currencyGroup)}
          >
            <Box flexDirection="row" alignItems="center" gap="m">
              {currencyGroup ? (
                <WalletLogoV2 data={{ logo, color, currency_group: currencyGroup }} />
              ) : (
                <AllFeature width={32} height={32} />
              )}
              <Box flexShrink={1}>
                <Text variant="label14" fontFamily="Inter-SemiBold">
                  {name}
                </Text>
                {currencyGroup ? (
                  <Text variant="label12" color="inkTertiary">
                    {currencyGroup}
                  </Text>
                ) : null}
              </Box>
            </Box>
          </RadioButton.Item>
        )}
        ListEmptyComponent={
          <Section of={catalogue} isWide>
            {() => <EmptySearchComponent searchValue={searched} />}
          </Section>
        }
      />
    </>
  );
}
