import {
  type SupportedCurrency,
  type TokenSettings,
  useQueryWallets,
  useQueryWalletTokenSettings,
} from 'modules/coins/public';
import { RowShapes } from 'modules/shared/rows/RowShapes';
import { Section } from 'packages/components/states/Section';
import { useTranslation } from 'packages/i18n';
import { DovraIcon } from 'packages/icons';
import { navigationService } from 'packages/navigation';
import { combineQueries } from 'packages/network';
import { BottomSheetService, Box, Cell, Text } from 'packages/tessel-ui';
import { NetworkRow } from './NetworkRow';

/** Asks how a currency is to be received, and opens the page for it. */
export const showReceiveNetworkList = (currencyGroup: string) =>
  void BottomSheetService.show({
    renderContent: ({ close }) => <ReceiveNetworkListBottomSheet currencyGroup={currencyGroup} close={close} />,
  });

/** Whoever looks at one way and chooses another goes back to where they came from, not through all of them. */
const openWay = () => {
  const pages = ['ReceiveAddressScreen', 'ReceiveByUsernameScreen'] as const;
  return pages.some(navigationService.isInView) ? navigationService.replace : navigationService.navigate;
};

type Props = { currencyGroup: string; close: () => void };

/** By username, or on one of the currency's networks. */
function ReceiveNetworkListBottomSheet({ currencyGroup, close }: Props) {
  const { t } = useTranslation();
  const ways = combineQueries([useQueryWallets(), useQueryWalletTokenSettings()], (wallets, list) => {
    const wallet = wallets.find((known) => known.currencyGroup === currencyGroup);
    return wallet ? { wallet, settings: new Map(list.map((entry) => [entry.token, entry])) } : null;
  });
  // On a network the rupiah is a token with a name of its own.
  const token = currencyGroup === 'IDR' ? 'IDRT' : currencyGroup;
  return (
    <Box pb="m">
      <Text variant="h3" textAlign="center" accessibilityRole="header" px="m" mb="s">
        {t('pro.receive.tray.header', { token })}
      </Text>
      <Section
        of={ways}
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
  const { t } = useTranslation();
  const { currencyGroup, wallets } = wallet;
  const networks = wallets.filter(
    ({ blockchainName, tokenSymbol }) => blockchainName && settings.get(tokenSymbol)?.isReceiveBlockchainVisible,
  );
  return (
    <>
      {settings.get(token)?.isSendInternalEnabled && (
        <>
          <Heading>{t('pro.receive.tray.section.username')}</Heading>
          <Cell
            variant="cell-24"
            icon={<DovraIcon />}
            title={t('pro.receive.tray.section.my_username.label')}
            decoration={{ variant: 'icon-button' }}
            onPress={() => {
              close();
              void openWay()('ReceiveByUsernameScreen', { currencyGroup });
            }}
            testIDProps={{ cell: 'btn-receive-username' }}
          />
        </>
      )}
      <Heading>{t('pro.receive.tray.section.onchain')}</Heading>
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
    </>
  );
}

const Heading = ({ children }: { children: string }) => (
  <Box bg="canvasSecondary" px="m" py="xs">
    <Text variant="label12" color="inkTertiary" accessibilityRole="header">
      {children}
    </Text>
  </Box>
);
