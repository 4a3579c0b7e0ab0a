/*
 * Asks and tells a customer things about a futures order in sheets. The order confirmation and the
 * margin warning go through askInSheet, which hands the sheet an answer callback: the confirm
 * button calls it with true, the cancel button with false. Each of these two has a checkbox that
 * is kept in local state and takes effect only on confirming, when the matching settings hook is
 * told to hide. The sheet about insufficient margin gives no answer and just passes its two
 * buttons on to the callbacks it got.
 */
import { K_DEFAULT_USDT_DP, K_PERPS_EXEC_INST_POST_ONLY, usePerpsFormatter } from 'modules/pro/core/public';
import { timeNames } from 'modules/pro/trade/public';
import { SimpleCheckbox } from 'modules/shared/controls/SimpleCheckbox';
import { Bullets } from 'modules/shared/rows/Bullets';
import { LabelValue } from 'modules/shared/rows/LabelValue';
import { SheetMessage } from 'packages/components/SheetMessage';
import { useTranslation } from 'packages/i18n';
import { Alert } from 'packages/icons/Alert';
import { Box, Button, Text, useTheme } from 'packages/tessel-ui';
import type { Decimal } from 'packages/utils/bn';
import { useState } from 'react';
import { isNearLiquidation, marginUsageColors } from '../../margin/usage';
import { orderTypes } from '../controls/PerpsOrderTypeDropDown';
import { askInSheet } from './askInSheet';
import type { Assets } from './checks';
import { isMarketPriced, type PerpsEntry } from './entry';
import type { Estimate } from './estimate';
import type { Family } from './family';
import { usePerpsConfirmationSettings, usePerpsShowMarginUsageWarning } from './questions';
import { liquidationPriceOf } from './triggerPrices';

type Answer = { answer: (isYes: boolean) => void };

type Order = {
  /**
   * Entry, estimate and family describe one order and have to be of the same moment. The sheet
   * takes trigger bases and limits from the entry, sums from the estimate and the sent prices from
   * the family, and doesn't check that they agree.
   */
  entry: PerpsEntry;
  estimate: Estimate;
  family: Family;
  /** The margin that it needs, and what there is. */
  cost: Decimal;
  availableMargin: Decimal;
  /** What is held there already: above zero for a long position, below it for a short one. */
  held: number;
  /** "25x" */
  leverage: string | undefined;
  assets: Assets;
};

/** Shows an order as it will be sent. */
export const confirmOrder = (order: Order) => askInSheet((answer) => <OrderConfirmation {...order} answer={answer} />);

function OrderConfirmation({ answer, ...order }: Order & Answer) {
  const { t } = useTranslation();
  const { formatPrice, formatQuantity } = usePerpsFormatter();
  const settings = usePerpsConfirmationSettings();
  // Ticking the box changes nothing yet. If the sheet is cancelled, the tick is dropped with it.
  const [isLast, setIsLast] = useState(false);
  const { entry, estimate, family, cost, availableMargin, held, leverage, assets } = order;
  // Read from what is sent and not from the entry, since orderOf has already left out what doesn't
  // count: a market order has no timeInForce here, so its row goes away, though the entry still
  // holds one.
  const { symbol, side, stopPrice, timeInForce, execInst } = family.order;
  // For a stop order execInst holds the basis of its trigger, so this is false there, whatever the
  // entry says.
  const isPostOnly = execInst === K_PERPS_EXEC_INST_POST_ONLY;
  const isLong = side === 'BUY';
  const write = (price: Decimal | string) => `${assets.quote} ${formatPrice(symbol, price)}`;
  // Without a price this gives back the empty value itself, and the row is left out. The price is
  // a text, so '0' would still be shown.
  const atBasis = (price: string | undefined, basis: PerpsEntry['stopBasis']) =>
    price && `${t(`pro.futures.tpsl.advanced.dropdown.${basis === 'LAST' ? 'last' : 'mark'}`)} ${write(price)}`;
  // What is called notional from here on is the size in coins, not its worth: liquidationPriceOf
  // divides margin by it to get a distance in price.
  const { price, sizeBase: notional } = estimate;
  // Undefined when the order only makes a held position smaller or closes it, for example 2 sold
  // out of 3 held. That row then shows a dash instead of vanishing.
  const liquidation = liquidationPriceOf({ availableMargin, held, notional, price, side });
  // Each is there only if triggers are switched on and its trigger price is filled in, so texts
  // left over in the entry don't reach the sheet.
  const { takeProfit, stopLoss } = family;
  // A row without a value is not drawn, and the label serves as the React key, so no label may
  // appear twice. The limit rows also ask the entry for a limit, because a guard without one
  // repeats the price of the order: a bid at 100 with a take profit at 110 sends 100 as the
  // guard's price, which would otherwise be shown as a limit that nobody typed.
  const rows: [string, string | undefined][] = [
    ['pro.futures.order_conf.market.label', symbol],
    ['pro.futures.order_conf.type.label', t(orderTypes[entry.type].key)],
    ['pro.futures.leverage.label', leverage],
    ['pro.futures.tpsl.order_conf.trigger.label', atBasis(stopPrice, entry.stopBasis)],
    [
      'pro.order_form.price.label',
      isMarketPriced(entry) ? t('pro.futures.tpsl.order_conf.market_price.label') : write(estimate.price),
    ],
    // One that may only wait is always good till canceled.
    [
      'pro.order_form.tif.label',
      timeInForce && t(isPostOnly ? 'pro.order_form.post_only.label' : timeNames[entry.timeInForce]),
    ],
    ['pro.futures.size.label', `${assets.base} ${formatQuantity(symbol, estimate.sizeBase)}`],
    ['pro.futures.order_conf.value.label', write(estimate.sizeQuote)],
    ['pro.futures.margin_cost.label', `${assets.quote} ${cost.toFormat(K_DEFAULT_USDT_DP)}`],
    ['pro.futures.order_conf.liquidation.label', liquidation ? `≈ ${write(liquidation)}` : '-'],
    ['pro.futures.tpsl.tp_trigger_price.label', atBasis(takeProfit?.stopPrice, entry.takeProfit.basis)],
    ['pro.futures.tpsl.tp.limit_price.label', entry.takeProfit.limit && takeProfit?.price && write(takeProfit.price)],
    ['pro.futures.tpsl.sl_trigger_price.label', atBasis(stopLoss?.stopPrice, entry.stopLoss.basis)],
    ['pro.futures.tpsl.sl.limit_price.label', entry.stopLoss.limit && stopLoss?.price && write(stopLoss.price)],
  ];
  // The only way to store the tick. Cancelling answers false and leaves the setting as it was.
  const confirm = () => {
    if (isLast) settings.hide();
    answer(true);
  };
  return (
    <SheetMessage
      title={t('pro.futures.order_conf.title')}
      detail={
        <Box mt="s">
          <LabelValue
            label={t('pro.futures.order_conf.side.label')}
            value={
              <Text
                variant="label14"
                fontFamily="Inter-SemiBold"
                textAlign="right"
                color={isLong ? 'inkSuccess' : 'inkDanger'}
              >
                {t(isLong ? 'pro.futures.buy_long.cta' : 'pro.futures.sell_short.cta')}
              </Text>
            }
          />
          {rows.map(([label, value]) => value && <LabelValue key={label} label={t(label)} value={value} isValueBold />)}
          <SimpleCheckbox
            mt="s"
            value={isLast}
            onChange={setIsLast}
            label={t('pro.futures.order_confirmation.bottomsheet.checkbox')}
            testID="checkbox-tnc"
          />
        </Box>
      }
    >
      <Button
        buttonColor={isLong ? 'successPrimary' : 'dangerPrimary'}
        textColor="staticLight"
        onPress={confirm}
        testID="btn-confirm"
      >
        {t('pro.futures.order_conf.confirmation.cta')}
      </Button>
      <Button variant="text-button" onPress={() => answer(false)} testID="btn-cancel">
        {t('pro.withdraw.tray.confirm.cancel')}
      </Button>
    </SheetMessage>
  );
}

