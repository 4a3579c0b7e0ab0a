/*
 * Shows a swap for a last check before it is confirmed, with both tokens, the rate, slippage,
 * network fee, allowance and total. useSwapConfirmation builds one page object from the route's
 * parameters, and the parts below take that object or its quote instead of keeping their own copy.
 * Changes to slippage, speed or allowance go back through the page's own functions. Confirming
 * goes through useConfirmSwap, which also gets the quote's refetch as its means to renew the
 * price. What depends on the quote can be missing at first, so those parts must cope with
 * undefined values.
 */
import { useNavigation } from '@react-navigation/native';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { ChainType, coinText, type W3WToken, w3wFormatCryptoAmount } from 'modules/web3-wallet/core/public';
import { W3WNetworkLogo, W3WTokenLogo } from 'modules/web3-wallet/parts/public';
import { KeyboardAwareScrollView, ScreenContainer } from 'packages/components';
import { LoadingBubble } from 'packages/components/loaders';
import { ErrorCard } from 'packages/components/states/ErrorCard';
import { Section } from 'packages/components/states/Section';
import { AlertFilled } from 'packages/icons/AlertFilled';
import { Back } from 'packages/icons/Back';
import { ChevronDown } from 'packages/icons/ChevronDown';
import { SwapHorizontal } from 'packages/icons/SwapHorizontal';
import { Box, Button, Text, TouchableOpacity, useNavigationHeader, useTheme } from 'packages/tessel-ui';
import { bn } from 'packages/utils/bn';
import type { ReactNode } from 'react';
import { QuoteError } from '../engine/QuoteError';
import { useExchangeRate } from '../engine/useExchangeRate';
import { writeWorth } from '../engine/writeWorth';
import { editSlippage, slippageText } from '../slippage/editSlippage';
import { readSlippage } from '../slippage/useSlippage';
import { AllowanceButton } from './AllowanceButton';
import { SwapGasFee } from './SwapGasFee';
import { useConfirmSwap } from './useConfirmSwap';
import { type SwapConfirmation, useSwapConfirmation } from './useSwapConfirmation';

/** The last look at a swap: what goes, what comes, and what it costs. */
export default function W3WSwapConfirmationScreen() {
  const { t, route } = useCommonProps<'W3WSwapConfirmationScreen'>();
  useNavigationHeader({ navigation: useNavigation(), title: t(' web3.history.details.swap_confirmation.header') });
  const page = useSwapConfirmation(route.params);
  // ready is both the switch and the cargo: without it the button is disabled, and when it is
  // there it is exactly what confirm receives.
  const { asked, quote, ready } = page;
  const { confirm, isBusy } = useConfirmSwap({
    funnelSource: route.params.funnelSource,
    renewPrice: quote.refetch,
  });
  // The allowance button is offered only for EVM tokens other than the native coin, since a native
  // coin is sent along with the transaction and needs no token approval. The balance section gets
  // null for its loading state, so waiting shows nothing there, while a failure brings a card with
  // a retry.
  return (
    <ScreenContainer safeAreaTop={false}>
      <KeyboardAwareScrollView contentContainerStyle={{ padding: 16, gap: 16 }}>
        <Summary page={page} />
        {quote.isError && <QuoteError refusal={quote.refusal} />}
        <Box px="m" py="xs" borderWidth={1} borderColor="outline" borderRadius="m">
          <Row label={t('web3.history.details.network.label')}>
            <W3WNetworkLogo imageUrl={asked.blockchain.image_url} size={16} />
            <Value text={asked.blockchain.name} />
          </Row>
          <ExchangeRate quote={quote} />
          <SlippageRow page={page} />
        </Box>
        <SwapGasFee page={page} />
        <Section
          of={page.balance}
          loading={null}
          failed={(retry) => <ErrorCard title={t('general.error.failed_to_load_balance')} ctaAction={retry} />}
        />
        {asked.blockchain.chain_type === ChainType.evm && !asked.inToken.is_native_token && (
          <AllowanceButton page={page} />
        )}
      </KeyboardAwareScrollView>
      <Box gap="s" px="m" py="s" borderTopWidth={1} borderColor="outline" bg="canvasPrimary">
        <TotalToPay page={page} />
        <Button disabled={!ready || isBusy} onPress={() => ready && confirm(ready)} testID="btn-confirm">
          {t('general.cta.confirm')}
        </Button>
      </Box>
    </ScreenContainer>
  );
}

