import type { TFunction } from 'i18next';
import { getReadibilityColor } from 'modules/shared/cards/getReadibilityColor';
import { useTranslation } from 'packages/i18n';
import { Text, TouchableHighlight, useTheme } from 'packages/tessel-ui';
import { createTestProps } from 'packages/utils';
import { useColumnWidth } from 'packages/utils/useColumnWidth';
import { ScrollView, StyleSheet } from 'react-native';
import { defaultTimelineLabels, type TimelineLabel } from './timelineLabels';

/** The pages that show a chart; each has its own colours for the periods below it. */
export const K_CHART_WALLET_MAIN_SCREEN = 'wallet-main-screen';
export const K_CHART_WALLET_DETAIL_SCREEN = 'wallet-detail-screen';
export const K_CHART_MARKET_DETAIL_SCREEN = 'market-detail-screen';

export type ChartType =
  typeof K_CHART_WALLET_MAIN_SCREEN | typeof K_CHART_WALLET_DETAIL_SCREEN | typeof K_CHART_MARKET_DETAIL_SCREEN;

type ChartTimelineButtonsProps = {
  /** Place of the chosen period. */
  activeIdx: number;
  labels?: (t: TFunction) => TimelineLabel<string>[];
  chartType?: ChartType;
  /** The colour of the chosen button; the next one is that of the ground that all lie on. */
  buttonColor?: string;
  backgroundColor?: string;
  onChange?: (index: number) => void;
};

const REACH = 7;

/** The periods that a chart can show. */
export function ChartTimelineButtons({
  activeIdx,
  labels = defaultTimelineLabels,
  chartType = K_CHART_WALLET_MAIN_SCREEN,
  buttonColor,
  backgroundColor,
  onChange,
}: ChartTimelineButtonsProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const column = useColumnWidth();
  const periods = labels(t);
  const minWidth = column / 5 - (periods.length > 5 ? 32 : 16);
  // On the wallet's page the chosen period is written in the brand's colour, which a fill of the same would hide.
  const fill = buttonColor ?? colors[chartType === K_CHART_WALLET_MAIN_SCREEN ? 'subduedProduct' : 'productPrimary'];

  const colorOf = (isActive: boolean) => {
    if (chartType === K_CHART_WALLET_MAIN_SCREEN) return colors[isActive ? 'productPrimary' : 'inkTertiary'];
    if (chartType === K_CHART_MARKET_DETAIL_SCREEN) return colors[isActive ? 'staticLight' : 'inkPrimary'];
    return getReadibilityColor(isActive ? fill : (backgroundColor ?? colors.canvasPrimary), { colors });
  };

  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.row}
      contentContainerStyle={styles.periods}
    >
      {periods.map(({ value, title, testID }, index) => {
        const isActive = index === activeIdx;
        return (
          <TouchableHighlight
            key={value}
            accessibilityState={{ selected: isActive }}
            flexGrow={1}
            minWidth={minWidth}
            px="xxxs"
            py="xs"
            alignItems="center"
            borderRadius="xxs"
            hitSlop={REACH}
            style={isActive && { backgroundColor: fill }}
            onPress={() => onChange?.(index)}
            {...createTestProps(testID)}
          >
            <Text
              variant="label12"
              numberOfLines={1}
              fontFamily={isActive ? 'Inter-SemiBold' : 'Inter-Regular'}
              style={{ color: colorOf(isActive) }}
            >
              {title}
            </Text>
          </TouchableHighlight>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  // A list that scrolls sideways cuts off what reaches past it, the touch areas too.
  row: { flexGrow: 1, flexShrink: 1, marginVertical: -REACH },
  periods: { flexGrow: 1, paddingVertical: REACH },
});
