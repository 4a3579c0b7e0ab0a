import { ChainType, useW3WStore } from 'modules/web3-wallet/core/public';
import { askInTurn } from 'modules/web3-wallet/dapps/public';
import i18n from 'packages/i18n';
import type { Proposal, WalletConnect } from 'packages/platform/walletConnect';
import { BottomSheetService, SnackbarService } from 'packages/tessel-ui';
import { waitFewSeconds } from 'packages/utils/fetchWithRetries';
import { dappOf } from '../dappOf';
import { ConnectSheet } from './ConnectSheet';
import { isSolanaOn } from './isSolanaOn';

const chainTypes: Record<string, string | undefined> = { eip155: ChainType.evm, solana: ChainType.solana };

/** What the wallet can offer of what a dapp could use; a network without an address is left out. */
async function addressesFor({ families }: Proposal): Promise<Record<string, string>> {
  const { getWalletAddress } = useW3WStore.getState().W3WID;
  const isWithSolana = families.includes('solana') && (await isSolanaOn());
  const offered = families.filter((family) => chainTypes[family] && (family !== 'solana' || isWithSolana));
  return Object.fromEntries(
    offered.map((family) => [family, getWalletAddress(chainTypes[family])]).filter(([, address]) => address),
  );
}

/** Without an answer of the relay it takes a minute, for which nobody has to look at a popup. */
const PATIENCE_SECONDS = 15;

const tell = (key: string, type: 'danger' | 'success' = 'danger') =>
  SnackbarService.show({ type, description: i18n.t(key) });

/** Shows who would like to be connected. True once it is; the dapp is answered in any case. */
export async function answerProposal(kit: WalletConnect, proposal: Proposal, signal: AbortSignal): Promise<boolean> {
  const dapp = dappOf(proposal.asker);
  const reject = () => void kit.reject(proposal.id).catch(() => {});
  const addresses = await addressesFor(proposal);
  if (!Object.keys(addresses).length) {
    reject();
    const hasWallet = useW3WStore.getState().W3WID.walletID !== '';
    tell(hasWallet ? 'web3.wallet_connect.network_unsupported.title' : 'web3.wallet_connect.no_wallet.snackbar');
    return false;
  }

  // A page in the app can open one link after the other, each under another address of its own choice.
  const { walletConnectSource: source } = useW3WStore.getState().W3WID;
  let approved: Promise<'connected' | 'failed'> | undefined;
  const decision = await askInTurn({
    asker: source === 'W3WBrowserScreen' ? source : dapp.host,
    signal,
    isRefusal: (answer) => answer === 'rejected',
    async ask(over, withPin) {
      const isWanted = await BottomSheetService.ask<boolean>({
        signal: over,
        renderContent: ({ close, answer }) => (
          <ConnectSheet
            dapp={dapp}
            addresses={Object.values(addresses)}
            onAccept={() => answer(true)}
            onReject={close}
          />
        ),
      });
      if (!isWanted) return 'rejected';
      const approve = () => {
        approved = kit.approve(proposal.id, addresses).then(
          () => 'connected',
          () => 'failed',
        );
        return Promise.race([approved, waitFewSeconds(PATIENCE_SECONDS)]);
      };
      await withPin(approve);
      return approved ? 'accepted' : 'rejected';
    },
  });
  const outcome = approved ? await approved : decision;
  if (outcome === 'connected') {
    tell('web3.wallet_connect.success.title', 'success');
    return true;
  }
  reject();
  if (outcome === 'failed') tell('web3.wallet_connect.failed.snackbar');
  return false;
}
