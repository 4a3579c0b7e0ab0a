/*
 * Draws the order form and the order book of the practice trade from fixed figures, using the same
 * parts as real trading. The demo step in the perps store decides what is seen: in the first step
 * the form is filled in and its buttons are framed, afterwards the size and costs are emptied and
 * the book shows the market after the trade. The buy button moves the step on, the sell button
 * only shows a warning. No order is sent from here; the step in the store is all that changes.
 */
import { K_DEFAULT_INITIAL_MARGIN_REQUIREMENT, ProPopupService, usePerpsStore } from 'modules/pro/core/public';
import { PerpsLeverageTag } from 'modules/pro/markets/list/public';
import { BookFrame, besideForm, Levels, shownBook } from 'modules/pro/trade/page/public';
import { DisabledArea } from 'modules/shared/controls/DisabledArea';
import { useTranslation } from 'packages/i18n';
import { Add } from 'packages/icons/Add';
import { Box, Button, Text, useTheme } from 'packages/tessel-ui';
import { bn } from 'packages/utils/bn';
import { DashedUnderlineTouchableItem } from '../trading/controls/DashedUnderlineTouchableItem';
import { PerpsFormInput } from '../trading/controls/PerpsFormInput';
import { PerpsOrderTypeDropDown } from '../trading/controls/PerpsOrderTypeDropDown';
import {
  availableMargins,
  K_PERPS_DEMO_UNDERLYING_ASSET as base,
  K_PERPS_DEMO_ASKS_AFTER_TRADED,
  K_PERPS_DEMO_ASKS_BEFORE_TRADED,
  K_PERPS_DEMO_BIDS,
  K_PERPS_DEMO_ESTIMATED_MARGIN_COST,
  K_PERPS_DEMO_ESTIMATED_SIZE,
  K_PERPS_DEMO_EXPECTED_QTY_SIZE,
  K_PERPS_DEMO_LAST_TRADED_PRICE_AFTER_TRADED,
  K_PERPS_DEMO_LAST_TRADED_PRICE_BEFORE_TRADED,
  K_PERPS_DEMO_MARK_PRICE_AFTER_TRADED,
  K_PERPS_DEMO_MARK_PRICE_BEFORE_TRADED,
  K_PERPS_DEMO_MONITORING_POSITION_STEP,
  K_PERPS_DEMO_ORDERBOOK_LEVEL_COUNT,
  K_PERPS_DEMO_ORDERBOOK_PRICE_ITEM_HEIGHT,
  K_PERPS_DEMO_PLACE_ORDER_STEP,
  K_PERPS_DEMO_PRICE_DECIMAL_PLACES,
  K_PERPS_DEMO_QTY_DECIMAL_PLACES,
  K_PERPS_DEMO_SETTLEMENT_ASSET as quote,
} from './constants';
import { Framed } from './Highlight';

/**
 * For parts that want a handler although nothing may be changed here.
 */
const ignore = () => {};
/**
 * The leverage tag reads an instrument, so a small one is made up with just the field passed here,
 * as text. It comes from the general default and not from the demo's own leverage of 25, so
 * changing one doesn't change the other.
 */
const instrument = { initial_margin_requirement: String(K_DEFAULT_INITIAL_MARGIN_REQUIREMENT) };

/** An order as it is written on the futures page, which only waits to be placed. */
export function PerpsDemoTradeOrder() {
  const { t } = useTranslation();
  return (
    <Box>
      <Box flexDirection="row" alignItems="center" gap="xxs" px="m" pt="m">
        <Label>{t('pro.futures.leverage.label')}</Label>
        <PerpsLeverageTag of={instrument} />
      </Box>
      <Box flexDirection="row" alignItems="flex-start" gap="s" p="m">
        <Box flex={1}>
          <Ticket />
        </Box>
        <Box {...besideForm}>
          <PerpsDemoOrderBook />
        </Box>
      </Box>
    </Box>
  );
}

/**
 * Keeps the underlined look that such labels have elsewhere but opens nothing, since it is
 * disabled.
 */
const Label = ({ children }: { children: string }) => (
  <DashedUnderlineTouchableItem disabled>
    <Text variant="label10" color="inkTertiary">
      {children}
    </Text>
  </DashedUnderlineTouchableItem>
);

/**
 * The left side of the form. The order type and price lie in a disabled area that isn't dimmed, so
 * they look usable but don't react. The size can't be typed either: it is the fixed text in step 1
 * and empty later, as in a form whose order has gone out. The available margin follows the step,
 * 2000 at first and 1910 once the position is open, and falls back to 0 for a step without an
 * entry.
 */
function Ticket() {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const step = usePerpsStore(({ demo }) => demo.step);
  // Open means that the order still waits to be placed, which holds in step 1 alone.
  const isOpen = step === K_PERPS_DEMO_PLACE_ORDER_STEP;
  return (
    <Box gap="xs">
      <DisabledArea disabled dimmed={false} gap="xs">
        <PerpsOrderTypeDropDown value="MARKET" onChange={ignore} />
        <PerpsFormInput
          label={t('pro.order_form.price.label')}
          disabled
          placeholder={t('pro.trade.market_price.placeholder')}
        />
      </DisabledArea>
      <PerpsFormInput
        label={t('pro.futures.size.label')}
        editable={false}
        placeholder={t('pro.futures.size.placeholder.text')}
        value={isOpen ? K_PERPS_DEMO_EXPECTED_QTY_SIZE : ''}
        RightDecorator={
          <Text variant="label12" mx="xs">
            {base}
          </Text>
        }
        testID="et-demo-size"
      />
      <Box flexDirection="row" alignItems="center" gap="xxs">
        <Box flex={1} gap="xxxs">
          <Label>{t('pro.futures.available_margin.label')}</Label>
          <Text variant="label12" fontFamily="Inter-SemiBold" testID="lbl-demo-available">
            {`${quote} ${bn(availableMargins[step] ?? 0).toFormat()}`}
          </Text>
        </Box>
        <Add width={16} height={16} color={colors.inkTertiary} aria-hidden />
      </Box>
      <Framed isFramed={isOpen} gap="xs">
        <Side side="BUY" isOpen={isOpen} />
        <Side side="SELL" isOpen={isOpen} />
      </Framed>
    </Box>
  );
}

