/*
 * Draws the two sheets that close a futures position: one at whatever price there is, the other at
 * a price that the customer types. Both follow the position in the store while they are open,
 * estimate the result from the order book and send through the same closing hook. What that hook
 * returns decides whether the sheet goes away: after a refusal, or when part of the position is
 * left, it stays for another try.
 */
import {
  countDecimals,
  K_DEFAULT_USDT_DP,
  type PerpsPosition,
  roundToTickSize,
  usePerpsFormatter,
  usePerpsInstrument,
  usePerpsStore,
} from 'modules/pro/core/public';
import { useOrderbook, useOrderbookFeed } from 'modules/pro/trade/page/public';
import { toEntry } from 'modules/shared/amount/entryForm';
import { SimpleCheckbox } from 'modules/shared/controls/SimpleCheckbox';
import { LabelValue } from 'modules/shared/rows/LabelValue';
import { SheetMessage } from 'packages/components/SheetMessage';
import { useTranslation } from 'packages/i18n';
import { Box, Button, Text } from 'packages/tessel-ui';
import { bn } from 'packages/utils/bn';
import { readDecimalText, readTypedAmount } from 'packages/utils/readAmount';
import { type ReactNode, useState } from 'react';
import { PerpsAmountInput, typeAmount } from '../controls/PerpsAmountInput';
import { usePerpsConfirmationSettings } from '../orderForm/questions';
import { useMarketAssets } from '../orders/useMarketAssets';
import { estimateLimitClose, estimateMarketClose } from './closeEstimate';
import { useClosePosition } from './closing';
import { PerpsEstimatedPnLSection } from './PerpsEstimatedPnLSection';

type Props = { position: PerpsPosition; close: () => void };

/** All of it is closed, however large it has become while its sheet is open. */
const useLatest = (opened: PerpsPosition): PerpsPosition =>
  usePerpsStore(({ openPositions }) => openPositions.openPositions.find(({ symbol }) => symbol === opened.symbol)) ??
  opened;

/**
 * The feed and the reading of it belong together here, so a sheet has offers for its own market.
 * Both estimates can do without a book: a limit close then counts as waiting, and a market close
 * goes by the mark price.
 */
function useOffers(symbol: string) {
  useOrderbookFeed(symbol);
  return useOrderbook(symbol).data;
}

function PositionRows({ of: { symbol, size, entryPrice, markPrice } }: { of: PerpsPosition }) {
  const { t } = useTranslation();
  const { formatPrice, formatQuantity } = usePerpsFormatter();
  const { underlying, settlement } = useMarketAssets(symbol);
  // The sign of the size is the side. What is shown as an amount therefore goes through an
  // absolute value: -0.5 at a mark price of 200 is written as 0.5, worth 100.
  const isLong = size > 0;
  const value = bn(size).times(markPrice).abs().toFormat(K_DEFAULT_USDT_DP);
  const write = (price: number) => formatPrice(symbol, price, K_DEFAULT_USDT_DP);
  const row = (label: string, shown: ReactNode, valueWidth = 1) => (
    <LabelValue
      label={t(label)}
      value={shown}
      isValueBold
      valueWidth={valueWidth}
      containerCss={{ marginVertical: 4 }}
    />
  );
  return (
    <Box>
      {row('pro.futures.market_close_pos.market', symbol)}
      {row(
        'pro.futures.market_close_pos.side',
        <Text
          variant="label14"
          fontFamily="Inter-SemiBold"
          textAlign="right"
          color={isLong ? 'inkSuccess' : 'inkDanger'}
        >
          {t(isLong ? 'pro.futures.buy_long.cta' : 'pro.futures.sell_short.cta')}
        </Text>,
      )}
      {row(
        'pro.futures.market_close_pos.size',
        `${underlying} ${formatQuantity(symbol, Math.abs(size))} (${settlement} ${value})`,
        3,
      )}
      {row('pro.futures.positions.entry_price.label', write(entryPrice))}
      {row('pro.futures.positions.mark_price.label', write(markPrice))}
    </Box>
  );
}

/** Whoever was refused may try again, with another price perhaps. */
const isOver = (result: Awaited<ReturnType<ReturnType<typeof useClosePosition>['close']>>) =>
  result === 'closed' || result === 'waiting' || result === 'unknown';

/**
 * A type and a component may share a name, as TypeScript keeps types and values apart.
 */
type Buttons = { confirm: () => void; cancel: () => void; isBusy: boolean };

function Buttons({ confirm, cancel, isBusy }: Buttons) {
  const { t } = useTranslation();
  return (
    <>
      <Button loading={isBusy} onPress={confirm} testID="btn-confirm-close">
        {t('pro.futures.market_close_pos.confirm.cta')}
      </Button>
      {/* Once it is being closed, leaving the question stops nothing. */}
      <Button variant="text-button" disabled={isBusy} onPress={cancel} testID="btn-cancel">
        {t('pro.futures.market_close_pos.cancel.cta')}
      </Button>
    </>
  );
}

