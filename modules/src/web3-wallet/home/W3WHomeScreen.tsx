import { BalanceText, formatRupiah, TotalValue, WalletOverviewAssetLogo } from 'modules/coins/public';
import { HomeHeaderV2 } from 'modules/homes/public';
import { useAuthKYCW3W } from 'modules/identity/public';
import { RowShapes } from 'modules/shared/rows/RowShapes';
import {
  type ListedToken,
  tokenValue,
  useAuthW3W,
  useFilterTokenList,
  useGetTotalW3WBalance,
  w3wFormatCryptoAmount,
} from 'modules/web3-wallet/core/public';
import {
  CloudBackupChecker,
  GDriveBackupIOSBanner,
  useW3WHomeBackupGuard,
  Welcome,
} from 'modules/web3-wallet/keys/public';
import { StyledFlatList } from 'packages/components/screen/themedLists';
import { useListOf } from 'packages/components/states/useListOf';
import { FeaturesSwitcherMode } from 'packages/config/constants';
import { useTranslation } from 'packages/i18n';
import { Box, Button, Text } from 'packages/tessel-ui';

/** What the customer's own wallet holds. */
export default function W3WHomeScreen() {
  return useAuthW3W().isW3WAuthenticated ? <Tokens /> : <NoWallet />;
}

/** Guests and customers without a verified identity learn at a press what is missing. */
function NoWallet() {
  const { t } = useTranslation();
  const { validateAuthKYC } = useAuthKYCW3W();
  return (
    <Welcome>
      <Button onPress={() => void validateAuthKYC()} testID="btn-set-up-wallet">
        {t('web3.wallet_creation.set_up.cta')}
      </Button>
    </Welcome>
  );
}

function Tokens() {
  const tokens = useFilterTokenList();
  const list = useListOf(tokens, { loading: <Loading /> });
  return (
    <Box flex={1} bg="canvasPrimary">
      <HomeHeaderV2 mode={FeaturesSwitcherMode.W3W} />
      <StyledFlatList
        data={tokens.data}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => <TokenRow token={item} />}
        ListHeaderComponent={<Head />}
        {...list}
      />
    </Box>
  );
}

const Loading = () => (
  <Box px="m">
    <RowShapes length={6} />
  </Box>
);

function Head() {
  const { t } = useTranslation();
  useW3WHomeBackupGuard();
  return (
    <Box py="m" gap="m">
      <TotalValue of={useGetTotalW3WBalance()} title={t('wallet.web3.total_balance.title')} px="m" />
      <GDriveBackupIOSBanner />
      <CloudBackupChecker />
    </Box>
  );
}

function TokenRow({ token }: { token: ListedToken }) {
  const { symbol, image_url, blockchain, balance, price } = token;
  return (
    <Box flexDirection="row" alignItems="center" gap="s" px="m" minHeight={60}>
      <WalletOverviewAssetLogo
        assetProperties={{ logo: image_url }}
        symbol={symbol}
        fileName={image_url}
        width={32}
        height={32}
      />
      <Box flex={1}>
        <Text variant="label14" fontFamily="Inter-SemiBold" numberOfLines={1}>
          {symbol}
        </Text>
        <Text variant="label12" color="inkSecondary" numberOfLines={1}>
          {blockchain.name}
        </Text>
      </Box>
      <Box alignItems="flex-end" maxWidth="60%">
        <BalanceText variant="label14" enableObfuscation>
          {w3wFormatCryptoAmount(balance, symbol)}
        </BalanceText>
        {price !== undefined && (
          <BalanceText variant="label12" color="inkSecondary" enableObfuscation>
            {formatRupiah(tokenValue(token))}
          </BalanceText>
        )}
      </Box>
    </Box>
  );
}
