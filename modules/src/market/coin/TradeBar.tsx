/*
 * Draws the bar at the foot of a coin's page: the trading buttons or, while trading in the coin is
 * closed, a notice in their place. A soft gradient lies across its upper edge.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useTranslation } from 'packages/i18n';
import { Box, Text, useTheme } from 'packages/tessel-ui';
import { withAlpha } from 'packages/tessel-ui/theme/colour';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { TradingButtons } from '../tradeButtons/TradingButtons';
import { useQueryTradingMaintenance } from '../tradeButtons/useQueryTradingMaintenance';

type Props = { currencyGroup: string; source: string | undefined };

/** Buying and selling, always in reach at the foot of the page. */
export function TradeBar({ currencyGroup, source }: Props) {
  const { colors } = useTheme();
  // The detail screen switches its own bottom inset off, so the bar adds it here; without it the
  // buttons could end up under the system's home indicator.
  const { bottom } = useSafeAreaInsets();
  const isClosed = useQueryTradingMaintenance(currencyGroup);
  const fade = [withAlpha(colors.canvasElevation, 0.01), withAlpha(colors.canvasElevation, 0.4)] as const;
  return (
    <Box bg="canvasPrimary" borderTopWidth={1} borderColor="outline" style={{ paddingBottom: bottom }}>
      <LinearGradient colors={fade} style={styles.fade} pointerEvents="none" />
      {isClosed ? <Maintenance /> : <TradingButtons currencyGroup={currencyGroup} source={source} />}
    </Box>
  );
}

function Maintenance() {
  const { t } = useTranslation();
  return (
    <Box minHeight={96} px="m" py="s" alignItems="center" justifyContent="center" gap="xxxs" testID="Maintenance">
      <Text fontFamily="Inter-SemiBold" textAlign="center">
        {t('portfolio.trading.maintenance_mode.title')}
      </Text>
      <Text variant="label12" color="inkSecondary" textAlign="center">
        {t('portfolio.trading.maintenance_mode.label')}
      </Text>
    </Box>
  );
}

/**
 * The strip is 30 high and begins 15 above the bar, so about half of it lies over the page's
 * content. That is why it has `pointerEvents` set to none: touches there go on to what is beneath.
 */
const styles = StyleSheet.create({ fade: { position: 'absolute', top: -15, left: 0, right: 0, height: 30 } });
