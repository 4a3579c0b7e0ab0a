/*
 * Lets the customer type an amount in rupiah or in the coin, and asks for a price for it. The
 * amount is a single state: the keypad, the percentage buttons and the currency toggler each
 * replace it through an updater, and the field, the button and the toggler's target are derived
 * from it on each render. The balance of the spent currency feeds the percentages, the conversion
 * and the check in `useLockTrade`, which takes over when the button is pressed.
 */
import { type SupportedCurrency, useQueryBalanceWallet, WalletBalanceText } from 'modules/coins/public';
import { AmountFieldV2 } from 'modules/shared/amount/AmountFieldV2';
import { changeCurrency, type TradeAmount } from 'modules/shared/amount/changeCurrency';
import { shareOf } from 'modules/shared/amount/entry';
import { toShown } from 'modules/shared/amount/entryForm';
import { OnScreenKeyboardV2 } from 'modules/shared/amount/OnScreenKeyboardV2';
import { PresetPercentagesButtons } from 'modules/shared/amount/PresetPercentagesButtons';
import { useKeypad } from 'modules/shared/amount/useKeypad';
import { K_MAX_DP_WALLET } from 'packages/config/constants';
import { useTranslation } from 'packages/i18n';
import { ChevronRight } from 'packages/icons';
import { navigationService } from 'packages/navigation';
import { hasNoAnswer } from 'packages/network';
import { Box, Button, Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import { ClearOfMessages } from 'packages/tessel-ui/snackbar/ClearOfMessages';
import { readTypedAmount } from 'packages/utils/readAmount';
import { memo, useCallback, useState } from 'react';
import type { LimitOrderSide } from '../limitOrder/api';
import { EstimationPriceLabel } from '../shared/EstimationPriceLabel';
import { CurrencyToggler, TOGGLER_SIZE } from './CurrencyToggler';
import { useLockTrade } from './useLockTrade';

type Props = { type: LimitOrderSide; coin: SupportedCurrency; rupiah: SupportedCurrency; source?: string };

export function TradeForm({ type, coin, rupiah, source }: Props) {
  const { t } = useTranslation();
  // Rupiah for a purchase, the coin for a sale. The balance belongs to this currency whichever one
  // the amount is typed in, so it may only be compared with amounts of `spent`.
  const spent = type === 'buy' ? rupiah : coin;
  const balance = useQueryBalanceWallet(spent);
  // Undefined as long as there is no balance to go by, which is not the same as a balance of zero:
  // `lock` then skips its own comparison, where zero would make it turn down any amount.
  const available = balance.data?.amount;

  // Starts in the currency that is spent, so the percentages can be used at once. `entry` and
  // `isRupiah` share one state because an entry read in the wrong currency would be a different
  // amount.
  const [amount, setAmount] = useState<TradeAmount>({ entry: '0', isRupiah: type === 'buy' });
  // The toggler swaps these two. `decimals` follows `typed`, so the number of decimals that the
  // keypad works with changes along with the currency.
  const [typed, other] = amount.isRupiah ? [rupiah, coin] : [coin, rupiah];
  const decimals = typed.decimal_point ?? 0;

  // Works on the entry that the updater receives, not on that of the last render, so quick presses
  // build on each other. The new state leaves out `other`: once the entry has been edited, the
  // figure from before a change of currency no longer belongs to it.
  const enter = (change: (entry: string) => string) =>
    setAmount(({ entry, isRupiah }) => ({ entry: change(entry), isRupiah }));
  const { field, keys } = useKeypad(amount.entry, decimals, enter);
  // Half of a balance of 500000 enters 250000. The decimals are capped by `K_MAX_DP_WALLET` even
  // for a coin that has more. The fallback of '0' only satisfies the types, as the buttons are
  // disabled without a balance. `other` is dropped here as well.
  const enterShare = useCallback(
    (fraction: number) =>
      setAmount(({ isRupiah }) => ({
        entry: shareOf(available ?? '0', fraction, Math.min(decimals, K_MAX_DP_WALLET)),
        isRupiah,
      })),
    [available, decimals],
  );
  // The decimals are those of `other`, since the result becomes an entry in that currency. The
  // balance goes along because it has a say in the rounding.
  const changeTo = (price: string) =>
    setAmount((before) =>
      changeCurrency(before, { type, price, decimals: other.decimal_point ?? 0, balance: available }),
    );

  // `lock` also receives `amount.other` when the amount isn't in the spent currency. If a buyer
  // typed 100 000 rupiah and switched to 0.00033334 coins, a quote for those coins may cost more
  // than the balance; the 100 000 can then be asked for instead.
  const { lock, isBusy } = useLockTrade({ type, coin, rupiah, source, available });

  return (
    <Box flex={1}>
      <EstimationPriceLabel type={type} wallet={coin} />
      <Box flex={1} minHeight={96} flexDirection="row" alignItems="center" px="m" gap="xs">
        {/* Keeps the amount in the middle. */}
        <Box width={TOGGLER_SIZE} />
        <Box flex={1} pointerEvents="none">
          <AmountFieldV2 wallet={typed} value={toShown(amount.entry, decimals)} {...field} />
        </Box>
        <CurrencyToggler type={type} coin={coin} target={other} onPress={changeTo} />
      </Box>
      <SpentBalance type={type} spent={spent} />
      {/* They fill in a share of what is spent; for the other currency they are hidden, but keep their place. */}
      <Box {...(typed !== spent && { opacity: 0, pointerEvents: 'none', 'aria-hidden': true })}>
        <PresetPercentagesButtons disabled={available === undefined || typed !== spent} onSelect={enterShare} />
      </Box>
      <Box px="s" py="xs">
        <OnScreenKeyboardV2 {...keys} />
      </Box>
      <Button
        containerProps={{ mx: 'm', mb: 's' }}
        disabled={!readTypedAmount(amount.entry).gt(0)}
        // What the customer has decides whether the exchange is asked at all.
        loading={isBusy || (available === undefined && !hasNoAnswer(balance))}
        onPress={() =>
          lock(
            readTypedAmount(amount.entry),
            typed,
            typed !== spent && amount.other ? readTypedAmount(amount.other) : undefined,
          )
        }
      >
        {t('limit_buy.continue.cta')}
      </Button>
    </Box>
  );
}

/** What the customer can spend, with the way to its wallet. Typing an amount doesn't redraw it. */
const SpentBalance = memo(({ type, spent }: { type: LimitOrderSide; spent: SupportedCurrency }) => {
  // The balance isn't a prop: `WalletBalanceText` is given only the currency, so a new balance
  // isn't held back by `memo`.
  const { t } = useTranslation();
  const { colors } = useTheme();
  return (
    <Box mx="m" mb="m" py="s" borderTopWidth={1} borderBottomWidth={1} borderColor="outline">
      <ClearOfMessages flexDirection="row" flexWrap="wrap" alignItems="center" justifyContent="space-between">
        <Text color="inkTertiary">
          {t('trading.active_balance.label', { currency: type === 'buy' ? spent.name : spent.currencyGroup })}
        </Text>
        <TouchableOpacity
          flexDirection="row"
          alignItems="center"
          gap="xxxs"
          hitSlop={12}
          onPress={() => void navigationService.navigate('WalletDetailScreen', { currencyGroup: spent.currencyGroup })}
        >
          <WalletBalanceText currencyGroup={spent.currencyGroup} fontFamily="Inter-SemiBold" />
          <ChevronRight width={16} height={16} color={colors.inkTertiary} aria-hidden />
        </TouchableOpacity>
      </ClearOfMessages>
    </Box>
  );
});
