/*
 * Shows a locked quote for a purchase or a sale and places the trade once the customer confirms.
 * The route's name decides the side, and from that follow the texts, the coin and the rupiah half
 * of the quote. The figures are drawn from the route's `trade`, and the same object is handed to
 * `press`, so what is shown is what is sent. A trade that is done leads on to the transition
 * screen, while a refused one ends in a popup and the amount form.
 */
import { useNavigation } from '@react-navigation/native';
import { WalletLogo } from 'modules/coins/public';
import { DynamicFontSizeText } from 'modules/shared/controls/DynamicFontSizeText';
import { LabelValue } from 'modules/shared/rows/LabelValue';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { PopupService, ScreenContainer } from 'packages/components';
import { StyledScrollView } from 'packages/components/screen/themedLists';
import { Box, Button, Text, useNavigationHeader } from 'packages/tessel-ui';
import { formatIDRAmount, formatNumber } from 'packages/utils/formatAmount';
import { CollapsibleTransactionFees } from '../shared/CollapsibleTransactionFees';
import { isBalanceTooLow, showBalanceTooLow } from './balanceTooLow';
import { sidesOf, tradedValue } from './quote';
import { useMutateTrade } from './useMutateTrade';

/**
 * Both sides need the same set of keys, because the screen reads `texts[type]` without a case for
 * either. `as const` keeps each key a literal type instead of a plain string.
 */
const texts = {
  buy: {
    title: 'buy_confirmation.header',
    amount: 'buy_confirmation.buy_amount',
    price: 'buy_confirmation.label.token_price',
    value: 'buy_confirmation.label.rupiah_value',
    total: 'buy_confirmation.label.payment',
    note: 'buy_confirmation.helper.payment',
    button: 'buy_confirmation.button.buy_now',
  },
  sell: {
    title: 'sell_confirmation.header',
    amount: 'sell_confirmation.label.sell_amount',
    price: 'sell_confirmation.label.token_price',
    value: 'sell_confirmation.label.rupiah_value',
    total: 'sell_confirmation.label.total_receive',
    note: 'sell_confirmation.helper.payment',
    button: 'sell_confirmation.button.sell_now',
  },
} as const;

/** The price that the exchange holds, with all that belongs to it, before the customer says yes. */
export default function TradeConfirmationScreen() {
  const { navigationService, route, t } = useCommonProps<
    'BuyTradeConfirmationScreen' | 'SellTradeConfirmationScreen'
  >();
  const { trade, fromWallet, toWallet, source } = route.params;
  // One component serves both routes, so the side isn't passed as a parameter: a name other than
  // that of the buy screen counts as a sale.
  const type = route.name === 'BuyTradeConfirmationScreen' ? 'buy' : 'sell';
  const own = texts[type];
  useNavigationHeader({ navigation: useNavigation(), title: t(own.title) });
  // The coin is received in a purchase and given in a sale. When BTC is bought, `fromWallet` is
  // rupiah and `toWallet` is BTC; when it is sold, they are the other way round.
  const coin = type === 'buy' ? toWallet : fromWallet;
  const { currencyGroup } = coin;
  const { coins, rupiah } = sidesOf(trade, type);
  const { press, isBusy } = useMutateTrade({ type, coin, source });

  // Leads to the form of the same side with the same coin and `source`. The quote isn't taken
  // along: a new amount needs a new one.
  const goBack = () =>
    void navigationService.navigate(type === 'buy' ? 'BuyTradeScreen' : 'SellTradeScreen', { currencyGroup, source });

  const confirm = async () => {
    const outcome = await press({ type, currencyGroup, quote: trade });
    if (outcome.is === 'done') {
      // A reset instead of a plain step forward, so that going back doesn't lead to a quote that
      // has already been used.
      return void navigationService.resetWithHomeScreen('TradingTransitionScreen', {
        amount: formatNumber(coins.totalAmountDecimal),
        fromWallet,
        toWallet,
        transactionId: outcome.data.payload.transactionId,
        transactionType: type === 'buy' ? 'BUY' : 'SELL',
      });
    }
    // An outcome that is neither done nor refused leaves the customer here, with the quote still
    // on show. A popup about a refusal would claim something that isn't known.
    if (outcome.is !== 'refused') return;
    // This case comes before the general popup, which would blame the price. Going back first
    // means that the popup opens over the amount form, and a deposit chosen in it navigates after
    // that step, not before it.
    if (isBalanceTooLow(outcome.error)) {
      goBack();
      return showBalanceTooLow(type, coin);
    }
    // The snackbar of a refusal would say the same once more.
    const named = { token_name: currencyGroup };
    // Any other refusal is told as a change of price. The way back hangs on `onClose`, so the
    // customer stays on this screen until the popup has been closed.
    void PopupService.show({
      title: t(`${type}.price_change_popup.title`, named),
      description: t(`${type}.price_change_popup.desc`, named),
      confirmText: t(`${type}.price_change_popup.button`),
      showCancel: false,
      onClose: goBack,
    });
  };

  // The rows are meant to add up. If a purchase takes 100000 rupiah in all, 332 of it tax and fee,
  // the value row shows 99668 and the total 100000. For a sale that brings in 100000 after the
  // same 332, the value row shows 100332.
  return (
    <ScreenContainer safeAreaTop={false}>
      <StyledScrollView contentContainerStyle={{ padding: 16 }}>
        <Text color="inkTertiary" textAlign="center">
          {t(own.amount)}
        </Text>
        <Box flexDirection="row" alignItems="center" justifyContent="center" gap="xs" mt="xs" mb="xl">
          <WalletLogo wallet={coin} width={24} height={24} />
          <DynamicFontSizeText
            text={`${coin.currencySymbol} ${formatNumber(coins.totalAmountDecimal)}`}
            variant="h1"
            flexShrink={1}
            accessibilityRole="header"
          />
        </Box>
        <LabelValue
          label={t(own.price, { currency: currencyGroup })}
          value={`Rp ${formatIDRAmount(trade.finalPrice)}`}
        />
        <LabelValue label={t(own.value)} value={`Rp ${formatNumber(tradedValue(trade, type))}`} />
        <CollapsibleTransactionFees fees={{ data: rupiah, isError: false }} tradeType={type} />
        <Box borderTopWidth={1} borderColor="outline" my="s" />
        <LabelValue
          label={t(own.total)}
          value={`Rp ${formatNumber(rupiah.totalAmountDecimal)}`}
          isLabelBold
          isValueBold
        />
        <Text variant="label12" color="inkTertiary">
          {t(own.note)}
        </Text>
      </StyledScrollView>
      <Button containerProps={{ mx: 'm', mb: 's' }} loading={isBusy} onPress={() => void confirm()}>
        {t(own.button)}
      </Button>
    </ScreenContainer>
  );
}
