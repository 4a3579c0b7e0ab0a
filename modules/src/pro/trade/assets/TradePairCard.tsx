/*
 * Draws one market as a card with its pair, its price and its change, and hands the pair back when
 * pressed. The feature status of the pair's base asset decides about the whole card: under
 * maintenance it is disabled, and a badge takes the place of the percentage while the price stays.
 */
import { getPercentageConfig } from 'modules/pro/core/public';
import { MaintenanceBadge } from 'modules/pro/shared/public';
import { DisabledArea } from 'modules/shared/controls/DisabledArea';
import { ShrinkingText } from 'modules/shared/controls/ShrinkingText';
import { ChevronRight } from 'packages/icons/ChevronRight';
import { FeatureFlagStatus, getFeatureStatus, ProProductFeatureControl } from 'packages/navigation/featureControl';
import { Box, Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import { bn } from 'packages/utils/bn';
import { assetsOf } from '../page/useTradeSymbols';

type Props = {
  /**
   * Written with a hyphen, which is replaced for display alone: 'BTC-IDR' reads as 'BTC/IDR', but
   * `onPress` gets 'BTC-IDR'.
   */
  symbolPair: string;
  price: number;
  changes: number;
  /**
   * Set on the outer `DisabledArea`. In a row of cards it has to match the width that the row
   * reckons with.
   */
  width: number;
  testID?: string;
  onPress: (symbolPair: string) => void;
};

/** A market on which an asset is traded. */
export function TradePairCard({ symbolPair, price, changes, width, testID, onPress }: Props) {
  const { colors } = useTheme();
  const status = getFeatureStatus(ProProductFeatureControl.TRADE, { token: assetsOf(symbolPair).base });
  // Only maintenance is told apart here. A market that is off gets no special look, so the caller
  // has to leave it out, as `tradablePairs` does.
  const isResting = status === FeatureFlagStatus.MAINTENANCE;
  const { color, percentage } = getPercentageConfig({ changes });
  return (
    <DisabledArea disabled={isResting} width={width}>
      <TouchableOpacity
        flexDirection="row"
        alignItems="center"
        gap="xs"
        p="s"
        borderWidth={1}
        borderColor="canvasOutline"
        borderRadius="xs"
        onPress={() => onPress(symbolPair)}
        testID={testID}
      >
        <Box flex={1}>
          <Text variant="label12" fontFamily="Inter-SemiBold">
            {symbolPair.replace('-', '/')}
          </Text>
          <ShrinkingText variant="label12">{bn(price).toFormat()}</ShrinkingText>
          {isResting ? (
            <MaintenanceBadge textVariant="label10" />
          ) : (
            <Text variant="label10" color={color}>
              {percentage}
            </Text>
          )}
        </Box>
        <ChevronRight width={16} height={16} color={colors.inkTertiary} aria-hidden />
      </TouchableOpacity>
    </DisabledArea>
  );
}
