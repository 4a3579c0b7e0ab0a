/*
 * Shows a market's chart together with the choice of its time frame. One value from
 * `useProChartTimeFrame` drives the chart's interval, the row and the "More" button, and both ways
 * of choosing report to the same setter. The list is split by `hidden`, so each time frame is
 * offered in exactly one of the two places.
 */
import { ChartTab, TimeFrames, useProChartTimeFrame } from 'modules/pro/trade/page/public';
import { useTranslation } from 'packages/i18n';
import { ChevronDown } from 'packages/icons/ChevronDown';
import { navigationService } from 'packages/navigation';
import { BottomSheetService, Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import { MoreTimeFrames } from './MoreTimeFrames';
import { K_PERP_TIMEFRAMES } from './timeFrames';

/**
 * Split once when the module loads, as the list is constant: 1m, 15m, 1H, 4H and 1D stand in the
 * row, the other five in the sheet.
 */
const shown = K_PERP_TIMEFRAMES.filter(({ hidden }) => !hidden);
const others = K_PERP_TIMEFRAMES.filter(({ hidden }) => hidden);

type Props = { symbol: string; holdScroll: (isHeld: boolean) => void };

export function PerpsChartTab({ symbol, holdScroll }: Props) {
  // Takes the whole list and not just `shown`, because the choice may also come from the sheet.
  const { timeFrame, setTimeFrame } = useProChartTimeFrame(K_PERP_TIMEFRAMES);
  return (
    <ChartTab
      symbol={symbol}
      interval={timeFrame}
      holdScroll={holdScroll}
      openFullscreen={() => void navigationService.navigate('PerpsFullscreenChartScreen', { symbol })}
    >
      <TimeFrames offered={shown} chosen={timeFrame} onChoose={setTimeFrame} />
      <More chosen={timeFrame} onChoose={setTimeFrame} />
    </ChartTab>
  );
}

/** Names the one that was chosen behind it. */
function More({ chosen, onChoose }: { chosen: string; onChoose: (timeFrame: string) => void }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // Undefined while the choice stands in the row. With '60' the button keeps its general label in
  // grey; with '120' it shows the label of 2H, darker and in semi-bold.
  const own = others.find(({ value }) => value === chosen);
  const color = own ? 'inkPrimary' : 'inkTertiary';
  const choose = () =>
    void BottomSheetService.show({
      title: t('pro.futures.interval.bottomsheet.title'),
      // The sheet keeps the `chosen` of the moment it was opened. That is enough, since the first
      // choice closes it.
      renderContent: ({ close }) => (
        <MoreTimeFrames
          offered={others}
          chosen={chosen}
          onChoose={(timeFrame) => {
            close();
            onChoose(timeFrame);
          }}
        />
      ),
    });
  return (
    <TouchableOpacity
      flexDirection="row"
      alignItems="center"
      gap="xxxs"
      px="xs"
      py="xxs"
      hitSlop={10}
      onPress={choose}
      testID="btn-timeframe-more"
    >
      <Text variant="label12" color={color} fontFamily={own ? 'Inter-SemiBold' : 'Inter-Regular'}>
        {t(own ? own.label : 'pro.futures.chart.more.label')}
      </Text>
      <ChevronDown width={12} height={12} color={colors[color]} aria-hidden />
    </TouchableOpacity>
  );
}
