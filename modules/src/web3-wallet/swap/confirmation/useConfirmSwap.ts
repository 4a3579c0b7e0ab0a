import { K_TRACKING_DOVRA_WEB3_SWAP_TRANSACTION_CONFIRM } from 'modules/web3-wallet/core/public';
import { coverWhile } from 'packages/components/popup/coverWhile';
import { useQueryExperiment } from 'packages/experiments';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { explain } from 'packages/network';
import { SnackbarService } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import { renewAgreement } from '../engine/agreement';
import type { SwapParams } from '../engine/moves';
import { trackSwap } from '../engine/progress';
import { useSwap } from '../engine/useSwap';
import { K_TRACKING_DOVRA_WEB3_SWAP_CONFIRM_SLIPPAGE } from '../events';

/** A price counts for so long: somebody may look for their PIN. */
const FRESH_MS = 30_000;

type Agreed = { params: SwapParams; at: number };

/** At the price of this moment if the last one is old. */
const freshen = async ({ params, at }: Agreed): Promise<SwapParams | undefined> =>
  Math.abs(Date.now() - at) < FRESH_MS ? params : renewAgreement(params);

/**
 * Asks for the PIN, unless an experiment has switched that off, and swaps exactly what the customer has said yes to,
 * whatever has changed on the page since. Whatever fails leads back to the page, which shows the price of the day.
 */
export function useConfirmSwap({ funnelSource, renewPrice }: { funnelSource?: string; renewPrice: () => unknown }) {
  const { t } = useTranslation();
  const { logEvent } = useTracking();
  const { data: experiment } = useQueryExperiment('web3-disable-swap-auth');
  const { swap, isBusy } = useSwap();

  const carryOut = async (agreed: Agreed): Promise<void> => {
    const params = await freshen(agreed);
    if (!params) {
      const token = agreed.params.inTokenToken.symbol;
      SnackbarService.show({ description: t('web3.swap.status.price_changed.message', { token }) });
      return;
    }
    const outcome = await swap(params);
    if (outcome.is !== 'done') return;
    const { dovra_transaction_id: transactionId } = outcome.data;
    await navigationService.reset('W3WMainScreen');
    logEvent(K_TRACKING_DOVRA_WEB3_SWAP_CONFIRM_SLIPPAGE, { slippage: Number(params.slippage) });
    trackSwap(params, transactionId, { funnelSource });
  };

  const confirm = (agreed: Agreed) => {
    logEvent(K_TRACKING_DOVRA_WEB3_SWAP_TRANSACTION_CONFIRM);
    const run = () =>
      coverWhile(() => carryOut(agreed)).catch((error: unknown) =>
        SnackbarService.show({ type: 'danger', description: explain(error) ?? t('web3.swap.error_load.message') }),
      );
    if (experiment?.value === 'on') return void run();
    void navigationService.navigate('AuthenticatePinScreen', {
      async onAuthenticate() {
        await run();
        // Still in view, so nothing was swapped. The customer may have gone elsewhere, or locked the app.
        if (!navigationService.isInView('AuthenticatePinScreen')) return;
        await navigationService.back();
        void renewPrice();
      },
    });
  };
  return { confirm, isBusy };
}
