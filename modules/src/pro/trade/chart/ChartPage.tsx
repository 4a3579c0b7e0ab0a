/*
 * Shows the chart service's page for a market and covers it with a spinner until the page reports
 * that it is ready. The outer component builds the address and makes it part of the inner one's
 * key, so another market, interval, theme or language starts again from loading. A load error, or
 * silence for too long, leads to an error view whose button loads the page afresh.
 */
import { LoadingCircle } from 'packages/components/loaders';
import { ErrorView } from 'packages/components/states/ErrorView';
import { useTranslation } from 'packages/i18n';
import { OwnPageView } from 'packages/platform/embeddedPage/OwnPageView';
import { errorMonitor } from 'packages/platform/errorMonitor';
import { Box, darkTheme, useTheme } from 'packages/tessel-ui';
import { memo, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { kindOfMarket } from '../page/kindOfMarket';
import { chartAddress, isChartAddress, isReadyMessage } from './chartAddress';

const failures = {
  spot: '[Pro] Error Loading Chart Webview',
  futures: '[Perps] Error Loading Chart Webview',
};
const PATIENCE_MS = 15_000;

/** The candles of a market, drawn by the chart service. */
export const ChartPage = memo(function ChartPage({ symbol, interval }: { symbol: string; interval: string }) {
  const { i18n } = useTranslation();
  const { theme } = useTheme();
  const address = chartAddress({
    symbol,
    interval,
    theme: theme === darkTheme ? 'dark' : 'light',
    locale: i18n.language,
  });
  // The other part of the key: a retry raises it from 0 to 1, and the changed key mounts a new
  // page in the loading state although the address is the same.
  const [visit, setVisit] = useState(0);
  return (
    <Page
      key={`${visit} ${address}`}
      address={address}
      failure={failures[kindOfMarket(symbol)]}
      retry={() => setVisit(visit + 1)}
    />
  );
});

type PageProps = {
  address: string;
  /** How the error monitor names one. */
  failure: string;
  retry: () => void;
};

function Page({ address, failure, retry }: PageProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const [state, setState] = useState<'loading' | 'ready' | 'failed'>('loading');
  // Reached from a load error and from the timer below. The captured message is a fixed text, so
  // what happened and at which address goes into the breadcrumb, which is left before the capture.
  const fail = (data: unknown) => {
    errorMonitor.addBreadcrumb({
      category: 'api',
      level: 'error',
      message: failure,
      data: { event: JSON.stringify(data), address },
    });
    errorMonitor.captureMessage(failure, { level: 'error' });
    setState('failed');
  };
  // A page that came without its candles never says that it is ready.
  const giveUp = useEffectEvent(() => fail({ description: 'No word in time' }));
  // The timer runs only while loading. A ready message after 3 seconds changes the state, and the
  // cleanup then clears the timer before it can turn a working chart into a failure; unmounting
  // clears it too.
  useEffect(() => {
    if (state !== 'loading') return;
    const timer = setTimeout(() => giveUp(), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, [state]);
  if (state === 'failed') return <ErrorView ctaAction={retry} />;
  return (
    <Box flex={1} bg="canvasPrimary">
      <OwnPageView
        accessibilityLabel={t('pro.chart.chart')}
        source={{ uri: address }}
        onMessage={({ nativeEvent }) => isReadyMessage(nativeEvent.data) && setState('ready')}
        onError={({ nativeEvent }) => fail({ code: nativeEvent.code, description: nativeEvent.description })}
        onShouldStartLoadWithRequest={({ url }) => isChartAddress(url)}
        originWhitelist={['*']}
        bounces={false}
        overScrollMode="never"
        scrollEnabled={false}
        nestedScrollEnabled
        setBuiltInZoomControls={false}
        setSupportMultipleWindows={false}
        androidLayerType="hardware"
        style={{ backgroundColor: colors.canvasPrimary }}
      />
      {state === 'loading' && (
        <Box style={StyleSheet.absoluteFill} alignItems="center" justifyContent="center" bg="canvasPrimary">
          <LoadingCircle size="large" />
        </Box>
      )}
    </Box>
  );
}
