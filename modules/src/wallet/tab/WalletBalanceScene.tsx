/*
 * Builds the balance tab of the wallet: a list of balances whose head holds the account value with
 * its chart, the entry buttons and the deposit or trade banner. Pulling the list down calls
 * refetchAll of the query group; the parts of the head get no data from the scene and query what
 * they need themselves.
 */
import { TotalAssetValueHeader, useQueryUserBalanceTotal, useVisibleBalanceCurrencies } from 'modules/coins/public';
import { K_CHART_WALLET_MAIN_SCREEN } from 'modules/shared/charts/ChartTimelineButtons';
import { RefreshControl } from 'packages/components';
import { HelpOutline } from 'packages/icons';
import { useGroupQuery } from 'packages/network';
import { Box, useTheme } from 'packages/tessel-ui';
import {
  K_TRACKING_DOVRA_FIRST_DAY_PAGE_VIEW_WALLET_SCREEN,
  K_TRACKING_DOVRA_SCREENSHOT_POPUP_PAGE_VIEW_WALLET_SCREEN,
} from 'packages/tracking/events';
import { useFirstViewOfDay } from 'packages/tracking/useFirstViewOfDay';
import { WalletBalanceList } from '../list/WalletBalanceList';
import { useQueryAccountValueChart } from '../valueChart/queries';
import { useValuePeriod, ValueOverTime } from '../valueChart/ValueOverTime';
import { DepositOrTradeBanner } from './DepositOrTradeBanner';
import { useAssetValueInfoPopup } from './useAssetValueInfoPopup';
import { WalletEntries } from './WalletEntries';

const K_LAST_OPEN_WALLET_PAGE = 'last open wallet page';

export function WalletBalanceScene() {
  const { isRefresh, refetchAll } = useGroupQuery();
  useFirstViewOfDay(K_TRACKING_DOVRA_FIRST_DAY_PAGE_VIEW_WALLET_SCREEN, K_LAST_OPEN_WALLET_PAGE);
  return (
    <WalletBalanceList
      head={<Head />}
      refreshControl={<RefreshControl refreshing={isRefresh} onRefresh={refetchAll} />}
    />
  );
}

function Head() {
  return (
    <Box pt="m" pb="s" gap="l">
      <AccountValue />
      <WalletEntries />
      <DepositOrTradeBanner />
    </Box>
  );
}

/**
 * Brings period, history and total together, because ValueOverTime receives its queries as props
 * and starts none for them.
 */
function AccountValue() {
  const { colors } = useTheme();
  const { showTotal } = useAssetValueInfoPopup();
  const period = useValuePeriod();
  // The timeframe is a parameter of this query, so choosing another period on the chart renders
  // this again and asks for that series. The total below doesn't depend on the period.
  const history = useQueryAccountValueChart({ timeframe: period.timeframe });
  const total = useQueryUserBalanceTotal({ enableRefetch: true });
  // Until the currencies have arrived, the shared picture gets an empty list.
  const { data: held = [] } = useVisibleBalanceCurrencies();
  return (
    <ValueOverTime
      {...{ period, history, total }}
      chartType={K_CHART_WALLET_MAIN_SCREEN}
      share={{ currencyGroups: held }}
      shareEvent={K_TRACKING_DOVRA_SCREENSHOT_POPUP_PAGE_VIEW_WALLET_SCREEN}
      headline={
        <TotalAssetValueHeader
          icon={<HelpOutline width={17} height={17} color={colors.inkTertiary} testID="icon-question-mark" />}
          onPressTitle={showTotal}
        />
      }
    />
  );
}
