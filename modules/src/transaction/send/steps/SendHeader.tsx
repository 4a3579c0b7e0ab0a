/*
 * Sets the title of the navigation header for the steps of a send, from the wallet and, once
 * known, the network.
 */
import { useNavigation } from '@react-navigation/native';
import { getTokenNameFromWalletChild, type SupportedCurrency, type WalletChild } from 'modules/coins/public';
import { useTranslation } from 'packages/i18n';
import { HeaderTitleWithSubtitle, useNavigationHeader } from 'packages/tessel-ui';

/** Names what is sent, and on which network once that is chosen. */
export function useSendHeader(wallet: SupportedCurrency, walletChild?: WalletChild): void {
  const { t } = useTranslation();
  // Before a network is chosen, the first wallet of the currency lends its symbol; an empty list
  // leaves the token undefined.
  const token = walletChild ? getTokenNameFromWalletChild(walletChild) : wallet.wallets[0]?.tokenSymbol;
  const title = t('send.header', { name: wallet.name, token });
  const subtitle = walletChild?.tokenType;
  useNavigationHeader({
    navigation: useNavigation(),
    title,
    headerTitle: subtitle ? () => <HeaderTitleWithSubtitle title={title} subtitle={subtitle} /> : undefined,
  });
}
