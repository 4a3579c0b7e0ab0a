/*
 * Checks the route's parameters first and opens the calculator in place of this page if they are
 * incomplete. Otherwise an inner component queries the simulation and shows a list of its
 * purchases, with the chart and the plan's summary scrolling along as the list's header. The split
 * lets the inner component and its queries start with complete parameters. A bar with the button
 * for a reminder stays below the list.
 */
import { useNavigation } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import { useQueryWallet } from 'modules/coins/public';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { BasicErrorView } from 'modules/shared/states/BasicErrorView';
import { ScreenContainer } from 'packages/components';
import { LoadingCircle } from 'packages/components/loaders/LoadingCircle';
import { StyledFlatList } from 'packages/components/screen/themedLists';
import { Section } from 'packages/components/states/Section';
import { K_MAX_DP_WALLET } from 'packages/config/constants';
import { Box, Button, HeaderTitleWithSubtitle, useNavigationHeader } from 'packages/tessel-ui';
import { bn } from 'packages/utils/bn';
import { useCallback, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { DCASimulationPurchase } from '../figures';
import { useQueryDCADetail } from '../queries';
import { DCADetailChart } from './DCADetailChart';
import { PurchaseRow } from './PurchaseRow';
import { readSimulation } from './readSimulation';
import { SimulatedPlan } from './SimulatedPlan';

/**
 * What is left of the reader's result once undefined is ruled out, so the inner component needs no
 * checks of its own.
 */
type Simulated = NonNullable<ReturnType<typeof readSimulation>>;

/** A recurring buy that is only tried out, purchase by purchase. */
export default function DCADetailScreen() {
  const { navigationService, route } = useCommonProps<'DCADetailScreen'>();
  const given = readSimulation(route.params);
  // The effect depends on this boolean and not on the parameters, because reading them builds a
  // new object on every render and would run the effect each time.
  const isComplete = given !== undefined;
  useEffect(() => {
    // Replaces the page rather than adding one, so going back does not return to a page that would
    // send the user on again. It runs in an effect because navigating is not allowed as part of
    // rendering.
    if (!isComplete) void navigationService.replace('DCACalculatorScreen');
  }, [isComplete, navigationService]);
  return given ? <Simulation {...given} /> : null;
}

/**
 * The year is split off because it serves the subtitle alone. The rest is passed unchanged to the
 * query and to the plan's summary.
 */
function Simulation({ year, ...params }: Simulated) {
  const { navigationService, t } = useCommonProps();
  const { bottom } = useSafeAreaInsets();
  const { amount, currencyGroup, interval } = params;
  const wallet = useQueryWallet({ currencyGroup });
  // Until the wallet is known, or if there is none, the general maximum applies. A wallet can
  // lower that number but not raise it.
  const decimals = Math.min(K_MAX_DP_WALLET, wallet?.decimal_point ?? K_MAX_DP_WALLET);
  const simulation = useQueryDCADetail(params);

  const title = t('dca.simulation_detail.header');
  // The text is rounded to one decimal, so 0.5 shows as 0.5 and 1 without decimals. The count
  // stays the plain number for the choice of the plural form.
  const subtitle = t('dca.simulation_detail.subheader', { duration: bn(year).dp(1).toFormat(), count: year });
  // Kept stable between renders, since a new function each time would count as a new header.
  const headerTitle = useCallback(
    () => <HeaderTitleWithSubtitle title={title} subtitle={subtitle} />,
    [title, subtitle],
  );
  useNavigationHeader({ navigation: useNavigation(), headerTitle });

  // A stable function, together with the memoised row, keeps the rows from being drawn again when
  // nothing about them has changed.
  const renderPurchase = useCallback(
    ({ item }: { item: DCASimulationPurchase }) => (
      <PurchaseRow purchase={item} currencyGroup={currencyGroup} decimals={decimals} />
    ),
    [currencyGroup, decimals],
  );
  // The bottom safe area is switched off here because the button bar adds the inset to its own
  // padding: an inset of 34 gives 50. This lets the bar's background reach the edge of the screen.
  // The list uses timestamps as keys, so two purchases must not share one.
  return (
    <ScreenContainer safeAreaTop={false} safeAreaBottom={false} testID="dca_detail_screen">
      <Section
        of={simulation}
        loading={
          <Box flex={1} alignItems="center" justifyContent="center">
            <LoadingCircle />
          </Box>
        }
        failed={(retry) => (
          <BasicErrorView
            title={t('dca.simulation_detail.error.chart_error_title')}
            description={t('dca.simulation_detail.error.chart_error_desc')}
            cta={t('general.button.refresh')}
            retry={retry}
          />
        )}
      >
        {(known) => (
          <>
            <StyledFlatList
              tabIndex={0}
              data={known.purchases}
              keyExtractor={({ timestamp }) => String(timestamp)}
              renderItem={renderPurchase}
              ListHeaderComponent={
                <>
                  <DCADetailChart simulation={known} currencyGroup={currencyGroup} decimals={decimals} />
                  <SimulatedPlan simulation={known} params={params} wallet={wallet} />
                </>
              }
              contentContainerStyle={{ paddingBottom: 24 }}
            />
            <Box bg="canvasPrimary" px="m" pt="s" style={{ paddingBottom: bottom + 16 }}>
              <LinearGradient colors={fade} style={styles.fade} pointerEvents="none" />
              <Button
                onPress={() =>
                  void navigationService.navigate('DCACreateReminderScreen', { amount, currencyGroup, interval })
                }
              >
                {t('dca.calculator.button_create')}
              </Button>
            </Box>
          </>
        )}
      </Section>
    </ScreenContainer>
  );
}

const fade = ['rgba(0, 0, 0, 0.01)', 'rgba(0, 0, 0, 0.2)'] as const;

/**
 * As tall as it is shifted up, so the shadow ends where the bar begins and lies over the last 15
 * points of the list. It lets touches through, so rows beneath it can still be scrolled.
 */
const styles = StyleSheet.create({ fade: { position: 'absolute', top: -15, left: 0, right: 0, height: 15 } });
