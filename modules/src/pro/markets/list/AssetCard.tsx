/*
 * Draws one market as a row, for spot and perps alike. `AssetCard` picks a wrapper by category;
 * the wrapper turns the symbol into a logo, a name and ways to write figures, and hands them to
 * the shared `Card`. Price, change and volume don't come in as props: `Volume` and
 * `PriceAndChange` each read them through `useFigures`, so a new price redraws these parts and not
 * the memoised row. `RowsInView` tells them whether to follow the market.
 */
import { ProAssetLogo } from 'modules/pro/core/logos/public';
import {
  abbreviatedNumber,
  formatPerpsVolume,
  formatUnderlyingAsset,
  getPercentageConfig,
  K_ASSET_LOGO_SIZE,
  K_DEFAULT_USDT_DP,
  usePerpsFormatter,
  usePerpsInstrument,
} from 'modules/pro/core/public';
import { ShrinkingText } from 'modules/shared/controls/ShrinkingText';
import { type Stars, WatchlistStar } from 'modules/shared/savedList/watchlist';
import { useTranslation } from 'packages/i18n';
import { RatingFilled } from 'packages/icons/RatingFilled';
import { FeatureFlagStatus, featureControlStore, getFeatureStatus } from 'packages/navigation/featureControl';
import { Box, Text, TouchableHighlight, useTheme } from 'packages/tessel-ui';
import { bn } from 'packages/utils/bn';
import { createTestProps } from 'packages/utils/testProps';
import { createContext, memo, type ReactNode, useContext } from 'react';
import { ProWatchlistCategory } from '../watchlist/api';
import { PerpsLeverageTag } from './leverage';
import { useMarketFigures } from './useMarketListData';

/**
 * A minimum for the row: larger text can still make it taller.
 */
export const K_MARKET_CARD_HEIGHT = 54;

/** Whether anybody sees the rows. Otherwise their figures stand still. */
export const RowsInView = createContext(true);

/** Whether rows show which markets the customer follows, or let them change it. */
export type StarKind = 'mark' | 'toggle';

type Props = {
  symbol: string;
  category: ProWatchlistCategory;
  isLogoVisible: boolean;
  /**
   * Without it the row shows no star at all. 'mark' shows one on followed markets only, 'toggle'
   * on each row.
   */
  star?: StarKind;
  isWatched: boolean;
  isWaiting: boolean;
  /**
   * Like `isWaiting`, used only by the 'toggle' star.
   */
  pressStar: Stars['press'];
  /**
   * Gets the symbol, so one function can serve all rows of a list. A new function for each row
   * would defeat the `memo` below.
   */
  onPress: (symbol: string) => void;
};

/** One market in a list. Its figures follow the market by themselves and leave the rest of the row alone. */
export const AssetCard = memo(function AssetCard(props: Props) {
  // Two components rather than one with conditions, because only perps need the instrument and
  // formatter hooks, and hooks can't be called conditionally.
  return props.category === ProWatchlistCategory.PERPS ? <PerpsCard {...props} /> : <SpotCard {...props} />;
});

const writeSpotVolume = (volume: number) => abbreviatedNumber(volume, 2);
/**
 * Takes the symbol only to fit the shape of `writePrice`, and ignores the number of decimals that
 * `PriceAndChange` passes.
 */
const writeSpotPrice = (_: string, price: number) => bn(price).toFormat();

function SpotCard(props: Props) {
  // 'BTC-IDR' gives the coin 'BTC' and the ending '/IDR'.
  const [coin = '', currency] = props.symbol.split('-');
  const isInMaintenance = featureControlStore(
    () => getFeatureStatus('trade', { token: coin }) === FeatureFlagStatus.MAINTENANCE,
  );
  return (
    <Card
      {...props}
      logo={coin}
      name={coin}
      ending={`/${currency}`}
      writeVolume={writeSpotVolume}
      writePrice={writeSpotPrice}
      isInMaintenance={isInMaintenance}
    />
  );
}

function PerpsCard(props: Props) {
  // The part after the hyphen becomes the ending with its hyphen back in front, where spot has a
  // slash.
  const [contract = '', kind] = props.symbol.split('-');
  // Supplies the coin for the logo, the leverage tag and the maintenance status.
  const instrument = usePerpsInstrument(props.symbol);
  const { formatPrice } = usePerpsFormatter();
  return (
    <Card
      {...props}
      logo={formatUnderlyingAsset(props.symbol, instrument.underlying_asset)}
      name={contract}
      ending={`-${kind}`}
      tag={<PerpsLeverageTag of={instrument} />}
      writeVolume={formatPerpsVolume}
      writePrice={formatPrice}
      isInMaintenance={instrument.status === FeatureFlagStatus.MAINTENANCE}
    />
  );
}

/**
 * What the two live parts need: symbol and category to find the figures, and two functions to
 * write them.
 */
type FiguresProps = Pick<Props, 'symbol' | 'category'> & {
  writeVolume: (volume: number) => string;
  writePrice: (symbol: string, price: number, fewestDecimals: number) => string;
};
type CardProps = Props &
  FiguresProps & {
    /** The coin whose logo it is. */
    logo: string;
    name: string;
    ending: string;
    tag?: ReactNode;
    /**
     * Dims the row, stops it from opening the market and puts a notice where the volume would be.
     */
    isInMaintenance: boolean;
  };