type PageProps = { page: SwapConfirmation };

const Value = ({ text }: { text: string }) => (
  <Text variant="label14" fontFamily="Inter-SemiBold" textAlign="right" flexShrink={1}>
    {text}
  </Text>
);

const Row = ({ label, children }: { label: string; children: ReactNode }) => (
  <Box flexDirection="row" alignItems="center" justifyContent="space-between" gap="m" minHeight={40}>
    <Text variant="label14" color="inkSecondary" flexShrink={1}>
      {label}
    </Text>
    <Box flexDirection="row" alignItems="center" justifyContent="flex-end" gap="xxs" flexShrink={1}>
      {children}
    </Box>
  </Box>
);

/** What leaves the wallet, and what comes for it. */
function Summary({ page: { asked, quote } }: PageProps) {
  const { colors } = useTheme();
  // Undefined until a quote is shown. The side that is paid is drawn at once from what was asked,
  // while the received side has no amount yet and shows its bubble.
  const swap = quote.shown?.quotes.swap;
  // The round mark is 24 wide with a margin of -12 on either side, so it takes 24 - 12 - 12 = 0 of
  // the row's width and lies over the seam between the two cards. zIndex keeps it above the second
  // card, which is drawn later.
  return (
    <Box flexDirection="row" alignItems="center" testID="section-balance-changes">
      <Side
        token={asked.inToken}
        amount={asked.amount}
        price={swap?.in_token?.price}
        names={{ item: 'item-spend-token', amount: 'lbl-amount-spend-token' }}
      />
      <Box
        width={24}
        height={24}
        mx={-12}
        zIndex={1}
        alignItems="center"
        justifyContent="center"
        borderRadius="full"
        borderWidth={1}
        borderColor="outline"
        bg="canvasPrimary"
        style={{ transform: [{ rotate: '180deg' }] }}
        aria-hidden
      >
        <Back width={14} height={14} color={colors.inkSecondary} />
      </Box>
      <Side
        token={asked.outToken}
        amount={swap?.out_token?.balance}
        price={swap?.out_token?.price}
        names={{ item: 'item-get-token', amount: 'lbl-amount-get-token' }}
        isReceived
      />
    </Box>
  );
}

type SideProps = {
  token: W3WToken;
  /** Not known before the price is. */
  amount?: string;
  /**
   * Without a price from the quote the token's own is used; with neither, the line with the worth
   * is left out.
   */
  price?: string;
  names: { item: string; amount: string };
  isReceived?: boolean;
};

/**
 * Only an undefined amount means waiting; a quoted 0 is shown as an amount. isReceived changes the
 * colour of the amount and moves the small margin to the left, so that on both cards it faces the
 * middle.
 */
const Side = ({ token, amount, price = token.price, names, isReceived = false }: SideProps) => (
  <Box
    flex={1}
    alignItems="center"
    gap="xs"
    px="s"
    py="m"
    minHeight={124}
    borderWidth={1}
    borderColor="outline"
    borderRadius="m"
    mr={isReceived ? undefined : 'xxxs'}
    ml={isReceived ? 'xxxs' : undefined}
    testID={names.item}
  >
    <W3WTokenLogo tokenImageUrl={token.image_url} networkImageUrl={token.blockchain.image_url} />
    {amount === undefined ? (
      <LoadingBubble size={40} />
    ) : (
      <>
        <Text
          fontFamily="Inter-SemiBold"
          textAlign="center"
          color={isReceived ? 'inkSuccess' : 'inkPrimary'}
          testID={names.amount}
        >
          {w3wFormatCryptoAmount(amount, token.symbol)}
        </Text>
        {price && (
          <Text variant="label12" color="inkTertiary" textAlign="center" testID={`${names.amount}-currency`}>
            {writeWorth(amount, price)}
          </Text>
        )}
      </>
    )}
  </Box>
);

/**
 * Has three states: the rate, which can be tapped to call turn; a bubble while a quote is being
 * fetched; and an empty row when there is neither a rate nor a fetch under way, as after a failed
 * quote.
 */
