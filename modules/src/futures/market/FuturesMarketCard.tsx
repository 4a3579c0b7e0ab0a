/*
 * Shows one futures market as a row and opens it for trading when pressed. Price, change and
 * volume come from the list as props, while status and leverage belong to the instrument, looked
 * up by symbol. The row is memoized on shallow equality, so a caller has to pass a stable
 * `onPress` or each render of the list renders the rows too.
 */
import { PercentChange } from 'modules/coins/public';
import { ProAssetLogo } from 'modules/pro/core/logos/public';
import {
  formatPerpsVolume,
  formatUnderlyingAsset,
  K_DEFAULT_USDT_DP,
  K_MARKET_PAIR_USDT,
  usePerpsFormatter,
  usePerpsInstrument,
} from 'modules/pro/core/public';
import { PerpsLeverageTag, type ProMarketListItem } from 'modules/pro/markets/list/public';
import { useTranslation } from 'packages/i18n';
import { FeatureFlagStatus } from 'packages/navigation/featureControl';
import { useNavigateByLink } from 'packages/navigation/links';
import { Cell, SnackbarService, Text } from 'packages/tessel-ui';
import { bn } from 'packages/utils/bn';
import { memo } from 'react';

type Props = ProMarketListItem & {
  /** Runs only when the press opens the market, not while that is in maintenance. */
  onPress: (symbol: string) => void;
};

/** A futures market in the retail area. It is traded in Pro. */
export const FuturesMarketCard = memo(function FuturesMarketCard({ symbol, price, changes, volume, onPress }: Props) {
  const { t } = useTranslation();
  const open = useNavigateByLink();
  const instrument = usePerpsInstrument(symbol);
  const { formatPrice } = usePerpsFormatter();
  // "ABC-PERP" gives "ABC" and "PERP", which are shown in different colours. Parts after a second
  // dash are dropped.
  const [contract = '', kind] = symbol.split('-');
  const isInMaintenance = instrument.status === FeatureFlagStatus.MAINTENANCE;
  const press = () => {
    // The row stays pressable during maintenance so that the press can tell why nothing opens.
    // Returning here skips both the callback and the navigation.
    if (isInMaintenance) {
      return SnackbarService.show({ description: t('pro.futures.markets.maintenance.snackbar', { symbol }) });
    }
    onPress(symbol);
    // Encoded, because a character such as "&" in a symbol would otherwise end the parameter
    // early.
    open(`dovra://pro/futures/trade?symbol=${encodeURIComponent(symbol)}&skipSplash=true`);
  };
  // `changes` is a fraction, not a percentage: 0.01235 becomes 1.235 and is rounded half up to
  // "1.24" before PercentChange gets it.
  return (
    <Cell
      icon={<ProAssetLogo symbol={formatUnderlyingAsset(symbol, instrument.underlying_asset)} />}
      title={
        <>
          <Text fontFamily="Inter-SemiBold" numberOfLines={1} flexShrink={1} mr="xxs">
            {contract}
            <Text color="inkTertiary">-{kind}</Text>
          </Text>
          <PerpsLeverageTag of={instrument} variant="retail" />
        </>
      }
      description={
        isInMaintenance
          ? t('pro.market.maintenance.label')
          : t('pro.market.vol.label', { value: formatPerpsVolume(volume) })
      }
      value={`${K_MARKET_PAIR_USDT} ${formatPrice(symbol, price, K_DEFAULT_USDT_DP)}`}
      supportingValue={
        <PercentChange change={bn(changes).times(100).toFixed(2, bn.ROUND_HALF_UP)} decimals={2} textAlign="right" />
      }
      onPress={press}
    />
  );
});
