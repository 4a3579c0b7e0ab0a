/*
 * Lists the networks on which the customer's own web3 wallet can receive a currency and starts a
 * send on the one pressed. Each row joins three sources: an address of the wallet, the currency's
 * network with the same id, and the token settings, which decide whether the row appears and
 * whether it is off.
 */
import { type SupportedCurrency, useQueryWalletTokenSettings, type WalletChild } from 'modules/coins/public';
import { NetworkRow } from 'modules/transaction/receive/public';
import { useAuth } from 'packages/auth/useAuth';
import { Section } from 'packages/components/states/Section';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { Box, Text } from 'packages/tessel-ui';
import type { Web3NetworkAddress } from './queries';

type Props = { wallet: SupportedCurrency; web3NetworkAddressData: Web3NetworkAddress[]; close: () => void };

/** The networks on which the customer's web3 wallet takes the currency. */
export function Web3NetworkListBottomSheet({ wallet, web3NetworkAddressData, close }: Props) {
  const { t } = useTranslation();
  const { user } = useAuth();
  const settings = useQueryWalletTokenSettings();

  // Without KYC data both details are undefined, and the amount page is opened all the same.
  const open = (address: string, walletChild: WalletChild) => {
    // The law asks who stands behind the address: the customer.
    const { full_name: fullName, address: residentialAddress } = user?.kyc_data ?? {};
    const recipient = { address, fullName, residentialAddress, isSendToWeb3Wallet: true };
    void navigationService.navigate('SendAmountScreen', { ...recipient, wallet, walletChild });
    // Navigation isn't awaited, so the sheet closes with the same press.
    close();
  };

  return (
    <Box pb="m">
      <Text variant="h3" textAlign="center" accessibilityRole="header" px="m" mb="s">
        {/* The key holds an invisible space before each of its middle words, and behind the first. */}
        {t('wallet.\u200bweb3\u200b.\u200bnetwork.bottom_sheet.title')}
      </Text>
      <Section of={settings} isWide>
        {(list) =>
          web3NetworkAddressData.map(({ address, crypto_asset_id }) => {
            // Compared as strings because `crypto_asset_id` is text: under `===` the number 12 and
            // the text "12" would never match.
            const network = wallet.wallets.find(({ currency_id }) => String(currency_id) === String(crypto_asset_id));
            const own = list.find(({ token }) => token === network?.tokenSymbol);
            // An address without a matching network or setting gets no row. A network that is
            // visible but not enabled keeps its row, switched off.
            if (!network || !own?.isSendBlockchainVisible) return null;
            return (
              <NetworkRow
                key={network.tokenSymbol}
                network={network}
                isOff={!own.isSendBlockchainEnabled}
                onPress={() => open(address, network)}
              />
            );
          })
        }
      </Section>
    </Box>
  );
}
