/*
 * Puts together the page of a single currency: announcements, value, actions and products form the
 * head of its transaction history. The currency comes from the route, and the list of all wallets
 * supplies its name and tells whether the exchange knows it. The page doesn't wait for that list;
 * only once the list is there without the code does an error or a not-found view take its place.
 */
import { useNavigation } from '@react-navigation/native';
import { InAppAnnouncementList, K_APP_ANNOUNCEMENT_WALLET_SCREEN } from 'modules/announcements/public';
import { useQueryWalletBalanceList } from 'modules/coins/public';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { BasicErrorView } from 'modules/shared/states/BasicErrorView';
import { EmptySearchComponent } from 'modules/shared/states/EmptySearchComponent';
import { EmptyState } from 'modules/shared/states/EmptyState';
import { TransactionHistoryList } from 'modules/transaction/history/list/public';
import { useAuth } from 'packages/auth/useAuth';
import { ScreenContainer } from 'packages/components';
import { Box, Text, useNavigationHeader } from 'packages/tessel-ui';
import { AssetActionCard } from './AssetActionCard';
import { AssetValue } from './AssetValue';
import { EntryProductCard } from './EntryProductCard';

/** What the customer has of one currency, what they can do with it, and what it has done. */
export default function WalletDetailScreen() {
  const { route, t } = useCommonProps<'WalletDetailScreen'>();
  const { isLoggedIn } = useAuth();
  // Links may write a code in small letters.
  const currencyGroup = route.params.currencyGroup.toUpperCase();
  const { data: wallets, isWaiting, isError, refetch } = useQueryWalletBalanceList();
  const known = wallets?.find((wallet) => wallet.currencyGroup === currencyGroup);
  // Rupiah has a fixed name. A coin goes by its code until the wallet list arrives, so the header
  // has a title from the start and may change from the code to the full name.
  const name = currencyGroup === 'IDR' ? 'Rupiah' : (known?.name ?? currencyGroup);
  useNavigationHeader({ navigation: useNavigation(), title: name });
  // Stem of two translation keys: logged out it gives history.emptystate.logged_out, to which
  // .title and .desc are added.
  const noTransactions = `history.emptystate.logged_${isLoggedIn ? 'in' : 'out'}`;
  return (
    <ScreenContainer safeAreaTop={false} safeAreaBottom={false}>
      {wallets && !known && !isWaiting ? (
        // Without the balances nobody knows whether the customer still has some of a coin that has left the exchange.
        isError ? (
          <BasicErrorView retry={refetch} />
        ) : (
          <EmptySearchComponent searchValue={currencyGroup} />
        )
      ) : (
        <TransactionHistoryList
          // Another currency on the same page starts anew.
          key={currencyGroup}
          params={{ token: { currencyGroup } }}
          head={<Head wallet={{ currencyGroup, name }} />}
          ListEmptyComponent={<EmptyState title={t(`${noTransactions}.title`)} text={t(`${noTransactions}.desc`)} />}
        />
      )}
    </ScreenContainer>
  );
}

function Head({ wallet }: { wallet: { currencyGroup: string; name: string } }) {
  const { t } = useCommonProps();
  const { currencyGroup } = wallet;
  // The inner box makes the product rows one child of the outer one; otherwise the large gap would
  // fall between those rows too.
  return (
    <>
      <InAppAnnouncementList screen={K_APP_ANNOUNCEMENT_WALLET_SCREEN} additionalInfo={currencyGroup} />
      <Box pt="m" gap="l">
        <AssetValue wallet={wallet} />
        <AssetActionCard wallet={wallet} />
        <Box>
          <EntryProductCard currencyGroup={currencyGroup} />
        </Box>
        <Text variant="h3" px="m" accessibilityRole="header">
          {t('wallet.transaction_history.label')}
        </Text>
      </Box>
    </>
  );
}
