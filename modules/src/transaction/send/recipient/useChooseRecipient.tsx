/*
 * Decides what comes after a recipient is typed, picked from the contacts or taken from the last
 * send. The helpers don't navigate themselves: they return a `Next`, a function that opens a page,
 * popup or sheet, or undefined when there is nowhere to go, and `follow` carries it out. Typed
 * input is first looked up at the exchange, as a username or as an address, while contacts and
 * last recipients skip that lookup. `toCustomer` and `toAddress` serve both kinds and hold the
 * choice against the ways that are open.
 */
import { isMemoRequired, type SupportedCurrency } from 'modules/coins/public';
import { type Next, useFollow } from 'modules/shared/screen/useFollow';
import { PopupService } from 'packages/components';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { isAnswerLost, useFetch } from 'packages/network';
import { BottomSheetService, SnackbarService } from 'packages/tessel-ui';
import { useAskUsernameByBlockchainAddress, useMutateCheckUsername } from 'packages/username';
import { createTestProps } from 'packages/utils/testProps';
import { useGoOnToAddress } from '../steps/useGoOnToAddress';
import { AddressNotSupportedBottomSheet } from './AddressNotSupportedBottomSheet';
import type { AddressBookContact, BlockchainAddress } from './contacts/api';
import type { SendWays } from './useSendWays';
import { validateAddress } from './validateAddress';

/** Finds out where the send to a chosen recipient goes on, and goes there. */
export function useChooseRecipient(wallet: SupportedCurrency, { isInternalOpen, openTokens }: SendWays) {
  const { t } = useTranslation();
  const { isBusy, follow } = useFollow();
  const goOnTo = useGoOnToAddress();
  const askOwner = useAskUsernameByBlockchainAddress();
  const checkAddress = useFetch(validateAddress);
  const { mutateAsync: checkUsername } = useMutateCheckUsername();
  const { currencyGroup, name, wallets: networks } = wallet;

  const toCustomer = (username: string): Next => {
    // A username names no network, yet the amount page is given a `walletChild`, so the first of
    // the list serves. A currency without networks gets the sheet below instead.
    const [walletChild] = networks;
    if (isInternalOpen && walletChild) {
      return () => navigationService.navigate('SendAmountScreen', { username, wallet, walletChild });
    }
    // The sheet gets a token symbol: the group `IDR` becomes `IDRT`, while `BTC` stays `BTC`.
    const currency = currencyGroup === 'IDR' ? 'IDRT' : currencyGroup;
    return () =>
      BottomSheetService.show({
        renderContent: ({ close }) => <AddressNotSupportedBottomSheet currency={currency} close={close} />,
      });
  };

  const toAddress = async (recipient: BlockchainAddress, chosen?: AddressBookContact): Promise<Next> => {
    if (!openTokens.length) return tellOnlyInside;
    // A saved recipient carries the token symbol of a single network. The currency may not list
    // that symbol, and then the customer is told so instead of being sent on without a network.
    const walletChild = networks.find(({ tokenSymbol }) => tokenSymbol === recipient.currency);
    if (!walletChild) {
      return () => SnackbarService.show({ type: 'danger', description: t('send.unknown_network.snackbar', { name }) });
    }
    return goOnTo(recipient, { wallet, walletChild }, chosen);
  };

  // Itself a `Next`: callers return it uncalled, and nothing is shown until `follow` runs it. The
  // same holds for `tellUnknown`.
  const tellOnlyInside = () =>
    SnackbarService.show({ type: 'danger', description: t('wallet.notice.dovra_only_token', { token_name: name }) });

  const tellUnknown = () =>
    PopupService.show({
      title: t('send.select_address.not_registered.popup.title'),
      description: t('send.select_address.not_registered.popup.desc'),
      confirmText: t('send.select_address.not_registered.popup.button'),
      confirmButtonTestProps: createTestProps('btn-ok-understand'),
      showCancel: false,
    });

  const toTypedUsername = async (username: string): Promise<Next> => {
    // Skips the request, since with usernames closed `toCustomer` shows the same sheet whether or
    // not the name exists.
    if (!isInternalOpen) return toCustomer(username);
    try {
      const found = (await checkUsername({ username })).data.payload?.username;
      // As the exchange writes it, which may not be how it was typed.
      return found ? toCustomer(found) : tellUnknown;
    } catch (error) {
      // Without an answer the name may well exist.
      return isAnswerLost(error) ? undefined : tellUnknown;
    }
  };

  const toTypedAddress = async (address: string): Promise<Next> => {
    if (!openTokens.length) return tellOnlyInside;
    // `flatMap` with an empty list leaves out networks that have no `blockchainName`, so the
    // question holds real names only.
    const blockchains = networks.flatMap(({ blockchainName }) => blockchainName ?? []);
    const { valid_blockchains: valid } = (await checkAddress({ address, blockchains })).data.data ?? {};
    // Takes the first network on which the address exists. If the answer brings no list, `valid`
    // is undefined, nothing matches and the address counts as unknown.
    const network = networks.find(({ blockchainName = '' }) => valid?.includes(blockchainName));
    if (!network) return tellUnknown;

    const currency = network.tokenSymbol;
    // Where customers share one address, its owner is only known by the memo. While nothing goes to usernames, an address
    // stays one, whoever owns it.
    const owner = isMemoRequired(network) || !isInternalOpen ? undefined : await askOwner({ address, currency });
    if (owner) return toCustomer(owner);
    // One address can exist on several networks, as those compatible with Ethereum share a format.
    // The match above is therefore no proof of which one is meant, and the customer chooses. This
    // stands before the memo check, so only a currency with a single network gets as far as that.
    if (networks.length > 1) {
      return () => navigationService.navigate('SendBlockchainSelectScreen', { recipientAddress: address, wallet });
    }
    // The memo has to be asked for before going on, because `toAddress` would be handed a
    // recipient without one.
    if (isMemoRequired(network)) {
      const send = { address, currency, wallet, walletChild: network };
      return () => navigationService.navigate('SendMemoScreen', send);
    }
    return toAddress({ address, currency });
  };

  return {
    isBusy,
    chooseTyped: (typed: string) =>
      follow(() => {
        // What is copied out of a message may bring a blank or a line break along.
        const input = typed.trim();
        return input.startsWith('@') ? toTypedUsername(input) : toTypedAddress(input);
      }),
    chooseContact: (contact: AddressBookContact) =>
      follow(() => {
        // A username wins over an address if a contact has both. With neither, the function
        // returns undefined and the customer stays on the page.
        const { dovra_contact, blockchain_contact } = contact;
        if (dovra_contact?.username) return toCustomer(dovra_contact.username);
        if (blockchain_contact) return toAddress(addressOf(blockchain_contact), contact);
      }),
    chooseLast: (recipient: { username?: string } & BlockchainAddress) =>
      follow(() => (recipient.username ? toCustomer(recipient.username) : toAddress(addressOf(recipient)))),
  };
}

/**
 * Picks three fields out of a larger object and turns an empty memo into undefined, so that later
 * steps meet a single form of "no memo".
 */
const addressOf = ({ address, currency, memo }: BlockchainAddress): BlockchainAddress => ({
  address,
  currency,
  memo: memo || undefined,
});
