/*
 * Fills the chart tab for a spot market. The time frame comes from the store that all charts
 * share, so a choice made in the row of time frames changes the interval of the chart below it and
 * is kept there.
 */
import { navigationService } from 'packages/navigation';
import { K_PRO_TIMEFRAMES } from '../constants';
import { ChartTab } from './ChartTab';
import { TimeFrames } from './TimeFrames';
import { useProChartTimeFrame } from './useProChartTimeFrame';

export function SpotChartTab({ symbol, holdScroll }: { symbol: string; holdScroll: (isHeld: boolean) => void }) {
  const { timeFrame, setTimeFrame } = useProChartTimeFrame(K_PRO_TIMEFRAMES);
  return (
    <ChartTab
      symbol={symbol}
      interval={timeFrame}
      holdScroll={holdScroll}
      openFullscreen={() => void navigationService.navigate('SpotFullscreenChartScreen', { symbol })}
    >
      <TimeFrames offered={K_PRO_TIMEFRAMES} chosen={timeFrame} onChoose={setTimeFrame} />
    </ChartTab>
  );
}
