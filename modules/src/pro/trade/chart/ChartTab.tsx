import { useTranslation } from 'packages/i18n';
import { DovraProFullScreen } from 'packages/icons/DovraProFullScreen';
import { Box, IconButton, useTheme } from 'packages/tessel-ui';
import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { ChartPage } from './ChartPage';

type Props = {
  symbol: string;
  interval: string;
  /** By which it is chosen: `TimeFrames`. */
  children: ReactNode;
  openFullscreen: () => void;
  /** Keeps the page from scrolling as long as a finger is on the chart. */
  holdScroll: (isHeld: boolean) => void;
};

/** The chart of a market, as one of its tabs. */
export function ChartTab({ symbol, interval, children, openFullscreen, holdScroll }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const letGo = () => holdScroll(false);
  return (
    <>
      <Box flexDirection="row" alignItems="center" pr="xs" borderBottomWidth={1} borderColor="borderSecondary">
        {/* Small phones have no room for all of them. */}
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={{ paddingHorizontal: 8 }}>
          {children}
        </ScrollView>
        <IconButton variant="icon-20" accessibilityLabel={t('pro.chart.fullscreen.label')} onPress={openFullscreen}>
          <DovraProFullScreen width={16} height={16} color={colors.inkPrimary} />
        </IconButton>
      </Box>
      <View style={{ flex: 1 }} onTouchStart={() => holdScroll(true)} onTouchEnd={letGo} onTouchCancel={letGo}>
        <ChartPage symbol={symbol} interval={interval} />
      </View>
    </>
  );
}
