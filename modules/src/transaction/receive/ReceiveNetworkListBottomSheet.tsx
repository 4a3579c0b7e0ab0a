/*
 * Opens a bottom sheet that offers the ways to receive one currency: by username, or on one of its
 * networks. The sheet joins the wallets with the token settings, picks the wallet of the currency
 * group and lets the settings decide which ways appear and which are off. A press closes the sheet
 * and then opens the page of that way, which gets what it needs through its route params.
 */
import {
  type SupportedCurrency,
  type TokenSettings,
  useQueryWallets,
  useQueryWalletTokenSettings,
} from 'modules/coins/public';
import { renameIDRT } from 'modules/pro/core/public';
import { WaysToReceive } from 'modules/pro/shared/public';
import { RowShapes } from 'modules/shared/rows/RowShapes';
import { Section } from 'packages/components/states/Section';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { combineQueries } from 'packages/network';
import { BottomSheetService, Box, Text } from 'packages/tessel-ui';
import { NetworkRow } from './NetworkRow';

/** Asks how a currency is to be received, and opens the page for it. */
export const showReceiveNetworkList = (currencyGroup: string) =>
  void BottomSheetService.show({
    renderContent: ({ close }) => <ReceiveNetworkListBottomSheet currencyGroup={currencyGroup} close={close} />,
  });

/** Whoever looks at one way and chooses another goes back to where they came from, not through all of them. */
const openWay = () => {
  const pages = ['ReceiveAddressScreen', 'ReceiveByUsernameScreen'] as const;
  // This hands back the function to navigate with, not a result. Callers run openWay() inside the
  // press handler, so the choice depends on the page in view at that moment and not on the one at
  // render.
  return pages.some(navigationService.isInView) ? navigationService.replace : navigationService.navigate;
};

type Props = { currencyGroup: string; close: () => void };

/** By username, or on one of the currency's networks. */
function ReceiveNetworkListBottomSheet({ currencyGroup, close }: Props) {
  const { t } = useTranslation();
  const ways = combineQueries([useQueryWallets(), useQueryWalletTokenSettings()], (wallets, list) => {
    const wallet = wallets.find((known) => known.currencyGroup === currencyGroup);
    // The settings are keyed by token, so that each network can look up its own. A group without a
    // wallet gives null, which the render function below checks before it spreads the value.
    return wallet ? { wallet, settings: new Map(list.map((entry) => [entry.token, entry])) } : null;
  });
  const token = renameIDRT(currencyGroup);
  return (
    <Box pb="m">
      <Text variant="h3" textAlign="center" accessibilityRole="header" px="m" mb="s">
        {t('pro.receive.tray.header', { token })}
      </Text>
      <Section
        of={ways}
        isWide
        loading={<RowShapes length={3} />}
        empty={
          <Text textAlign="center" color="inkSecondary" px="m" py="l">
            {t('receive.gone', { token })}
          </Text>
        }
      >
        {(known) => known && <Ways {...known} token={token} close={close} />}
      </Section>
    </Box>
  );
}

type WaysProps = {
  wallet: SupportedCurrency;
  token: string;
  settings: Map<string, TokenSettings>;
  close: () => void;
};

function Ways({ wallet, token, settings, close }: WaysProps) {
  const { currencyGroup, wallets } = wallet;
  // Visible and enabled are two separate settings. A network that isn't visible, has no settings
  // or has no blockchain name is left out here, while one that is visible but not enabled stays in
  // the list with isOff set.
  const networks = wallets.filter(
    ({ blockchainName, tokenSymbol }) => blockchainName && settings.get(tokenSymbol)?.isReceiveBlockchainVisible,
  );
  const byUsername = () => {
    close();
    void openWay()('ReceiveByUsernameScreen', { currencyGroup });
  };
  // The username way is looked up under the renamed token, the networks under their own
  // tokenSymbol. Without settings, or with internal sends disabled, no handler is passed.
  return (
    <WaysToReceive onUsername={settings.get(token)?.isSendInternalEnabled ? byUsername : undefined}>
      {networks.map((walletChild) => (
        <NetworkRow
          key={walletChild.tokenSymbol}
          network={walletChild}
          isOff={!settings.get(walletChild.tokenSymbol)?.isReceiveBlockchainEnabled}
          onPress={() => {
            close();
            void openWay()('ReceiveAddressScreen', { wallet, walletChild });
          }}
        />
      ))}
    </WaysToReceive>
  );
}
