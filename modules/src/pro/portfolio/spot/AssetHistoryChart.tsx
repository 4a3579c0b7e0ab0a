/*
 * Shows the worth of the Pro spot wallet, its change over a chosen period and a chart of both. The
 * present total comes from the store and the past from the account value query; useValueSeries
 * joins them into the points that the chart draws and the change is reckoned from. A finger on the
 * chart selects a point, whose headline then covers the total. Customers who are not logged in, or
 * whose wallet is empty, get a veiled chart with a button in place of the real one.
 */
import { ChartLineV3 } from 'modules/coins/charts/public';
import { BalanceText, TotalValue } from 'modules/coins/public';
import { GuardedTouchable } from 'modules/identity/public';
import { useFundManagement, useProStore, useQueryAssets } from 'modules/pro/core/public';
import { composeReadablePriceChange, PRO_WALLET_TEST_IDS as ids } from 'modules/pro/shared/public';
import { ChartTimelineButtons } from 'modules/shared/charts/ChartTimelineButtons';
import {
  K_PRICE_CHART_INTERVAL_MONTH,
  K_PRICE_CHART_INTERVAL_THREE_MONTHS,
  K_PRICE_CHART_INTERVAL_WEEK,
  K_PRICE_CHART_INTERVAL_YEAR,
} from 'modules/shared/charts/intervals';
import type { TimelineLabel } from 'modules/shared/charts/timelineLabels';
import { useSelectedPoint } from 'modules/shared/charts/useSelectedPoint';
import { PointHeadline, useValueSeries, ValueFailed, VeiledChart } from 'modules/wallet/valueChart/public';
import { useAuth } from 'packages/auth/useAuth';
import { DarkmodeSupportFade } from 'packages/components/loaders/Placeholder';
import { Section } from 'packages/components/states/Section';
import { useTranslation } from 'packages/i18n';
import { Switch } from 'packages/icons/Switch';
import { navigationService } from 'packages/navigation';
import { combineQueries, type QueryState } from 'packages/network';
import { Box, Button, Text, useTheme } from 'packages/tessel-ui';
import { ownTouches } from 'packages/tessel-ui/tabs/ownTouches';
import { bn, type Decimal } from 'packages/utils/bn';
import { useState } from 'react';
import { useQueryAccountValueChart } from './accountValue';

/**
 * Shared by the chart, its placeholder, its failure and the veiled charts, so that passing from
 * one to another does not shift what lies below.
 */
const HEIGHT = 215;
const READS_EVERY_MS = 100;

/**
 * The chosen index points into this list, so the first entry is the period that is open at the
 * start.
 */
const periods: TimelineLabel[] = [
  { title: '7D', value: K_PRICE_CHART_INTERVAL_WEEK, testID: ids.btn7D },
  { title: '1M', value: K_PRICE_CHART_INTERVAL_MONTH, testID: ids.btn1M },
  { title: '3M', value: K_PRICE_CHART_INTERVAL_THREE_MONTHS, testID: ids.btn3M },
  { title: '1Y', value: K_PRICE_CHART_INTERVAL_YEAR, testID: ids.btn1Y },
];
/**
 * Live buttons and veiled charts take the same function, and so the same periods; being made once,
 * it also stays the same between renders.
 */
const labels = () => periods;

/** What all of the Pro spot wallet is worth, in whole rupiah. */
function useSpotValue(): QueryState<Decimal> {
  // Loading and failure come from the query, the amount from the store. Rounding comes before the
  // test for an empty wallet, so a remainder that rounds to 0 rupiah counts as empty.
  const query = useQueryAssets();
  // Until the worth has loaded this gives undefined and not the number in the store, which could
  // otherwise pass for an empty wallet.
  const data = useProStore(({ walletValue }) =>
    walletValue.hasWalletValueLoaded ? walletValue.totalWalletValue : undefined,
  );
  return { ...query, data: data?.dp(0) };
}

