/*
 * Lists the coins of an event as pills with the day's price change, each leading to the coin's
 * market page. Every pill finds its own wallet by symbol, and the wallet's currency group then
 * unlocks the ticker query and the press. A pill therefore fills in by steps: the code at once,
 * the logo with the wallet, the change with the ticker.
 */
import { Arrow, CachedSVG, useQueryMarketTickers, useQueryWallets } from 'modules/coins/public';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { Box, Text, TouchableHighlight, useTheme } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import { K_TRACKING_DOVRA_PAGE_DISCOVER_CALENDAR_DETAILS_CLICK_ASSET_IN_FOCUS } from 'packages/tracking/events';
import { formatNumber } from 'packages/utils/formatAmount';
import { readDecimalText } from 'packages/utils/readAmount';

/** The coins that an event is about, with what their prices did today. */
export function RelatedTokens({ tokens = [] }: { tokens?: string[] }) {
  const { t } = useTranslation();
  // Leaves out the heading as well, so an event without coins has no empty section.
  if (tokens.length === 0) return null;
  return (
    <Box gap="xs">
      <Text variant="label14" fontFamily="Inter-SemiBold" accessibilityRole="header">
        {t('discover.events.label.focus_assets')}
      </Text>
      <Box flexDirection="row" flexWrap="wrap" gap="xs">
        {tokens.map((token) => (
          <RelatedToken key={token} token={token} />
        ))}
      </Box>
    </Box>
  );
}

function RelatedToken({ token }: { token: string }) {
  const { colors } = useTheme();
  const { logEvent } = useTracking();
  const { data: wallets } = useQueryWallets(true);
  const wallet = wallets?.find(({ currencySymbol }) => currencySymbol === token);
  // Undefined while the wallets load and for an unknown coin. Both the ticker query and the press
  // wait on it.
  const currencyGroup = wallet?.currencyGroup;
  const { data: tickers } = useQueryMarketTickers({
    currencyGroup,
    enabled: currencyGroup !== undefined,
    enableRefetch: false,
  });
  const change = readDecimalText(tickers?.[0]?.day);
  // A missing change also gives false, but then neither arrow nor figure is drawn. At -2.5 the
  // arrow points down in the danger colour and the figure loses its minus sign; at 0 there is a
  // figure in neutral ink and no arrow.
  const isUp = change?.gt(0) ?? false;
  const open = () => {
    logEvent(K_TRACKING_DOVRA_PAGE_DISCOVER_CALENDAR_DETAILS_CLICK_ASSET_IN_FOCUS, { assetName: currencyGroup });
    // The assertion holds because the pill is disabled as long as the group is undefined.
    void navigationService.navigate('MarketDetailScreen', { currencyGroup: currencyGroup! });
  };
  return (
    <TouchableHighlight
      flexDirection="row"
      alignItems="center"
      gap="xxs"
      px="s"
      minHeight={44}
      borderWidth={1}
      borderColor="canvasOutline"
      borderRadius="full"
      // The exchange has no page for a coin that it doesn't know.
      disabled={currencyGroup === undefined}
      onPress={open}
    >
      <CachedSVG url={wallet?.logo} color={wallet?.color} width={16} height={16} />
      <Text variant="label12" fontFamily="Inter-SemiBold">
        {token}
      </Text>
      {change && !change.isZero() && (
        <Arrow isArrowUp={isUp} color={colors[isUp ? 'alertSuccess' : 'alertDanger']} width={12} height={12} />
      )}
      {change && (
        <Text variant="label12" color={change.isZero() ? 'inkPrimary' : isUp ? 'inkSuccess' : 'inkDanger'}>
          {`${formatNumber(change.abs())}%`}
        </Text>
      )}
    </TouchableHighlight>
  );
}
