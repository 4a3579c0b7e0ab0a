import { useTranslation } from 'packages/i18n';
import { DovraProFullScreen } from 'packages/icons/DovraProFullScreen';
import { navigationService } from 'packages/navigation';
import { Box, IconButton, useTheme } from 'packages/tessel-ui';
import { View } from 'react-native';
import { K_PRO_TIMEFRAMES } from '../constants';
import { ChartPage } from './ChartPage';
import { TimeFrames } from './TimeFrames';
import { useProChartTimeFrame } from './useProChartTimeFrame';

type Props = {
  symbol: string;
  /** Keeps the page from scrolling as long as a finger is on the chart. */
  holdScroll: (isHeld: boolean) => void;
};

export function ChartTab({ symbol, holdScroll }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { timeFrame, setTimeFrame } = useProChartTimeFrame(K_PRO_TIMEFRAMES);
  const letGo = () => holdScroll(false);
  return (
    <>
      <Box flexDirection="row" alignItems="center" px="xs" borderBottomWidth={1} borderColor="borderSecondary">
        <TimeFrames chosen={timeFrame} onChoose={setTimeFrame} />
        <Box flex={1} />
        <IconButton
          variant="icon-20"
          accessibilityLabel={t('pro.chart.fullscreen.label')}
          onPress={() => void navigationService.navigate('SpotFullscreenChartScreen', { symbol })}
        >
          <DovraProFullScreen width={16} height={16} color={colors.inkPrimary} />
        </IconButton>
      </Box>
      <View style={{ flex: 1 }} onTouchStart={() => holdScroll(true)} onTouchEnd={letGo} onTouchCancel={letGo}>
        <ChartPage symbol={symbol} interval={timeFrame} />
      </View>
    </>
  );
}