/** Closes a position at whatever price there is. */
export function PerpsMarketCloseBottomSheet({ position: opened, close }: Props) {
  const { t } = useTranslation();
  const position = useLatest(opened);
  const { symbol } = position;
  const { settlement } = useMarketAssets(symbol);
  // Worked out anew on each render, from the latest position and offers. It is for display only:
  // the closing itself is sent without a price.
  const estimate = estimateMarketClose(position, useOffers(symbol), usePerpsInstrument(symbol));
  const confirmations = usePerpsConfirmationSettings();
  // Ticking the box changes nothing yet. Whoever cancels afterwards is still asked the next time.
  const [isLast, setIsLast] = useState(false);
  const { close: closePosition, isBusy } = useClosePosition(symbol);

  const confirm = async () => {
    // Comes before the request, so the choice holds whatever becomes of the closing.
    if (isLast) confirmations.hide();
    if (isOver(await closePosition())) close();
  };
  return (
    <SheetMessage
      title={t('pro.futures.market_close_pos.header')}
      detail={
        <Box mt="s" gap="xs">
          <PositionRows of={position} />
          <LabelValue
            label={t('pro.futures.confirmation.market_close.est_price.label')}
            value={`≈${estimate.price.toFormat()}`}
            isValueBold
            containerCss={{ marginVertical: 0 }}
          />
          <PerpsEstimatedPnLSection of={estimate} currency={settlement} />
          <SimpleCheckbox
            value={isLast}
            onChange={setIsLast}
            label={t('pro.futures.order_confirmation.bottomsheet.checkbox')}
            testID="checkbox-dont-ask"
          />
        </Box>
      }
    >
      <Buttons confirm={() => void confirm()} cancel={close} isBusy={isBusy} />
    </SheetMessage>
  );
}

/** Closes a position once the market pays a price of the customer's own. */
export function PerpsLimitCloseBottomSheet({ position: opened, close, onConfirm }: Props & { onConfirm?: () => void }) {
  const { t } = useTranslation();
  const position = useLatest(opened);
  const { symbol } = position;
  const { settlement } = useMarketAssets(symbol);
  const instrument = usePerpsInstrument(symbol);
  const { price_tick_size: tick = '', min_price, max_price } = instrument;
  const decimals = countDecimals(tick);
  // The initial value is worked out once, from the mark price at opening. Later moves of the
  // market change the rows above, but not the price that is being typed.
  const [typed, setTyped] = useState<string | undefined>(() =>
    toEntry(roundToTickSize(opened.markPrice, tick).toFixed(decimals)),
  );
  const [isChecked, setIsChecked] = useState(false);
  // Without a readable price the estimate's figures are no numbers, and the check below reports an
  // error.
  const price = typed === undefined ? undefined : readTypedAmount(typed);
  const estimate = estimateLimitClose(position, price, useOffers(symbol), instrument);
  const { close: closePosition, isBusy } = useClosePosition(symbol);

  // Where the instrument has no readable minimum, only prices above zero are asked for, and the
  // message names 0.
  const lowest = readDecimalText(min_price);
  // Both limits are themselves allowed. With a minimum of 10, a price of 9 gets the first message,
  // with the 10 in it, and 10 passes. A missing maximum counts as infinity, so no price is too
  // high then.
  const error =
    !price?.gt(0) || (lowest && price.lt(lowest))
      ? t('pro.futures_web.snackbar.input_0.error', { amount: (lowest ?? bn(0)).toFormat() })
      : price.gt(max_price ?? Number.POSITIVE_INFINITY)
        ? t('pro.futures_web.exceed.range.error')
        : undefined;

  const confirm = async () => {
    // The error is known from the first render on but shown only after a press. This has to come
    // before the return below, or a wrong price would be turned down without a word.
    setIsChecked(true);
    if (!price || error) return;
    // The closing takes plain decimals, and toFixed never writes an exponent, as toString may for
    // very small prices.
    const result = await closePosition(price.toFixed());
    if (isOver(result)) close();
    // Only an order that now waits in the book is reported to the caller. One that was filled at
    // once gives 'closed', and a lost answer 'unknown': both close the sheet without this call.
    if (result === 'waiting') onConfirm?.();
  };
  return (
    <SheetMessage
      title={t('pro.futures.limit_close_pos.header')}
      detail={
        <Box mt="s" gap="xs">
          <PositionRows of={position} />
          <PerpsAmountInput
            label={t('pro.futures.limit_close.set_price')}
            value={typed}
            onChangeText={(text) => setTyped(typeAmount(typed, text, decimals))}
            decimals={decimals}
            error={isChecked ? error : undefined}
            testID="et-close-price"
          />
          <PerpsEstimatedPnLSection of={estimate} currency={settlement} />
        </Box>
      }
    >
      <Buttons confirm={() => void confirm()} cancel={close} isBusy={isBusy} />
    </SheetMessage>
  );
}
