/*
 * Tells what goes with a quote: the exchange rate, and under it either a warning that the wallet
 * has no coin for the network fee or the price impact. A failed quote puts its error in place of
 * all this, and without a quote nothing is drawn. The quote and the chain come from the form's
 * state, while the coin's balance is asked for here, on Solana alone. The rate and the price
 * impact read the same swap, so they can't speak of different quotes.
 */
import { ChainType } from 'modules/web3-wallet/core/public';
import { SheetMessage } from 'packages/components/SheetMessage';
import { useTranslation } from 'packages/i18n';
import { AlertFilled } from 'packages/icons/AlertFilled';
import { HelpOutline } from 'packages/icons/HelpOutline';
import { SwapHorizontal } from 'packages/icons/SwapHorizontal';
import { BottomSheetService, Box, Button, Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import { bn } from 'packages/utils/bn';
import { readPriceImpact } from '../engine/priceImpact';
import { QuoteError } from '../engine/QuoteError';
import { useExchangeRate } from '../engine/useExchangeRate';
import { coinOf, useSwapToken } from '../engine/useSwapToken';
import type { SwapFormState } from './useSwapForm';

/** What is to be known of the present price. */
export function QuoteInformation({ quote, chain }: Pick<SwapFormState, 'quote' | 'chain'>) {
  const { t } = useTranslation();
  const swap = quote.shown?.quotes.swap;
  const isSolana = chain?.chain_type === ChainType.solana;
  // useSwapToken asks nothing without a wanted token, so other chains cost no request. The hook
  // itself still has to run on each render, before the early returns below.
  const coin = useSwapToken(chain, 'in', chain && isSolana ? coinOf(chain) : undefined);
  // Checked before the swap, so an error also hides a price that is still at hand from an earlier
  // answer.
  if (quote.isError) return <QuoteError refusal={quote.refusal} />;
  if (!swap) return null;
  // An unknown balance is not a zero one: while the coin loads, or when it isn't found, the
  // balance is undefined and the price impact is shown instead of the warning.
  const hasNoCoin = isSolana && coin.data?.balance !== undefined && bn(coin.data.balance).isZero();
  return (
    <Box gap="xs">
      <Rate of={swap} />
      {hasNoCoin ? (
        <Text variant="label14" color="inkDanger" textAlign="center" role="alert">
          {t('web3.swap.solana_insufficient_fee_network.label')}
        </Text>
      ) : (
        <PriceImpact of={swap} />
      )}
    </Box>
  );
}

/**
 * Taken from the form's state so that it follows the quote's shape. NonNullable is needed because
 * there is no shown quote at first.
 */
type Swap = NonNullable<SwapFormState['quote']['shown']>['quotes']['swap'];

function Rate({ of: swap }: { of: Swap }) {
  const { colors } = useTheme();
  const { one, other, turn } = useExchangeRate(swap);
  // The row is a button that turns the rate round, so with one half missing nothing is drawn.
  if (!other) return null;
  return (
    <TouchableOpacity
      flexDirection="row"
      alignItems="center"
      justifyContent="center"
      alignSelf="center"
      gap="xs"
      minHeight={32}
      hitSlop={6}
      onPress={turn}
    >
      <Text variant="label14" color="inkSecondary" testID="lbl-rate">
        {one}
      </Text>
      <SwapHorizontal width={16} height={16} color={colors.inkTertiary} aria-hidden />
      <Text variant="label14" color="inkSecondary" testID="lbl-rate">
        {other}
      </Text>
    </TouchableOpacity>
  );
}

/**
 * Keyed by the warnings that readPriceImpact gives. The const assertion keeps the values as exact
 * colour names, which the lookup in the theme's colours needs.
 */
const colorsOf = { danger: 'inkDanger', warning: 'inkWarning' } as const;

function PriceImpact({ of: swap }: { of: Swap }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { priceImpact, warning } = readPriceImpact(swap);
  // An impact without a warning is left out altogether, so the row needs no neutral colour.
  if (!warning) return null;
  const color = colorsOf[warning];
  const explain = () =>
    void BottomSheetService.show({
      renderContent: ({ close }) => (
        <SheetMessage
          title={t('web3.swap.price_impact.bottomsheet.title')}
          text={t('web3.swap.price_impact.bottomsheet.desc')}
        >
          <Button onPress={close} testID="btn-ok-understand">
            {t('web3.swap.bottom_sheet.confirmation.cta1')}
          </Button>
        </SheetMessage>
      ),
    });
  return (
    <Box flexDirection="row" alignItems="center" justifyContent="space-between" gap="s" minHeight={32}>
      <TouchableOpacity flexDirection="row" alignItems="center" gap="xxs" hitSlop={8} onPress={explain}>
        <Text variant="label14">{t('web3.swap.price_impact.label')}</Text>
        <HelpOutline width={16} height={16} color={colors.inkTertiary} aria-hidden />
      </TouchableOpacity>
      <Box flexDirection="row" alignItems="center" gap="xxs">
        <AlertFilled width={16} height={16} color={colors[color]} aria-hidden />
        <Text variant="label14" fontFamily="Inter-SemiBold" color={color} testID="lbl-price-impact">
          {`${bn(priceImpact).toFormat()}%`}
        </Text>
      </Box>
    </Box>
  );
}
