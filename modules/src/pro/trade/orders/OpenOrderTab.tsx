import { Switch } from 'modules/shared/controls/Switch';
import { Section } from 'packages/components/states/Section';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import type { QueryState } from 'packages/network';
import { Box, Divider, Text } from 'packages/tessel-ui';
import { useState } from 'react';
import { TRADE_TOGGLE_SHOW_ALL_TEST_LABEL } from '../testIds';
import { CancelAllButton } from './CancelAllButton';
import { OpenOrderEmpty } from './OpenOrderEmpty';
import { OpenOrderItem } from './OpenOrderItem';
import type { SpotOrder } from './spotOrder';

type Props = { orders: QueryState<SpotOrder[]>; symbol: string };

/** The open orders below a market: those on all markets, or only on this one. */
export function OpenOrderTab({ orders, symbol }: Props) {
  const { t } = useTranslation();
  const [isAll, setIsAll] = useState(true);
  const count = orders.data?.length ?? 0;
  const shown = orders.data?.filter((order) => isAll || order.symbol === symbol);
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
      <Section of={{ ...orders, data: shown }} isWide empty={<OpenOrderEmpty />}>
        {(list) =>
          list.map((order, index) => (
            <OpenOrderItem
              key={order.order_id}
              order={order}
              index={index}
              onPress={() => void navigationService.navigate('ProTradeScreen', { symbol: order.symbol })}
            />
          ))
        }
      </Section>
    </Box>
  );
}
