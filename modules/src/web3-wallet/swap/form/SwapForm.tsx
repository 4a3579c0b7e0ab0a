/*
 * Draws the swap form for a signed-in wallet: network and slippage on top, the two tokens, the
 * button to go on, and the quote. One form state is made in OpenForm and handed to each part, so a
 * choice made in one is seen by the others. Going on passes the backup guard first, and then
 * pushes the confirmation screen with the tokens, amounts and slippage. The link that opened the
 * form also decides whether a funnel source goes along.
 */
import { K_SWAP_DEEPLINK_NATIVE_TOKEN_CONTRACT_ADDRESS as COIN, useAuthW3W } from 'modules/web3-wallet/core/public';
import { useBackupGuard } from 'modules/web3-wallet/keys/public';
import { chooseNetwork, FilterPill, Newcomer, W3WNetworkLogo } from 'modules/web3-wallet/parts/public';
import { Section } from 'packages/components/states/Section';
import { useTranslation } from 'packages/i18n';
import { Adjust } from 'packages/icons/Adjust';
import { AlertFilled } from 'packages/icons/AlertFilled';
import { navigationService } from 'packages/navigation';
import { Box, Button, Text, useTheme } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { isMarketScreenerFunnelSource } from '../engine/progress';
import {
  K_TRACKING_DOVRA_WEB3_SWAP_CONTINUE,
  K_TRACKING_DOVRA_WEB3_SWAP_SELECT_BLOCKCHAIN,
  K_TRACKING_DOVRA_WEB3_SWAP_SHOW_BLOCKCHAINS_LIST,
} from '../events';
import type { SwapStart } from '../routes';
import { editSlippage, slippageText } from '../slippage/editSlippage';
import { readSlippage } from '../slippage/useSlippage';
import type { W3WSwapToken } from '../tokens/swapTokens';
import { QuoteInformation } from './QuoteInformation';
import { TokenSides } from './TokenSides';
import { useIsLastSwapUnderWay } from './useLastSwap';
import { type SwapFormState, useQuerySwapBlockchains, useSwapForm } from './useSwapForm';

/** Swaps one token for another on the same network. Whoever has no wallet reads there what is missing. */
export const SwapForm = (props: { link?: SwapStart }) =>
  useAuthW3W().isW3WAuthenticated ? <OpenForm {...props} /> : <Newcomer />;

/** Which, how much, and at what price. */
function OpenForm({ link }: { link?: SwapStart }) {
  const { t } = useTranslation();
  // Made outside the Section, so the form's state doesn't depend on whether the Section is drawing
  // its content.
  const form = useSwapForm(link);
  const proceed = useContinue(form, link);
  // This only adds a line of text under the button; whether the button can be pressed is up to
  // canContinue.
  const isLastUnderWay = useIsLastSwapUnderWay(form.inToken?.id);
  return (
    <Section of={form.chains}>
      {() => (
        <Box gap="m">
          <Box flexDirection="row" alignItems="center" justifyContent="space-between" gap="s">
            <NetworkButton form={form} />
            <SlippageButton form={form} />
          </Box>
          <TokenSides form={form} />
          <Button disabled={!form.canContinue} onPress={proceed} testID="btn-swap-continue">
            {t('web3.swap.continue.cta')}
          </Button>
          {isLastUnderWay && (
            <Text variant="label12" color="inkTertiary" textAlign="center">
              {t('web3.swap_bottom_sheet.status.processing.info', { token: form.inToken?.symbol })}
            </Text>
          )}
          <QuoteInformation quote={form.quote} chain={form.chain} />
        </Box>
      )}
    </Section>
  );
}

/** Whoever came from the market of tokens, and has taken another token or network since, no longer counts as coming from there. */
function useFunnelSource({ chain, inToken, outToken }: SwapFormState, link: SwapStart = {}): string | undefined {
  // Starts as true for any source that isn't the market's, so such a source is not passed on. It
  // is only ever set to true, so taking the linked token again doesn't bring the source back.
  const [hasLeft, setHasLeft] = useState(!isMarketScreenerFunnelSource(link.funnelSource));
  const { outTokenContractAddress: out, inTokenContractAddress: spent } = link;
  // The token that counts is the one to get, unless that is missing or the chain's own coin; then
  // it is the one to spend. Getting COIN for '0xabc' gives '0xabc', while getting '0xdef' gives
  // '0xdef' whatever is spent.
  const target = out && out !== COIN ? out : spent;
  // COIN is a mark used in links, so the coin is told by its flag and not by comparing addresses.
  const isIt = ({ is_native_token, contract_address }: W3WSwapToken) =>
    target === COIN ? is_native_token : contract_address === target;
  // A form that is still filling in counts as unchanged, or the source would be lost before the
  // linked tokens arrive. Either side may hold the token, so turning the swap round keeps the
  // source.
  const isStillThere =
    !chain || !inToken || !outToken || (chain.id === link.blockchainId && [inToken, outToken].some(isIt));
  // State set while rendering makes React render again at once; the check of hasLeft keeps that
  // from going on forever.
  if (!hasLeft && !isStillThere) setHasLeft(true);
  return hasLeft || !target ? undefined : link.funnelSource;
}

