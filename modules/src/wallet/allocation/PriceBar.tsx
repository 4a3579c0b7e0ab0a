/*
 * Shows the latest price of one currency, its change over the day and a button to its market page.
 * Price and change come from the same ticker; until there is one, a loading text takes the price's
 * place and the change is left out.
 */
import { Arrow, useQueryMarketTickers } from 'modules/coins/public';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { Box, Button, Text, useTheme } from 'packages/tessel-ui';
import { bn } from 'packages/utils/bn';
import { formatNumber } from 'packages/utils/formatAmount';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** What the chosen coin costs right now, and the way to its page. */
export function PriceBar({ currencyGroup }: { currencyGroup: string }) {
  const { t } = useTranslation();
  // Added to the bar's own padding because the screen around it leaves the bottom safe area to its
  // content.
  const { bottom } = useSafeAreaInsets();
  // The query answers with a list even for a single currency; its first entry is the one used.
  const ticker = useQueryMarketTickers({ currencyGroup }).data?.[0];
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      gap="m"
      px="m"
      pt="s"
      bg="canvasPrimary"
      shadowVariant="shadowM"
      style={{ paddingBottom: bottom + 12 }}
    >
      <Box flex={1}>
        <Text variant="label12" color="inkSecondary">
          {t('asset_allocation.price', { token_name: currencyGroup })}
        </Text>
        <Box flexDirection="row" flexWrap="wrap" alignItems="center" columnGap={8}>
          <Text fontFamily="Inter-SemiBold">
            {ticker ? `Rp ${bn(ticker.latestPrice).toFormat()}` : t('loading.general')}
          </Text>
          {ticker?.day !== undefined && <Change percentage={ticker.day} />}
        </Box>
      </Box>
      <Button
        px="m"
        containerProps={{ flexShrink: 0 }}
        onPress={() => void navigationService.navigate('MarketDetailScreen', { currencyGroup })}
      >
        {t('asset_allocation.cta')}
      </Button>
    </Box>
  );
}

/** Over the last 24 hours. */
function Change({ percentage }: { percentage: number }) {
  const { colors } = useTheme();
  // Arrow and colour carry the sign, so the number is written without it: for -2.5 the arrow
  // points down and 2.5 is formatted.
  const isUp = percentage > 0;
  const color = isUp ? 'alertSuccess' : 'alertDanger';
  return (
    <Box flexDirection="row" alignItems="center" gap="xxxs">
      <Arrow isArrowUp={isUp} color={colors[color]} width={14} height={14} />
      <Text fontFamily="Inter-SemiBold" color={color}>
        {`${formatNumber(Math.abs(percentage))}%`}
      </Text>
    </Box>
  );
}
