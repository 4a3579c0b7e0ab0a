/*
 * Shows the highlighted trading pairs as cards, grouped into pages that `CardsWithDots` lays side
 * by side. The list first drops pairs whose trading is switched off, then cuts the rest into
 * pages. Each card fetches its own price figures and its own chart line by symbol, so one card can
 * fill in before another. `isLive` is handed down from the parent to both of these queries.
 */
import { ProAssetLogo } from 'modules/pro/core/logos/public';
import { getPercentageConfig, HIGHLIGHTED_TRADING_PAIRS, K_ASSET_LOGO_SIZE_SMALL } from 'modules/pro/core/public';
import { CardsWithDots } from 'modules/shared/cards/CardsWithDots';
import { ShrinkingText } from 'modules/shared/controls/ShrinkingText';
import { FeatureFlagStatus, useFeatureControl } from 'packages/navigation/featureControl';
import { Box, Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import { bn } from 'packages/utils/bn';
import { createTestProps } from 'packages/utils/testProps';
import { useColumnWidth } from 'packages/utils/useColumnWidth';
import { memo } from 'react';
import { openMarket } from '../list/openMarket';
import { useMarketFigures } from '../list/useMarketListData';
import { ProWatchlistCategory } from '../watchlist/api';
import { useQueryLineData } from './candles';
import { SimpleChartLine } from './SimpleChartLine';

/**
 * Also divides the width of a page among its cards, so another number changes their size too.
 */
const TOP_MARKET_SIZE_PER_PAGE = 3;

/** The markets that stand out, three a page, with how they have moved. */
export const TopMarketList = memo(function TopMarketList({ isLive }: { isLive: boolean }) {
  const { getFeatureStatus } = useFeatureControl();
  const width = useColumnWidth() - 32;
  // The feature is looked up by coin: `BTC-IDR` asks for `BTC`. Only OFF removes a market; one
  // under maintenance stays in place, dimmed, and can't be pressed.
  const markets = HIGHLIGHTED_TRADING_PAIRS.map((symbol) => ({
    symbol,
    status: getFeatureStatus('trade', { token: symbol.split('-')[0] }),
  })).filter(({ status }) => status !== FeatureFlagStatus.OFF);
  // Seven markets give three pages, of 3, 3 and 1. No page is ever empty, which is why the key of
  // a page can rely on its first market.
  const pages = Array.from({ length: Math.ceil(markets.length / TOP_MARKET_SIZE_PER_PAGE) }, (_, page) =>
    markets.slice(page * TOP_MARKET_SIZE_PER_PAGE, (page + 1) * TOP_MARKET_SIZE_PER_PAGE),
  );
  // With every highlighted market switched off, not even the padding around the cards is left.
  if (!pages.length) return null;
  return (
    <Box py="xs">
      <CardsWithDots
        data={pages}
        keyExtractor={([first]) => first!.symbol}
        cardWidth={width}
        gap={8}
        renderItem={(page) => (
          <Box flexDirection="row" gap="xs">
            {page.map(({ symbol, status }, index) => (
              <Box key={symbol} width={(width - 16) / TOP_MARKET_SIZE_PER_PAGE}>
                <AssetPriceChartCard
                  symbol={symbol}
                  isLive={isLive}
                  disabled={status === FeatureFlagStatus.MAINTENANCE}
                  {...createTestProps(`card-highlight-market-${index}`)}
                />
              </Box>
            ))}
          </Box>
        )}
      />
    </Box>
  );
});

type CardProps = { symbol: string; isLive: boolean; disabled: boolean; testID?: string };

function AssetPriceChartCard({ symbol, isLive, disabled, testID }: CardProps) {
  const { colors } = useTheme();
  // `BTC-IDR` gives the coin `BTC` and the currency `IDR`, which are shown as BTC/IDR.
  const [coin = '', currency] = symbol.split('-');
  const { price, changes } = useMarketFigures(ProWatchlistCategory.SPOT, symbol, isLive);
  // An unknown price arrives as NaN. The texts then hold a space instead of a figure, so the card
  // keeps its lines.
  const isKnown = !Number.isNaN(price);
  // Apart from the price: until the line is there, the chart gets an empty array and holds its
  // height without drawing.
  const { data: line } = useQueryLineData(symbol, isLive);
  // The 0 only gives the function a number to work with. While the price is unknown, neither the
  // percentage nor the colour that comes from it can be seen, as the chart takes a neutral colour
  // instead.
  const { color, percentage } = getPercentageConfig({ changes: isKnown ? changes : 0 });
  return (
    <TouchableOpacity
      gap="xxxs"
      p="xs"
      borderWidth={1}
      borderColor="outline"
      borderRadius="s"
      disabled={disabled}
      opacity={disabled ? 0.6 : 1}
      onPress={() => openMarket(ProWatchlistCategory.SPOT, symbol)}
      testID={testID}
    >
      <Box flexDirection="row" alignItems="center" gap="xxxs">
        <ProAssetLogo symbol={coin} width={K_ASSET_LOGO_SIZE_SMALL} height={K_ASSET_LOGO_SIZE_SMALL} />
        <ShrinkingText variant="label12" fontFamily="Inter-SemiBold" flexShrink={1}>
          {coin}
          <Text color="inkTertiary">/{currency}</Text>
        </ShrinkingText>
      </Box>
      {/* Nothing that could be taken for a price stands there before it is known. */}
      <ShrinkingText fontFamily="Inter-SemiBold">{isKnown ? bn(price).toFormat() : ' '}</ShrinkingText>
      <Text variant="label12" color={color}>
        {isKnown ? percentage : ' '}
      </Text>
      <SimpleChartLine data={line ?? []} color={isKnown ? colors[color] : colors.inkTertiary} />
    </TouchableOpacity>
  );
}