function ExchangeRate({ quote }: Pick<SwapConfirmation, 'quote'>) {
  const { t } = useCommonProps();
  const { colors } = useTheme();
  const { one, other, turn } = useExchangeRate(quote.shown?.quotes.swap);
  return (
    <Row label={t('web3.swap.exchange_rate.label')}>
      {other ? (
        <TouchableOpacity flexDirection="row" alignItems="center" gap="xxs" flexShrink={1} hitSlop={12} onPress={turn}>
          <Value text={`${one} = ${other}`} />
          <SwapHorizontal width={16} height={16} color={colors.inkTertiary} aria-hidden />
        </TouchableOpacity>
      ) : (
        quote.isFetching && <LoadingBubble size={40} />
      )}
    </Row>
  );
}

function SlippageRow({ page: { asked, slippage, quote } }: PageProps) {
  const { t } = useCommonProps();
  const { colors } = useTheme();
  const { chain_type: chainType } = asked.blockchain;
  const isAuto = !slippage.isManualSlippage;
  const quotes = quote.shown?.quotes;
  const found = quotes?.type === 'solana' ? quotes.swap.optimized_slippage : undefined;
  const edit = async () => {
    const next = await editSlippage({ chainType, present: slippage, auto: slippage.auto });
    // An empty answer from the editor leaves the present slippage as it was; only a real one is
    // passed on.
    if (next) slippage.choose(next);
  };
  // In manual mode this is the customer's own number. In automatic mode it is the one found by a
  // Solana quote, which is undefined before that quote is shown.
  const value = isAuto ? found : slippage.slippage;
  // The ending of the translation key: label2 for automatic slippage, label for manual.
  const label = isAuto ? 'label2' : 'label';
  // The warning icon depends on what readSlippage returns for the value shown, so a slippage found
  // automatically is judged in the same way as one chosen by hand.
  return (
    <Row label={t(` web3.history.details.slippage_tolerance.${label}`)}>
      {value === undefined ? (
        <LoadingBubble size={40} />
      ) : (
        <TouchableOpacity
          flexDirection="row"
          alignItems="center"
          gap="xxs"
          hitSlop={12}
          onPress={() => void edit()}
          testID="btn-slippage-setting"
        >
          {isAuto && (
            <Text variant="label12" px="xxs" borderRadius="xxs" bg="subduedProduct" color="productPrimary">
              {t('web3.swap.tag.auto_slippage')}
            </Text>
          )}
          <Value text={slippageText(value)} />
          <ChevronDown width={12} height={12} color={colors.inkSecondary} aria-hidden />
          {readSlippage(value) && <AlertFilled width={16} height={16} color={colors.inkWarning} aria-hidden />}
        </TouchableOpacity>
      )}
    </Row>
  );
}

/** The fee comes on top; where it is paid in the same coin, both are one amount. */
function TotalToPay({ page: { asked, fee } }: PageProps) {
  const { t } = useCommonProps();
  const { inToken, amount, blockchain } = asked;
  // Counts as zero until the fee is known, so with a native coin the total first shows the bare
  // amount and rises when the fee arrives.
  const network = fee?.totalGasFee ?? bn(0);
  // Paying 1.5 of the native coin with a fee of 0.002 makes 1.502. For any other token the total
  // stays 1.5, because amounts in two different coins cannot be added.
  const total = bn(amount).plus(inToken.is_native_token ? network : 0);
  const coin = blockchain.native_token?.symbol ?? '';
  // The separate fee line appears only for tokens that are not native and once the fee is known.
  // With a native coin the fee is already in the total, and a second mention would read as a
  // further charge.
  return (
    <Box flexDirection="row" justifyContent="space-between" gap="m" testID="item-total-pay">
      <Text variant="label14">{t('web3.swap.you_will_pay.label')}</Text>
      <Box flexShrink={1} alignItems="flex-end">
        <Value text={coinText(inToken.symbol, total)} />
        {!inToken.is_native_token && fee && (
          <Text variant="label12" color="inkTertiary" textAlign="right">
            {t(' web3.swap.additional_blockchain_fee.label')}
            <Text variant="label12" fontFamily="Inter-SemiBold" color="inkSecondary">
              {` ${coinText(coin, network)}`}
            </Text>
          </Text>
        )}
      </Box>
    </Box>
  );
}
