/*
 * Lists the orders as radio buttons and marks the chosen one in a draft. The owner's order changes
 * only when the apply button passes the draft on and closes the sheet; closing it in another way
 * drops the draft.
 */
import { useTranslation } from 'packages/i18n';
import { Box, Button, RadioButton, Text } from 'packages/tessel-ui';
import { useState } from 'react';
import { type MarketSorting, MarketSortingField } from '../list/api';

/**
 * Translation key and value of each row, in the order they are drawn. DEFAULT has no row of its
 * own, so no button is checked while it is in force. `as const` keeps the keys as literal types.
 */
const choices = [
  ['market.sort.trade_volume.high', MarketSortingField.TRADING_VOLUME_HIGHEST],
  ['market.sort.trade_volume.low', MarketSortingField.TRADING_VOLUME_LOWEST],
  ['market.sort.cap.big', MarketSortingField.MARKET_CAP_BIGGEST],
  ['market.sort.cap.low', MarketSortingField.MARKET_CAP_SMALLEST],
  ['market.sort.24h.gain', MarketSortingField.PERCENTAGE_24H_CHANGE_BIGGEST_GAINER],
  ['market.sort.24h.losers', MarketSortingField.PERCENTAGE_24H_CHANGE_BIGGEST_LOSER],
  ['market.sort.price.high', MarketSortingField.PRICE_HIGHEST],
  ['market.sort.price.low', MarketSortingField.PRICE_LOWEST],
] as const;

type Props = { close: () => void; sortBy: MarketSorting; setSortBy: (sortBy: MarketSorting) => void };

/** Chooses the order of the markets. A second press on the choice gives back the exchange's own order. */
export function MarketSortBottomSheet({ close, sortBy, setSortBy }: Props) {
  const { t } = useTranslation();
  // Starts from the order in use. With PRICE_LOWEST marked, a press on PRICE_HIGHEST moves the
  // mark there, and another press on PRICE_HIGHEST sets DEFAULT.
  const [draft, setDraft] = useState(sortBy);
  return (
    <>
      {choices.map(([title, value]) => (
        <RadioButton.Item
          key={value}
          status={value === draft ? 'CHECKED' : 'UNCHECKED'}
          borderRadius="none"
          onPress={() => setDraft(value === draft ? MarketSortingField.DEFAULT : value)}
        >
          <Text variant="label14" flexShrink={1}>
            {t(title)}
          </Text>
        </RadioButton.Item>
      ))}
      <Box p="m">
        <Button
          onPress={() => {
            setSortBy(draft);
            close();
          }}
        >
          {t('market.filter.cta.apply')}
        </Button>
      </Box>
    </>
  );
}