function useContinue(form: SwapFormState, link?: SwapStart) {
  const { logEvent } = useTracking();
  const { handleBackupGuard } = useBackupGuard('W3WSwapScreen');
  const funnelSource = useFunnelSource(form, link);
  const { chain, inToken, outToken, amount, received = '0', slippage } = form;
  // Holds the values of the render in which the button was pressed. Should the guard take a while,
  // a price renewed meanwhile doesn't change what is pushed.
  return () => {
    Keyboard.dismiss();
    void handleBackupGuard({
      func() {
        // With a part missing, neither the screen nor the event follows. The check also narrows
        // the types for the push below.
        if (!chain || !inToken || !outToken) return;
        // The amount travels as text in plain decimals: toFixed without an argument writes
        // 0.00000001, where toString would write 1e-8.
        void navigationService.push('W3WSwapConfirmationScreen', {
          blockchain: chain,
          inTokenToken: inToken,
          inTokenAmount: amount.toFixed(),
          outTokenToken: outToken,
          outTokenAmount: received,
          slippage: slippage.slippage,
          isManualSlippage: slippage.isManualSlippage,
          funnelSource,
        });
        logEvent(K_TRACKING_DOVRA_WEB3_SWAP_CONTINUE);
      },
    });
  };
}

const Words = ({ children }: { children: string }) => (
  <Text variant="label12" fontFamily="Inter-SemiBold" numberOfLines={1} flexShrink={1}>
    {children}
  </Text>
);

function NetworkButton({ form }: { form: SwapFormState }) {
  const { t } = useTranslation();
  const { logEvent } = useTracking();
  const { chain } = form;
  if (!chain) return null;
  const choose = async () => {
    Keyboard.dismiss();
    logEvent(K_TRACKING_DOVRA_WEB3_SWAP_SHOW_BLOCKCHAINS_LIST);
    const next = await chooseNetwork({
      title: t('web3.network.bottom_sheet.title'),
      useNetworks: useQuerySwapBlockchains,
      chosen: chain,
    });
    // A closed sheet, the same network or an entry without a chain_type leaves the form alone. The
    // last check also narrows the entry to the type that chooseChain takes.
    if (!next || next.id === chain.id || !('chain_type' in next)) return;
    form.chooseChain(next);
    logEvent(K_TRACKING_DOVRA_WEB3_SWAP_SELECT_BLOCKCHAIN, { id: next.id, name: next.name });
  };
  return (
    <FilterPill onPress={choose} testID="btn-select-network">
      <W3WNetworkLogo imageUrl={chain.image_url} size={16} />
      <Words>{t('web3.swap.network_dropdown', { network: chain.name })}</Words>
    </FilterPill>
  );
}

function SlippageButton({ form: { chain, slippage } }: { form: SwapFormState }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { isManualSlippage: isManual } = slippage;
  // Closing the editor without an answer keeps the present slippage. The automatic value goes
  // along beside the present one.
  const edit = async () => {
    Keyboard.dismiss();
    const next = await editSlippage({ chainType: chain?.chain_type ?? '', present: slippage, auto: slippage.auto });
    if (next) slippage.choose(next);
  };
  // The warning sign needs both a slippage set by hand and a remark from readSlippage on it. An
  // automatic one is shown as a word, without its figure.
  return (
    <FilterPill
      end={
        isManual && readSlippage(slippage.slippage) ? (
          <AlertFilled width={16} height={16} color={colors.inkWarning} aria-hidden />
        ) : null
      }
      onPress={edit}
      testID="btn-slippage-setting"
    >
      <Adjust width={16} height={16} color={colors.inkSecondary} aria-hidden />
      <Words>{isManual ? slippageText(slippage.slippage) : t('web3.swap.tag.auto_slippage')}</Words>
    </FilterPill>
  );
}
