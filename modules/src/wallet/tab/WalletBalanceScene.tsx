import { TotalAssetValueHeader } from 'modules/home/public';
import { RefreshControl } from 'packages/components';
import { HelpOutline } from 'packages/icons';
import { useGroupQuery } from 'packages/network';
import { Box, useTheme } from 'packages/tessel-ui';
import { WalletBalanceList } from '../list/WalletBalanceList';
import { DepositOrTradeBanner } from './DepositOrTradeBanner';
import { useAssetValueInfoPopup } from './useAssetValueInfoPopup';
import { WalletEntries } from './WalletEntries';

export function WalletBalanceScene() {
  const { isRefresh, refetchAll } = useGroupQuery();
  return (
    <WalletBalanceList
      head={<Head />}
      refreshControl={<RefreshControl refreshing={isRefresh} onRefresh={refetchAll} />}
    />
  );
}

function Head() {
  const { colors } = useTheme();
  const { showTotal } = useAssetValueInfoPopup();
  return (
    <Box pt="m" pb="s" gap="l">
      <TotalAssetValueHeader
        px="m"
        icon={<HelpOutline width={17} height={17} color={colors.inkTertiary} testID="icon-question-mark" />}
        onPressTitle={showTotal}
      />
      <WalletEntries />
      <DepositOrTradeBanner />
    </Box>
  );
}
