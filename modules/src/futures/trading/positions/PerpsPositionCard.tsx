/*
 * Lays out a position as a title line and two rows of three figures, with room for a corner
 * element and for whatever the caller puts below. It fetches no position itself: the figures come
 * in as plain numbers and are rounded, signed and formatted here. Hiding covers what the customer
 * owns, namely value, size and result, while prices and leverage stay readable.
 */
import { getPercentageColor, getPnlPlusMinusSign, K_DEFAULT_USDT_DP, usePerpsFormatter } from 'modules/pro/core/public';
import { HiddenAmount } from 'modules/shared/amount/HiddenAmount';
import { useTranslation } from 'packages/i18n';
import { Box, Text, TouchableHighlight } from 'packages/tessel-ui';
import type { ColorToken } from 'packages/tessel-ui/theme/theme';
import { bn } from 'packages/utils/bn';
import type { ReactNode } from 'react';
import { MarketName } from '../orders/MarketName';
import { SideBadge } from '../orders/SideBadge';
import { useMarketAssets } from '../orders/useMarketAssets';

type PositionFigures = {
  symbol: string;
  /** Above zero for a long position, below it for a short one. */
  size: number;
  /**
   * May carry a sign; the card drops it, as the badge already tells the side.
   */
  value: number;
  entryPrice: number;
  markPrice: number;
  /** 0 where no price can end it. */
  liquidationPrice: number;
  unrealizedPnL: number;
  /**
   * Written with at most two decimals and no trailing zeros: 20 becomes '20x' and 3.3333 becomes
   * '3.33x'.
   */
  leverage: number;
};

type Props = {
  of: PositionFigures;
  /** The customer hides what they have. */
  isHidden?: boolean;
  /**
   * Covers the title and the figures, but neither the corner nor the children, which have presses
   * of their own.
   */
  onPress?: () => void;
  /** At the end of the title. */
  corner?: ReactNode;
  /** Below the figures. */
  children: ReactNode;
};

/** How a position looks: what it holds, how it stands, and where it ends. */
export function PerpsPositionCard({ of: position, isHidden = false, onPress, corner, children }: Props) {
  const { t } = useTranslation();
  const { formatPrice, formatQuantity } = usePerpsFormatter();
  const { symbol, size, leverage } = position;
  const { underlying, settlement } = useMarketAssets(symbol);
  // The side comes from the sign alone, so the size can be written as an absolute number below.
  const isLong = size > 0;
  // As it is written: less than a cent is neither won nor lost.
  const result = bn(position.unrealizedPnL).dp(K_DEFAULT_USDT_DP);
  // For prices, which belong to the market and not to the customer, so they don't pass through the
  // hiding below.
  const write = (price: number) => formatPrice(symbol, price);
  // Every amount that must be hidden has to go through here. A figure added without it would stay
  // visible when the customer hides what they have.
  const own = (amount: string) => (isHidden ? <HiddenAmount /> : amount);
  // Colour, sign and digits of the result all come from the one rounded number, so they can't
  // contradict each other. While amounts are hidden the colour turns neutral too, since green or
  // red would still tell a win from a loss. The title gets extra padding on the right when there
  // is a corner, because that element is laid over it and takes no space itself.
  return (
    <Box borderBottomWidth={1} borderColor="borderSecondary" pb="s" testID={`card-position-${symbol}`}>
      <TouchableHighlight borderRadius="none" px="m" py="s" gap="xs" onPress={onPress}>
        <Box flexDirection="row" alignItems="center" gap="xxs" minHeight={24} pr={corner ? 'xxxl' : 'none'}>
          <Text variant="label14" fontFamily="Inter-SemiBold" numberOfLines={1} flexShrink={1}>
            <MarketName symbol={symbol} />
          </Text>
          <SideBadge isLong={isLong} label={isLong ? 'pro.futures.badge.long' : 'pro.futures.badge.short'} />
          <Box px="xxs" borderRadius="xxs" bg="canvasSecondary">
            <Text variant="label12" color="inkSecondary">{`${bn(leverage).dp(2).toFormat()}x`}</Text>
          </Box>
        </Box>
        <Box flexDirection="row" alignItems="flex-end" gap="xs">
          <Figure
            label={t('pro.futures.positions.value_token.label', { token: settlement })}
            value={own(bn(position.value).abs().toFormat(K_DEFAULT_USDT_DP))}
          />
          <Figure
            label={`${t('pro.futures.positions.size.label')} (${underlying})`}
            value={own(formatQuantity(symbol, Math.abs(size)))}
          />
          <Figure
            label={`${t('pro.futures.positions.unrealized_pnl.label')} (${settlement})`}
            color={isHidden ? 'inkTertiary' : getPercentageColor(result.toNumber())}
            testID="lbl-position-pnl"
            value={own(`${getPnlPlusMinusSign(result)}${result.abs().toFormat(K_DEFAULT_USDT_DP)}`)}
          />
        </Box>
        <Box flexDirection="row" alignItems="flex-end" gap="xs">
          <Figure
            label={`${t('pro.futures.positions.entry_price.label')} (${settlement})`}
            value={write(position.entryPrice)}
          />
          <Figure
            label={`${t('pro.futures.positions.mark_price.label')} (${settlement})`}
            value={write(position.markPrice)}
          />
          <Figure
            label={`${t('pro.futures.positions.liquid_price.label')} (${settlement})`}
            value={position.liquidationPrice > 0 ? write(position.liquidationPrice) : '-'}
          />
        </Box>
      </TouchableHighlight>
      {/* Beside the card's own press, not within it. */}
      {corner && (
        <Box position="absolute" top={4} right={8}>
          {corner}
        </Box>
      )}
      <Box px="m" gap="s">
        {children}
      </Box>
    </Box>
  );
}

/**
 * The value is a node and not just a string, since a hidden amount is an element.
 */
type FigureProps = { label: string; value: ReactNode; color?: ColorToken; testID?: string };

/**
 * Equal flex gives each of the three figures in a row the same width, so both rows line up in
 * columns. A long value stays on one line and shrinks its font instead of wrapping.
 */
const Figure = ({ label, value, color, testID }: FigureProps) => (
  <Box flex={1}>
    <Text variant="label10" color="inkTertiary">
      {label}
    </Text>
    <Text
      variant="label12"
      fontFamily="Inter-Medium"
      color={color}
      numberOfLines={1}
      adjustsFontSizeToFit
      testID={testID}
    >
      {value}
    </Text>
  </Box>
);
