import { useNavigation } from '@react-navigation/native';
import { SpotMarketFeed } from 'modules/pro/core/live/public';
import { ProAssetLogo } from 'modules/pro/core/logos/public';
import { K_PRO_DEFAULT_TIMEFRAME } from 'modules/pro/core/public';
import { LandscapeView } from 'modules/shared/screen/LandscapeView';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { Placeholder, PlaceholderLine } from 'packages/components/loaders/Placeholder';
import { useTranslation } from 'packages/i18n';
import { Close } from 'packages/icons/Close';
import { navigationService } from 'packages/navigation';
import { Box, IconButton, Text, useTheme } from 'packages/tessel-ui';
import { useState } from 'react';
import { useMarketFigures } from '../page/marketFigures';
import { assetsOf } from '../page/useTradeSymbols';
import { ChartPage } from './ChartPage';
import { TimeFrames } from './TimeFrames';

/** The chart of a market as large as the phone, for who turns it. */
export default function SpotFullscreenChartScreen() {
  const { symbol } = useCommonProps<'SpotFullscreenChartScreen'>().route.params;
  const [timeFrame, setTimeFrame] = useState(K_PRO_DEFAULT_TIMEFRAME);
  return (
    <LandscapeView>
      <SpotMarketFeed />
      <SpotFullscreenChartHeader symbol={symbol} />
      <Box flexDirection="row" alignItems="center" height={30}>
        <TimeFrames chosen={timeFrame} onChoose={setTimeFrame} />
      </Box>
      <Box flex={1}>
        <ChartPage symbol={symbol} interval={timeFrame} />
      </Box>
    </LandscapeView>
  );
}

function SpotFullscreenChartHeader({ symbol }: { symbol: string }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const navigation = useNavigation();
  const figures = useMarketFigures(symbol);
  const { base, quote } = assetsOf(symbol);
  const close = () => {
    if (navigation.canGoBack()) navigation.goBack();
    else void navigationService.reset('ProTradeStack', { screen: 'ProTradeScreen', params: { symbol } });
  };
  return (
    <Box flexDirection="row" alignItems="center" gap="m" minHeight={40}>
      {figures ? (
        <>
          <Box flexDirection="row" alignItems="center" gap="xxs">
            <ProAssetLogo symbol={base} width={24} height={24} />
            <Text fontFamily="Inter-SemiBold">
              {base}
              <Text color="inkTertiary">/{quote}</Text>
            </Text>
          </Box>
          <Text variant="label16" fontFamily="Inter-SemiBold">
            {figures.price}
          </Text>
          <Text variant="label12" color={figures.color}>
            {figures.change}
          </Text>
          <Box flex={1} />
          <Small label={t('pro.trade.high.label')}>{figures.high}</Small>
          <Small label={t('pro.trade.low.label')}>{figures.low}</Small>
          <Small label={t('pro.trade.24h_vol.label', { currency: base })}>{figures.volumeBase}</Small>
          <Small label={t('pro.trade.24h_vol.label', { currency: quote })}>{figures.volumeQuote}</Small>
        </>
      ) : (
        <Box flex={1}>
          <Placeholder>
            <PlaceholderLine height={24} noMargin />
          </Placeholder>
        </Box>
      )}
      <IconButton onPress={close} accessibilityLabel={t('snackbar.button.close')}>
        <Close color={colors.inkPrimary} />
      </IconButton>
    </Box>
  );
}

const Small = ({ label, children }: { label: string; children: string }) => (
  <Box>
    <Text variant="label10" color="inkTertiary">
      {label}
    </Text>
    <Text variant="label10">{children}</Text>
  </Box>
);
