import type { BottomTabNavigationProp } from '@react-navigation/bottom-tabs';
import { type ParamListBase, useNavigation } from '@react-navigation/native';
import { K_W3W_EVENT_NAMES, K_W3W_RPC_METHODS_SOLANA, useW3WStore, w3wEventBus } from 'modules/web3-wallet/core/public';
import { askForSignature } from 'modules/web3-wallet/dapps/public';
import { navigationService } from 'packages/navigation';
import { maybe, oneOf, readerOf, text } from 'packages/network/form';
import type { TabWebViewHandle } from 'packages/platform/embeddedPage/types';
import { type RefObject, useEffect, useRef } from 'react';
import { getUrlHost } from '../addresses';
import { faviconOf, getTitle } from '../sites/siteInfo';

const { SOLANA_SIGN_MESSAGE, SOLANA_SIGN_TRANSACTION } = K_W3W_RPC_METHODS_SOLANA;

const readRequest = readerOf({
  chain: oneOf('solana'),
  method: oneOf(SOLANA_SIGN_MESSAGE, SOLANA_SIGN_TRANSACTION),
  /** Says which request an answer is for. */
  id: text,
  data: { messageBase64: maybe(text), transactionBase64: maybe(text) },
});

function parse(message: string): unknown {
  try {
    return JSON.parse(message);
  } catch {
    return undefined;
  }
}

const originOf = (address: string) => /^https?:\/\/[^/?#]+/i.exec(address)?.[0].toLowerCase();

type Tab = {
  id: string;
  isInView: boolean;
  /** What its page calls itself, as far as the web view knows. */
  title: RefObject<string | undefined>;
  page: RefObject<TabWebViewHandle | null>;
};

/** Asks the customer for what the page of a tab wants signed on Solana. Only the page itself may ask, and none of its frames. */
export function useSolanaBridge({ id, isInView, title, page }: Tab) {
  const navigation = useNavigation<BottomTabNavigationProp<ParamListBase>>();
  const over = useRef(new AbortController());
  /** Nobody waits for an answer any more. */
  const leave = () => {
    over.current.abort();
    over.current = new AbortController();
  };
  // Whoever has turned to another tab must not sign for this one.
  useEffect(() => {
    if (!isInView) return;
    // The list of tabs is the way out of a page that asks again and again.
    const exits = w3wEventBus.subscribe(({ name }) => {
      if (name === K_W3W_EVENT_NAMES.SHOW_TAB_SELECTION) over.current.abort();
    });
    return () => {
      exits.unsubscribe();
      over.current.abort();
    };
  }, [isInView]);

  /** A PIN page above it makes no difference: the next request may follow at once. */
  const isBrowserInView = () => {
    const { routes, index } = navigation.getState();
    const isChosen = routes[index]?.name === 'W3WBrowserTabScreen';
    return isChosen && (['W3WBrowserTabScreen', 'AuthenticatePinScreen'] as const).some(navigationService.isInView);
  };

  const hear = async ({ origin: sender, data }: { origin: string; data: string }) => {
    const request = readRequest(parse(data));
    const address = useW3WStore.getState().W3WBrowser.getTab(id)?.uri ?? '';
    const origin = originOf(address);
    if (!request || !origin || originOf(sender) !== origin) return;
    const answer = (signatureBase64?: string) =>
      page.current?.answer(origin, {
        chain: request.chain,
        method: request.method,
        id: request.id,
        data: signatureBase64 && { signatureBase64 },
      });
    const { messageBase64: message, transactionBase64: transaction } = request.data;
    const wanted =
      request.method === SOLANA_SIGN_MESSAGE
        ? message && ({ kind: 'messageSolana', message } as const)
        : transaction && ({ kind: 'transactionSolana', transaction } as const);
    if (!isInView || !isBrowserInView() || !wanted) return answer();
    if (over.current.signal.aborted) over.current = new AbortController();
    const { signal } = over.current;

    const host = getUrlHost(address) ?? '';
    const name = title.current || (await getTitle(address));
    const dapp = { name, icon: faviconOf(host), url: host, host, trust: 'known' } as const;
    // Refusals are counted by tab: by host, a malicious page could move to a new host after each one.
    const outcome = await askForSignature({ dapp, asker: `tab ${id}`, signal, ...wanted });
    answer(outcome.is === 'signed' ? outcome.signature : undefined);
  };
  return { hear, leave, isBrowserInView };
}