/** What the Pro spot wallet is worth, and how that has changed. It lies on black, in both themes. */
export function AssetHistoryChart() {
  const { colors } = useTheme();
  const { isLoggedIn } = useAuth();
  const total = useSpotValue();
  const [index, choose] = useState(0);
  // Another period means other parameters, and these are part of the query's key, so each period
  // has a history of its own.
  const history = useQueryAccountValueChart({ interval: periods[index]!.value });
  const points = useValueSeries(history.data, total);
  const { index: read, handlers } = useSelectedPoint(READS_EVERY_MS);
  // An index beyond the end of the points gives undefined as well, and then the total is shown
  // again.
  const selected = read === undefined ? undefined : points[read];

  // An unknown total counts as not empty, so that the chart's placeholder is shown and not the
  // call to transfer funds.
  const isEmpty = total.data?.isZero() ?? false;
  // Before there was any money, nothing could change.
  const start = points.slice(0, -1).find(({ y }) => y !== 0)?.value ?? 0;
  // With points of 0, 0, 500 and 800 and a total of 800, the start is 500 and the change 300. If
  // all the earlier points are 0, the start is 0 and the whole total counts as change. An empty
  // wallet shows 0 even if it held money before, and needs no history for that; otherwise the
  // change stays undefined until both history and total are there.
  const change = isEmpty ? bn(0) : history.data && total.data?.minus(start);
  // A decimal can be a negative zero, which calls itself negative; without the second test such a
  // change would paint the chart as a loss. An unknown change is no loss either.
  const isLoss = change?.isNegative() === true && !change.isZero();
  return (
    <Box pt="m">
      <Box px="m">
        {/* It keeps its place: the chart must not move under the finger. */}
        <Box opacity={selected ? 0 : 1}>
          <Headline total={total} />
        </Box>
        {selected && (
          <Box position="absolute" left={16} right={16} top={0}>
            <PointHeadline point={selected} />
          </Box>
        )}
        <Change change={change} />
      </Box>
      {!isLoggedIn ? (
        <SignUp />
      ) : isEmpty ? (
        <TransferFunds />
      ) : (
        <Box {...ownTouches}>
          <Section
            of={combineQueries<unknown[], true>([total, history], () => true)}
            loading={<DarkmodeSupportFade style={{ height: HEIGHT, backgroundColor: colors.canvasProSecondary }} />}
            failed={(retry) => <Failed retry={retry} />}
          >
            {() => (
              <ChartLineV3
                {...handlers}
                data={points}
                height={HEIGHT}
                color={colors[isLoss ? 'dangerPrimary' : 'chartGreen']}
                backgroundColor={colors.black}
                enableObfuscation
                testIDChart={ids.imgChartAsset(isLoss ? 'down' : 'up')}
                testIDLabelMax={ids.lblHighestWalletValue}
                testIDLabelMin={ids.lblLowestWalletValue}
              />
            )}
          </Section>
          <Box px="m">
            <ChartTimelineButtons activeIdx={index} labels={labels} onChange={choose} />
          </Box>
        </Box>
      )}
    </Box>
  );
}

/**
 * Takes the whole query state, not just the amount, so that TotalValue can tell a total that is
 * loading or has failed from one that is known.
 */
function Headline({ total }: { total: QueryState<Decimal> }) {
  const { t } = useTranslation();
  return (
    <TotalValue
      of={total}
      title={t('pro_web.futures.wallet.spot_value.label')}
      ids={{ title: 'lbl-total-asset-value', total: ids.lblTotalWalletValue, eye: ids.btnHideUnhide }}
    />
  );
}

/** Since the period began. Until that is known its place is kept. */
function Change({ change }: { change: Decimal | undefined }) {
  // Zero is asked for before the sign, so no change is neither gain nor loss. It is still written
  // out below, because a decimal of 0 is an object and therefore truthy; only undefined leaves the
  // line blank.
  const color = !change || change.isZero() ? 'inkSecondary' : change.isNegative() ? 'inkDanger' : 'inkSuccess';
  return (
    <Box minHeight={20} mt="xxxs">
      {change && (
        <BalanceText
          variant="label14"
          fontFamily="Inter-SemiBold"
          color={color}
          enableObfuscation
          testID={ids.lblPnlValue}
        >
          {composeReadablePriceChange({ value: change })}
        </BalanceText>
      )}
    </Box>
  );
}

function Failed({ retry }: { retry: () => unknown }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  return (
    <ValueFailed
      title={t('wallet.account_value.error.title')}
      color={colors.inkPrimary}
      retry={retry}
      style={{ height: HEIGHT }}
    />
  );
}

/**
 * The least width of both buttons on the veiled charts, which keeps them alike whatever the length
 * of their translated titles.
 */
const CTA = 161;

/**
 * Login is tested before the amount, so this takes precedence over the call to transfer funds.
 */
function SignUp() {
  const { t } = useTranslation();
  const { colors } = useTheme();
  return (
    <VeiledChart height={HEIGHT} labels={labels} backgroundColor={colors.black}>
      <Text textAlign="center">{t('pro.wallet.empty.title')}</Text>
      <Button
        height={40}
        buttonColor="staticLight"
        textColor="staticDark"
        containerProps={{ minWidth: CTA }}
        onPress={() => void navigationService.navigate('RegisterScreen')}
        testID="btn-sign-up"
      >
        {t('pro.wallet.empty.cta')}
      </Button>
    </VeiledChart>
  );
}

/**
 * Shown once a logged-in customer's total is known to be zero. The arrow around
 * navigateToTransferAsset keeps the press event from reaching it as an argument.
 */
function TransferFunds() {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { navigateToTransferAsset } = useFundManagement();
  return (
    <VeiledChart height={HEIGHT} labels={labels} backgroundColor={colors.black}>
      <Text textAlign="center">{t('pro.wallet.transfer_funds.message')}</Text>
      <GuardedTouchable
        flexDirection="row"
        alignItems="center"
        justifyContent="center"
        gap="xs"
        minWidth={CTA}
        minHeight={44}
        px="m"
        borderRadius="s"
        bg="productPrimary"
        onPress={() => navigateToTransferAsset()}
        testID="btn-transfer-funds"
      >
        <Switch width={20} height={20} color={colors.staticLight} aria-hidden />
        <Text color="staticLight" fontFamily="Inter-SemiBold">
          {t('pro.wallet.transfer_funds.cta')}
        </Text>
      </GuardedTouchable>
    </VeiledChart>
  );
}
