/*
 * Lets the customer search for a coin that can have alerts and opens the form for it. The list
 * joins two queries, the wallets and the terms of price alerts, and then filters by the search
 * text. A choice is first reported to whoever passed `onSelect`, and then this page gives way to
 * the form with that coin.
 */
import { useNavigation } from '@react-navigation/native';
import { isFound, type SupportedCurrency, useQueryWallets, WalletLogoV2 } from 'modules/coins/public';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { EmptySearchComponent } from 'modules/shared/states/EmptySearchComponent';
import { ScreenContainer } from 'packages/components';
import { StyledFlatList } from 'packages/components/screen/themedLists';
import { useListOf } from 'packages/components/states/useListOf';
import { navigationService } from 'packages/navigation';
import { combineQueries } from 'packages/network';
import { Cell, SearchBar, useNavigationHeader } from 'packages/tessel-ui';
import { useSettled } from 'packages/utils/useSettled';
import { useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useQueryPriceAlertTerms } from './queries';

const codeOf = ({ currencyGroup }: SupportedCurrency) => currencyGroup;

/** The customer chooses the coin of a new alert. */
export default function PriceAlertTokenSelectionScreen() {
  const { t, route } = useCommonProps<'PriceAlertTokenSelectionScreen'>();
  useNavigationHeader({ navigation: useNavigation(), title: t('pricealert.choose.header') });
  // The screen leaves its bottom safe area to the list, which adds it as padding: rows scroll to
  // the edge, yet the last one can be moved clear of it.
  const { bottom } = useSafeAreaInsets();
  const [search, setSearch] = useState('');
  // The field shows `search` with each keystroke, while filter and empty text use the settled
  // `name`. The two can differ for a moment during typing.
  const name = useSettled(search);
  const coins = combineQueries([useQueryWallets(), useQueryPriceAlertTerms()], (wallets, { currencies }) => {
    // Both sides are brought to lower case, because the terms come in whatever case: "BTC" from
    // one matches "btc" from the other. The set also swallows duplicates.
    const codes = new Set(currencies.map((code) => code.toLowerCase()));
    // A coin must be permitted by the terms and match the search as well; a code without a wallet
    // doesn't appear.
    return wallets.filter((wallet) => codes.has(wallet.currencyGroup.toLowerCase()) && isFound(wallet, name));
  });
  // Names the text that the filter really used, not one still being typed.
  const list = useListOf(coins, { empty: <EmptySearchComponent searchValue={name} /> });

  const choose = (currencyGroup: string) => {
    // Optional, because the form opens this page without a callback and learns the coin from its
    // route params instead.
    route.params?.onSelect?.(currencyGroup);
    // By replacing, the selection drops out of the history: going back from the form doesn't lead
    // through it.
    void navigationService.replace('CreatePriceAlertScreen', { currencyGroup });
  };
  return (
    <ScreenContainer safeAreaTop={false} safeAreaBottom={false} testID="price_alert_token_selection_screen">
      <SearchBar
        value={search}
        onChangeText={setSearch}
        placeholder={t('settings.addressbook.placeholder')}
        containerProps={{ mx: 'm', my: 'xs' }}
      />
      <StyledFlatList
        {...list}
        data={coins.data}
        keyExtractor={codeOf}
        renderItem={({ item: { currencyGroup, name, logo, color, wallets } }) => (
          <Cell
            icon={<WalletLogoV2 data={{ logo, color, currency_group: currencyGroup }} />}
            title={name}
            description={wallets?.[0]?.tokenSymbol ?? currencyGroup}
            decoration={{ variant: 'icon-button' }}
            onPress={() => choose(currencyGroup)}
          />
        )}
        contentContainerStyle={{ paddingBottom: bottom }}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
      />
    </ScreenContainer>
  );
}