/**
 * What differs between the two buttons. A side without a press of its own is refused, so only
 * buying leads on.
 */
const sides = {
  BUY: {
    color: 'successPrimary',
    key: 'pro.futures.buy_long.cta',
    testID: 'btn-demo-long',
    // Read from the store at the moment of the press, since this stands outside any component. The
    // panel's button in step 1 sets the same step, so both ways lead to the same place.
    press: () => usePerpsStore.getState().demo.setStep(K_PERPS_DEMO_MONITORING_POSITION_STEP),
  },
  SELL: {
    color: 'dangerPrimary',
    key: 'pro.futures.sell_short.cta',
    testID: 'btn-demo-short',
    press: undefined,
  },
} as const;

/**
 * One button with its margin cost above it. The figures belong together: 0.1 at a price of 90000
 * is worth 9000, and with a leverage of 25 that takes 360 of margin. They are written constants
 * and not worked out here, so changing one means changing the others by hand. After step 1 the
 * cost reads 0 and the second line of the button goes.
 */
function Side({ side, isOpen }: { side: keyof typeof sides; isOpen: boolean }) {
  const { t } = useTranslation();
  const { color, key, testID, press } = sides[side];
  const refuse = () => ProPopupService.show({ iconType: 'warning', text: t('pro.futures.demo.buy_long.error') });
  return (
    <Box gap="xxs">
      <Box flexDirection="row" alignItems="center" justifyContent="space-between" gap="xs">
        <Label>{t('pro.futures.margin_cost.label')}</Label>
        <Text variant="label10">{`${quote} ${isOpen ? bn(K_PERPS_DEMO_ESTIMATED_MARGIN_COST).toFormat() : '0'}`}</Text>
      </Box>
      <Button buttonColor={color} textColor="staticLight" borderRadius="xs" onPress={press ?? refuse} testID={testID}>
        {t(key)}
        {isOpen && <Text variant="label10">{`\n= ${quote} ${bn(K_PERPS_DEMO_ESTIMATED_SIZE).toFormat()}`}</Text>}
      </Button>
    </Box>
  );
}

function PerpsDemoOrderBook() {
  // At or past step 2, so the traded market stays through watching, closing and the end, and comes
  // back to the earlier one only when the step does.
  const isTraded = usePerpsStore(({ demo }) => demo.step >= K_PERPS_DEMO_MONITORING_POSITION_STEP);
  const book = {
    asks: isTraded ? K_PERPS_DEMO_ASKS_AFTER_TRADED : K_PERPS_DEMO_ASKS_BEFORE_TRADED,
    bids: K_PERPS_DEMO_BIDS,
  };
  // The asks shrink from three levels to two, because the one at 90000 was bought up; the bids
  // stay the same.
  const { asks, bids } = shownBook(book, K_PERPS_DEMO_ORDERBOOK_LEVEL_COUNT);
  // Both prices move together with the asks, from 89995 to 90000.
  const [last, mark] = isTraded
    ? [K_PERPS_DEMO_LAST_TRADED_PRICE_AFTER_TRADED, K_PERPS_DEMO_MARK_PRICE_AFTER_TRADED]
    : [K_PERPS_DEMO_LAST_TRADED_PRICE_BEFORE_TRADED, K_PERPS_DEMO_MARK_PRICE_BEFORE_TRADED];
  // Shared by both halves of the book, so that their rows have the same height and the same
  // decimals. Choosing a price does nothing.
  const levels = {
    height: K_PERPS_DEMO_ORDERBOOK_PRICE_ITEM_HEIGHT,
    priceDecimals: K_PERPS_DEMO_PRICE_DECIMAL_PLACES,
    amountDecimals: K_PERPS_DEMO_QTY_DECIMAL_PLACES,
    onPriceSelected: ignore,
  };
  const write = (price: number) => bn(price).toFormat(K_PERPS_DEMO_PRICE_DECIMAL_PLACES);
  return (
    <DisabledArea disabled dimmed={false} testID="card-demo-book">
      <BookFrame base={base} quote={quote}>
        <Levels {...levels} side="ask" of={asks} />
        <Box px="xxxs" py="xxxs" borderTopWidth={1} borderBottomWidth={1} borderColor="canvasOutline">
          <Text variant="label14" fontFamily="Inter-SemiBold" color="inkSuccess" maxFontSizeMultiplier={1}>
            {write(last)}
          </Text>
          <Text variant="label10" color="inkSecondary" maxFontSizeMultiplier={1}>
            {write(mark)}
          </Text>
        </Box>
        <Levels {...levels} side="bid" of={bids} />
      </BookFrame>
    </DisabledArea>
  );
}