/**
 * Whatever isn't named here ends up in `figures`, now the symbol, the category and the two
 * writers, and goes on to the live parts. A new prop has to be taken out here unless they need it.
 * The 'toggle' star stands beside the pressable area and not inside it, so it can be pressed
 * without opening the market, and during maintenance too.
 */
function Card({
  isLogoVisible,
  star,
  isWatched,
  isWaiting,
  pressStar,
  onPress,
  logo,
  name,
  ending,
  tag,
  isInMaintenance,
  ...figures
}: CardProps) {
  const { colors } = useTheme();
  const { symbol } = figures;
  return (
    <Box flexDirection="row" alignItems="center" bg="canvasPrimary">
      {star === 'toggle' && (
        <Box ml="xs" mr={-12}>
          <WatchlistStar
            code={symbol}
            isWatched={isWatched}
            isWaiting={isWaiting}
            onPress={pressStar}
            variant="icon-20"
          />
        </Box>
      )}
      <TouchableHighlight
        flex={1}
        flexDirection="row"
        alignItems="center"
        minHeight={K_MARKET_CARD_HEIGHT}
        px="m"
        py="xxs"
        borderRadius="none"
        disabled={isInMaintenance}
        opacity={isInMaintenance ? 0.6 : 1}
        onPress={() => onPress(symbol)}
      >
        {isLogoVisible && (
          <Box mr={10} {...createTestProps(`img-${name}`)}>
            <ProAssetLogo symbol={logo} width={K_ASSET_LOGO_SIZE} height={K_ASSET_LOGO_SIZE} />
          </Box>
        )}
        <Box flexGrow={1} flexShrink={1} flexBasis={0} mr="xs">
          <Text fontFamily="Inter-SemiBold" numberOfLines={1} {...createTestProps(`lbl-market-${symbol}`)}>
            {name}
            <Text variant="label12" color="inkTertiary">
              {ending}
            </Text>
          </Text>
          <Box flexDirection="row" alignItems="center" gap="xxxs">
            {star === 'mark' && isWatched && <RatingFilled width={12} height={12} color={colors.warningPrimary} />}
            {tag}
            <Volume {...figures} isInMaintenance={isInMaintenance} />
          </Box>
        </Box>
        <PriceAndChange {...figures} isNarrow={!isLogoVisible} />
      </TouchableHighlight>
    </Box>
  );
}

/**
 * Takes the visibility from the nearest `RowsInView`. A row outside of one counts as seen, since
 * the context defaults to true.
 */
const useFigures = ({ category, symbol }: FiguresProps) => useMarketFigures(category, symbol, useContext(RowsInView));

function Volume({ isInMaintenance, ...props }: FiguresProps & { isInMaintenance: boolean }) {
  const { t } = useTranslation();
  const { volume } = useFigures(props);
  return (
    <ShrinkingText variant="label12" color="inkTertiary" flexShrink={1} {...createTestProps(`lbl-vol-${props.symbol}`)}>
      {isInMaintenance
        ? t('pro.market.maintenance.label')
        : t('pro.market.vol.label', { value: props.writeVolume(volume) })}
    </ShrinkingText>
  );
}

/**
 * Background and text colour of the badge, by the colour that `getPercentageConfig` returns. A
 * colour without an entry here would break the destructuring in `PriceAndChange`.
 */
const badges = {
  inkSuccess: ['successPrimary', 'staticLight'],
  inkDanger: ['dangerPrimary', 'staticLight'],
  inkTertiary: ['canvasSecondary', 'inkSecondary'],
} as const;

/** Beside a trade page they stand one above the other, and leave the name its room. */
function PriceAndChange({ isNarrow, ...props }: FiguresProps & { isNarrow: boolean }) {
  const { symbol, writePrice } = props;
  const { price, changes } = useFigures(props);
  // A change that is missing or NaN is drawn as zero.
  const { color, percentage } = getPercentageConfig({ changes: changes || 0 });
  const [fill, ink] = badges[color];
  // Made once for both layouts. The wide one limits the price itself to 45% of the row; the narrow
  // one limits the box around price and change.
  const priceText = (
    <ShrinkingText
      variant={isNarrow ? 'label14' : undefined}
      fontFamily="Inter-Medium"
      textAlign="right"
      {...(!isNarrow && { maxWidth: '45%', mr: 's' })}
      {...createTestProps(`lbl-market-price-${symbol}`)}
    >
      {/* No market costs nothing: its price isn't known. */}
      {price > 0 ? writePrice(symbol, price, K_DEFAULT_USDT_DP) : '-'}
    </ShrinkingText>
  );
  // Test ID and text together, so both layouts show the same change under the same ID.
  const change = { ...createTestProps(`lbl-market-change-${symbol}`), children: percentage };
  if (isNarrow) {
    return (
      <Box maxWidth="45%" alignItems="flex-end">
        {priceText}
        <Text variant="label12" fontFamily="Inter-Medium" color={color} {...change} />
      </Box>
    );
  }
  // The badge has a fixed width, so prices end at the same place in each row however long the
  // percentage is.
  return (
    <>
      {priceText}
      <Box width={72} bg={fill} borderRadius="xxs" px="xxxs" py="xxs">
        <ShrinkingText variant="label12" fontFamily="Inter-SemiBold" color={ink} textAlign="center" {...change} />
      </Box>
    </>
  );
}
