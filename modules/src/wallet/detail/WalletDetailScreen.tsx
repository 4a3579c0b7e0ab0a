import { useNavigation } from '@react-navigation/native';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { EmptySearchComponent } from 'modules/shared/states/EmptySearchComponent';
import { RefreshControl, ScreenContainer } from 'packages/components';
import { StyledScrollView } from 'packages/components/screen/themedLists';
import { useGroupQuery } from 'packages/network';
import { Box, useNavigationHeader } from 'packages/tessel-ui';
import { useQueryWallets } from '../catalogue/queries';
import { AssetActionCard } from './AssetActionCard';
import { AssetValue } from './AssetValue';
import { EntryProductCard } from './EntryProductCard';

/** What the customer has of one currency, and what they can do with it. */
export default function WalletDetailScreen() {
  const { route } = useCommonProps<'WalletDetailScreen'>();
  // Links write codes as they like.
  const currencyGroup = route.params.currencyGroup.toUpperCase();
  const { data: wallets } = useQueryWallets();
  const known = wallets?.find((wallet) => wallet.currencyGroup === currencyGroup);
  const name = currencyGroup === 'IDR' ? 'Rupiah' : (known?.name ?? currencyGroup);
  useNavigationHeader({ navigation: useNavigation(), title: name });
  const { isRefresh, refetchAll } = useGroupQuery();
  const wallet = { currencyGroup, name };
  return (
    <ScreenContainer safeAreaTop={false} safeAreaBottom={false}>
      <StyledScrollView refreshControl={<RefreshControl refreshing={isRefresh} onRefresh={refetchAll} />}>
        {wallets && !known ? (
          <EmptySearchComponent searchValue={currencyGroup} />
        ) : (
          <Box py="m" gap="l">
            <AssetValue wallet={wallet} />
            <AssetActionCard wallet={wallet} />
            <Box>
              <EntryProductCard currencyGroup={currencyGroup} />
            </Box>
          </Box>
        )}
      </StyledScrollView>
    </ScreenContainer>
  );
}
