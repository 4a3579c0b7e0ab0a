/*
 * Lays out the entry of a limit order, new or edited: chart, current price, target price, amount,
 * estimate and balance. useLimitOrder holds what is entered, and the same entry goes to the price
 * field, the estimate and useSaveOrder, so all of them work on one order. Presses on the
 * percentages and the currency toggler write back into that entry, and the button in the footer
 * saves it.
 */
import type { SupportedCurrency } from 'modules/coins/public';
import { AmountInput } from 'modules/shared/amount/AmountInput';
import { shareOf } from 'modules/shared/amount/entry';
import { PresetPercentagesButtons } from 'modules/shared/amount/PresetPercentagesButtons';
import { useAuth } from 'packages/auth';
import { KeyboardAwareScrollView } from 'packages/components';
import { K_MAX_DP_WALLET } from 'packages/config/constants';
import { useTranslation } from 'packages/i18n';
import { HelpOutline, SwapVertical } from 'packages/icons';
import { navigationService } from 'packages/navigation';
import { Box, Button, IconButton, Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import {
  K_TRACKING_DOVRA_PAGE_LIMIT_ORDER_CLICK_JUMLAH_BELI_OPTION,
  K_TRACKING_DOVRA_PAGE_LIMIT_ORDER_SWITCH_INPUT_MODE,
} from 'packages/tracking/events';
import { WalletBalanceTextV2 } from '../../shared/WalletBalanceTextV2';
import type { LimitOrderSide } from '../api';
import { EstimatedCurrentPrice } from './EstimatedCurrentPrice';
import { EstimatedOrder } from './EstimatedOrder';
import { LimitTradeChart } from './LimitTradeChart';
import { useLimitOrderOnboarding } from './onboarding';
import { TargetPriceInput } from './TargetPriceInput';
import { type EditedOrder, useLimitOrder } from './useLimitOrder';
import { useSaveOrder } from './useSaveOrder';

/**
 * Without edited the form makes a new order; with it, both the entry and the saving are told which
 * order is being changed.
 */
type Props = { side: LimitOrderSide; coin: SupportedCurrency; edited?: EditedOrder };

/**
 * LimitTradeScreen gives the form a key of side, coin and order id, so another order starts with a
 * new form instead of inheriting what was typed for the last one.
 */
export function LimitOrderForm({ side, coin, edited }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { logEvent } = useTracking();
  const { isLoggedIn } = useAuth();
  // The price field takes the focus by itself only if the onboarding has been seen. Pressing the
  // title above that field shows it again.
  const { hasSeen, showOnboarding } = useLimitOrderOnboarding(side);
  const entry = useLimitOrder(side, coin, edited);
  const { save, isBusy } = useSaveOrder(entry, coin, edited);
  // The balance is in rupiah for a buyer and in the coin for a seller. isSpent decides what stands
  // below the amount: shares of the balance to pick from, or the estimate of what the order will
  // take.
  const { amount, balance, isSpent } = entry;
  const { currencyGroup } = coin;

  // The percentages stay enabled for a visitor who isn't logged in, so that a press can lead to
  // registration; nothing is entered or logged then. For a customer they are disabled until the
  // balance is known.
  const choose = (share: number) => {
    if (!isLoggedIn) return void navigationService.navigate('RegisterScreen');
    // Rupiah are entered whole, coins with up to K_MAX_DP_WALLET decimals, the same limits as in
    // the amount field. A quarter of 1000000 rupiah is passed as the share 0.25 and logged as 25%.
    entry.enter(shareOf(balance.data ?? '0', share, amount.isRupiah ? 0 : K_MAX_DP_WALLET));
    logEvent(K_TRACKING_DOVRA_PAGE_LIMIT_ORDER_CLICK_JUMLAH_BELI_OPTION, { optionType: `${share * 100}%` });
  };
  const changeCurrency = () => {
    logEvent(K_TRACKING_DOVRA_PAGE_LIMIT_ORDER_SWITCH_INPUT_MODE);
    entry.changeCurrency();
  };

  // With taps handled, a press on a button counts at once while the keyboard is open, instead of
  // only closing it. The save button is in the footer, outside the scrolled content.
  return (
    <KeyboardAwareScrollView
      flex={1}
      keyboardShouldPersistTaps="handled"
      footer={
        <Button containerProps={{ mx: 'm', my: 's' }} loading={isBusy} onPress={save}>
          {t('limit_buy.continue.cta')}
        </Button>
      }
    >
      <LimitTradeChart side={side} coin={coin} />
      <EstimatedCurrentPrice side={side} currencyGroup={currencyGroup} />
      <Box px="m" pt="m" gap="xs">
        <TouchableOpacity
          flexDirection="row"
          alignItems="center"
          alignSelf="flex-start"
          gap="xxxs"
          hitSlop={12}
          onPress={showOnboarding}
        >
          <Text fontFamily="Inter-SemiBold">{t(`limit_${side}.target.title`)}</Text>
          <HelpOutline width={16} height={16} color={colors.inkTertiary} aria-hidden />
        </TouchableOpacity>
        <TargetPriceInput side={side} coin={coin} entry={entry} autoFocus={hasSeen} />
      </Box>
      <Box px="m" pt="xl" gap="xs">
        <Text fontFamily="Inter-SemiBold">{t(`limit_${side}.amount.title`)}</Text>
        <Box flexDirection="row" alignItems="center" gap="xs">
          <Box flex={1}>
            <AmountInput
              currencySymbol={amount.isRupiah ? 'Rp' : currencyGroup}
              accessibilityLabel={t(`limit_${side}.amount.title`)}
              testID="order-amount"
              decimals={amount.isRupiah ? 0 : K_MAX_DP_WALLET}
              value={amount.entry}
              onChange={entry.enter}
            />
          </Box>
          <IconButton
            borderWidth={1}
            borderColor="canvasOutline"
            accessibilityLabel={t('trade.currency_toggler.label', {
              currency: amount.isRupiah ? coin.name : 'Rupiah',
            })}
            testID="currency-toggler"
            onPress={changeCurrency}
          >
            <SwapVertical width={20} height={20} color={colors.inkPrimary} />
          </IconButton>
        </Box>
      </Box>
      {isSpent ? (
        <Box mt="s">
          <PresetPercentagesButtons disabled={isLoggedIn && balance.data === undefined} onSelect={choose} />
        </Box>
      ) : (
        <EstimatedOrder entry={entry} coin={coin} />
      )}
      <Box flexDirection="row" flexWrap="wrap" justifyContent="space-between" gap="xs" px="m" py="m">
        <Text color="inkTertiary">
          {side === 'buy'
            ? t('limit_buy.active_balance.label')
            : t('trade.limit_sell.asset_balance.label', { token_name: coin.name })}
        </Text>
        <WalletBalanceTextV2
          amount={balance}
          currencyGroup={side === 'buy' ? 'IDR' : currencyGroup}
          fontFamily="Inter-SemiBold"
        />
      </Box>
    </KeyboardAwareScrollView>
  );
}