/** Holds up an order of somebody who uses much of their margin already. */
export const confirmMarginUsage = (percentage: Decimal) =>
  askInSheet((answer) => <MarginUsageWarning percentage={percentage} answer={answer} />);

function MarginUsageWarning({ percentage, answer }: Answer & { percentage: Decimal }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // A setting apart from the one for order confirmations: hiding this warning leaves that sheet
  // alone.
  const warning = usePerpsShowMarginUsageWarning();
  const [isLast, setIsLast] = useState(false);
  const confirm = () => {
    if (isLast) warning.hide();
    answer(true);
  };
  // The percentage picks the colour of the icon and the title. Near liquidation 'liq.' is put into
  // the middle of the title's key, while the text below stays the same in both cases.
  return (
    <SheetMessage
      image={<Alert width={40} height={40} color={colors[marginUsageColors(percentage).fill]} />}
      title={t(`pro.futures.place_order.warning.${isNearLiquidation(percentage) ? 'liq.' : ''}bottomsheet.title`)}
      text={t('pro.futures.place_order.warning.bottomsheet.desc')}
    >
      <SimpleCheckbox
        value={isLast}
        onChange={setIsLast}
        label={t('pro.futures.order_warning.bottomsheet.checkbox')}
        testID="checkbox-tnc"
      />
      <Button onPress={confirm} testID="btn-confirm">
        {t('pro.futures.order_conf.confirmation.cta')}
      </Button>
      <Button variant="text-button" onPress={() => answer(false)} testID="btn-cancel">
        {t('pro.withdraw.tray.confirm.cancel')}
      </Button>
    </SheetMessage>
  );
}

/** Says how to get more margin. */
export function InsufficientMargin({ onAddMargin, onBuyUSDT }: { onAddMargin: () => void; onBuyUSDT: () => void }) {
  const { t } = useTranslation();
  // Keys are put together here, so a search for a whole key such as the one ending in 'desc2'
  // doesn't lead to this place.
  const say = (part: string) => t(`pro.futures.insufficient_margin_balance.${part}`);
  return (
    <SheetMessage
      title={say('error')}
      detail={
        <Box mt="s" gap="xs">
          <Text variant="label14" color="inkSecondary">
            {say('desc1')}
          </Text>
          <Box>
            <Bullets of={[say('desc2'), say('desc3')]} />
          </Box>
          <Text variant="label14" color="inkSecondary">
            {say('desc4')}
          </Text>
        </Box>
      }
    >
      <Button onPress={onAddMargin} testID="btn-add-margin">
        {t('pro.futures.add_margin.cta')}
      </Button>
      <Button variant="text-button" onPress={onBuyUSDT} testID="btn-buy-usdt">
        {t('pro.futures.margin_balance.buy_usdt.cta')}
      </Button>
    </SheetMessage>
  );
}
