/*
 * Lists open orders under a market, with a switch between all markets and this one. The orders
 * arrive for all markets and are narrowed down here, so the switch needs no new request. The
 * parent holds the switch's state and passes it in with its setter.
 */
import { Switch } from 'modules/shared/controls/Switch';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import type { QueryState } from 'packages/network';
import { Box, Divider, Text } from 'packages/tessel-ui';
import { memo, useMemo } from 'react';
import type { ListRenderItemInfo } from 'react-native';
import { ListBelowMarket } from '../page/ListBelowMarket';
import { TRADE_TOGGLE_SHOW_ALL_TEST_LABEL } from '../testIds';
import { CancelAllButton } from './CancelAllButton';
import { OpenOrderEmpty } from './OpenOrderEmpty';
import { OpenOrderItem } from './OpenOrderItem';
import type { SpotOrder } from './spotOrder';

type Props = {
  /**
   * The whole query state, so that the list can tell loading and failure from an empty result.
   */
  orders: QueryState<SpotOrder[]>;
  symbol: string;
  /** Whether those on other markets show, too. */
  isAll: boolean;
  setIsAll: (isAll: boolean) => void;
};

/**
 * A press opens the market of that order, which may be another than the one on screen.
 */
const renderOrder = ({ item, index }: ListRenderItemInfo<SpotOrder>) => (
  <OpenOrderItem
    order={item}
    index={index}
    onPress={() => void navigationService.navigate('ProTradeScreen', { symbol: item.symbol })}
  />
);
const idOf = ({ order_id }: SpotOrder) => order_id;

/** The open orders below a market: those on all markets, or only on this one. */
export const OpenOrderTab = memo(function OpenOrderTab({ orders, symbol, isAll, setIsAll }: Props) {
  const { t } = useTranslation();
  const { data } = orders;
  // Counts the orders on all markets. The button for cancelling all shows only while all are
  // listed, so its number matches the rows.
  const count = data?.length ?? 0;
  // Stays undefined while there is no data, so that loading isn't taken for an empty list. With
  // two BTC-IDR orders and one ETH-IDR order, the BTC-IDR market shows two.
  const shown = useMemo(() => data?.filter((order) => isAll || order.symbol === symbol), [data, isAll, symbol]);
  return (
    <Box>
      <Box flexDirection="row" alignItems="center" gap="xs" minHeight={48} px="m">
        <Switch
          value={isAll}
          onChange={setIsAll}
          testID={TRADE_TOGGLE_SHOW_ALL_TEST_LABEL}
          accessibilityLabel={t('pro.trade.all_market.toggle')}
        />
        <Text variant="label12" flex={1}>
          {t('pro.trade.all_market.toggle')}
        </Text>
        {isAll && count > 0 && <CancelAllButton count={count} />}
      </Box>
      <Divider />
      <ListBelowMarket
        of={{ ...orders, data: shown }}
        renderItem={renderOrder}
        keyExtractor={idOf}
        empty={<OpenOrderEmpty />}
      />
    </Box>
  );
});
