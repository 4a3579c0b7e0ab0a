/*
 * Draws the sheet in which a token is bought with the coin of its network. What is chosen and what
 * is going on live in useQuickSwap; the parts here only show that state and pass presses back to
 * it. A typed or pressed amount becomes the entry, the entry leads to a quote, and the quote feeds
 * the received amount, the fee line and the confirm button. While the maximum is being sought, a
 * bubble takes the place of the amount field and the shortcuts are off.
 */
import { AmountInput } from 'modules/shared/amount/AmountInput';
import { fromShown, toEntry } from 'modules/shared/amount/entryForm';
import { StepSlider } from 'modules/shared/controls/StepSlider';
import { rupiahText, type W3WFunnelSource, w3wFormatCryptoAmount } from 'modules/web3-wallet/core/public';
import { LoadingBubble } from 'packages/components/loaders';
import { useTranslation } from 'packages/i18n';
import { Lightning } from 'packages/icons/Lightning';
import { Box, Button, Divider, Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import { bn } from 'packages/utils/bn';
import { Keyboard, ScrollView, StyleSheet } from 'react-native';
import { readPriceImpact } from '../engine/priceImpact';
import { QuoteError } from '../engine/QuoteError';
import { writeWorth } from '../engine/writeWorth';
import { AmountShortcuts } from './AmountShortcuts';
import { TokenRow } from './TokenRow';
import { SLIPPAGES } from './useLastSlippageQuickSwap';
import { type BoughtToken, useQuickSwap } from './useQuickSwap';

/**
 * The hook hands close on to the swap and calls it for nothing else. Keep it so: the close that
 * openQuickSwap passes also marks the sheet as swapped, which keeps the cancel event from being
 * logged.
 */
type Props = { token: BoughtToken; funnelSource?: W3WFunnelSource; close: () => void };

/**
 * Without a worth to write, as when the price is unknown, a dash stands in its place.
 */
const inRupiah = (amount: string, price?: string) => writeWorth(amount, price) ?? '-';

/** Buys a token with the coin of its network, at one press. */
export default function QuickSwapSheet({ token, funnelSource, close }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const form = useQuickSwap({ token, funnelSource, close });
  const { coin, amount, quote, slippage } = form;
  // Undefined until the coin has been found. A balance of '0' is a non-empty string, so it is
  // still shown as an amount and not as a dash.
  const balance = coin?.balance;
  return (
    <Box flex={1}>
      <Box flexDirection="row" alignItems="center" gap="xs" px="m" pb="s">
        <Lightning width={20} height={20} color={colors.productPrimary} aria-hidden />
        <Text accessibilityRole="header" fontFamily="Inter-SemiBold">
          {t('quick_swap.title')}
        </Text>
      </Box>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <TokenRow
          label={t('web3.swap.spend.token.header')}
          symbol={coin?.symbol ?? token.blockchain.native_token?.symbol}
          imageUrl={coin?.image_url}
          networkImageUrl={token.blockchain.image_url}
          testID={`lbl-spend-token-${(coin?.symbol ?? '').toUpperCase()}`}
        >
          <TouchableOpacity
            alignItems="flex-end"
            hitSlop={8}
            disabled={!coin || form.isFindingMax}
            onPress={() => void form.chooseMax()}
          >
            <Text variant="label12" color="inkTertiary">
              {t('web3.swap.quick_buy.balance')}
            </Text>
            <Text variant="label14" fontFamily="Inter-SemiBold" testID="lbl-spend-token-balance">
              {form.isCoinLoading ? '…' : balance ? w3wFormatCryptoAmount(balance) : '-'}
            </Text>
          </TouchableOpacity>
        </TokenRow>
        <Box gap="xs">
          {form.isFindingMax ? (
            <Box
              height={44}
              alignItems="center"
              justifyContent="center"
              borderWidth={1}
              borderRadius="s"
              borderColor="canvasOutline"
            >
              <LoadingBubble />
            </Box>
          ) : (
            <AmountInput
              currencySymbol={coin?.symbol ?? token.blockchain.native_token?.symbol ?? ''}
              accessibilityLabel={t('web3.swap.spend.token.header')}
              value={form.entry}
              decimals={coin?.decimal}
              onChange={form.choose}
              errorLabel={form.isAboveBalance ? t('quick_swap.above_balance.label') : undefined}
              helperLabel={inRupiah(amount.toFixed(), coin?.price)}
              helperLabelTextStyle={form.isAboveBalance ? undefined : { color: 'inkTertiary' }}
              testID="txt-amount"
            />
          )}
          <AmountShortcuts
            amounts={form.shortcuts}
            isDisabled={form.isFindingMax}
            onSelect={(shown) => {
              // The ScrollView lets taps through to its buttons while the keyboard is up
              // (keyboardShouldPersistTaps is "handled"), so the keyboard doesn't go by itself and
              // would go on covering the lower part of the sheet.
              Keyboard.dismiss();
              // A shortcut is text as customers read it, such as '0,5'. It is first read as the
              // plain decimal 0.5 and then written in the form that the amount field keeps.
              form.choose(toEntry(fromShown(shown)));
            }}
            onSelectMax={() => {
              // The amount field is about to give way to the bubble, so typing ends here.
              Keyboard.dismiss();
              // Nothing waits for the promise: progress shows through isFindingMax, and the result
              // comes back as the new entry.
              void form.chooseMax();
            }}
          />
        </Box>
        <TokenRow
          label={t('web3.swap.get.token.header')}
          symbol={token.symbol}
          imageUrl={token.image_url}
          networkImageUrl={token.blockchain.image_url}
          testID="lbl-get-token-ticker"
        >
          <Received quote={quote} price={token.price} />
        </TokenRow>
        {form.retry ? <QuoteError refusal={quote.refusal} retry={form.retry} /> : <Divider />}
        <Box>
          <Line label={t('web3.swap.slippage_tolerance.bottomsheet.title')} value={`${slippage}%`} />
          <StepSlider
            value={slippage}
            onValueChange={form.chooseSlippage}
            min={SLIPPAGES[0]}
            max={SLIPPAGES.at(-1)}
            step={1}
            marks={SLIPPAGES}
            label={t('web3.swap.slippage_tolerance.bottomsheet.title')}
            testIDOfMark={(place) => `btn-slippage-slider-${place}`}
          />
          <Line
            label={t('quick_swap.fee.label')}
            value={quote.shown ? `~ ${rupiahText(quote.shown.fee.fiatPrice)}` : '-'}
          />
        </Box>
      </ScrollView>
      <Box px="m" py="s">
        <Button disabled={!form.canConfirm} onPress={() => void form.confirm()} testID="btn-confirm-swap">
          {t('general.cta.confirm')}
        </Button>
      </Box>
    </Box>
  );
}

/**
 * Only the label may shrink, so a long translation wraps while the value stays whole.
 */
const Line = ({ label, value }: { label: string; value: string }) => (
  <Box flexDirection="row" justifyContent="space-between" gap="s">
    <Text variant="label12" color="inkSecondary" flexShrink={1}>
      {label}
    </Text>
    <Text variant="label12" fontFamily="Inter-SemiBold">
      {value}
    </Text>
  </Box>
);

/**
 * The keys are the warnings that readPriceImpact can give, the values are colours of the theme. A
 * further kind of warning needs its colour here, and "as const" keeps the names exact enough for
 * the color prop.
 */
const warnings = { danger: 'alertDanger', warning: 'alertWarning' } as const;

/**
 * Taken from what the hook returns, so the type of the quote is written down in one place only.
 * The price is that of the token the sheet was opened with.
 */
type ReceivedProps = Pick<ReturnType<typeof useQuickSwap>, 'quote'> & { price?: string };

/** What the swap gives, and how far that is from the market's price where it is far. */
function Received({ quote, price }: ReceivedProps) {
  // The bubble shows only where there is no quote to show. A quote that is still shown stays in
  // place while the next one is fetched; with neither a quote nor a fetch there is a dash.
  if (!quote.shown) return quote.isFetching ? <LoadingBubble /> : <Text color="inkTertiary">-</Text>;
  const { swap } = quote.shown.quotes;
  // A quote without an out token counts as zero, and zero is drawn as a dash rather than as "~ 0".
  const received = swap.out_token?.balance ?? '0';
  // Without a warning the percentage is left out altogether. The worth beside it uses the quote's
  // own price, and the token's earlier price only where the quote has none.
  const { priceImpact, warning } = readPriceImpact(swap);
  return (
    <Box alignItems="flex-end" flexShrink={1}>
      <Text variant="label14" fontFamily="Inter-SemiBold" testID="lbl-get-token-amount">
        {bn(received).isZero() ? '-' : `~ ${w3wFormatCryptoAmount(received)}`}
      </Text>
      <Text variant="label12" color="inkTertiary">
        {inRupiah(received, swap.out_token?.price ?? price)}
        {warning && <Text variant="label12" color={warnings[warning]}>{` (${bn(priceImpact).toFormat()}%)`}</Text>}
      </Text>
    </Box>
  );
}

const styles = StyleSheet.create({ content: { gap: 16, paddingHorizontal: 16, paddingBottom: 8 } });
