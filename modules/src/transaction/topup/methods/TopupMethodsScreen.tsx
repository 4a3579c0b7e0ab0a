/*
 * Lists the banks and e-wallets through which rupiah can be paid in, and opens the matching screen
 * on a press. Guests get a fixed list of banks, customers the channels that the server names for
 * them. The maintenance settings are asked row by row under keys such as "deposit." with the
 * bank's id, and decide whether a row is shown, disabled or open.
 */
import { RowShapes } from 'modules/shared/rows/RowShapes';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { useAuth } from 'packages/auth';
import { Section } from 'packages/components/states/Section';
import { navigationService } from 'packages/navigation';
import { Box, Text } from 'packages/tessel-ui';
import type { ReactNode } from 'react';
import type { DepositBank, DepositChannel } from '../channels/api';
import { ChannelErrorCard } from '../channels/ChannelErrorCard';
import {
  getNameByEWalletType,
  isBCAClosed,
  K_EWALLET_TYPE_BCA,
  K_EWALLET_TYPE_JENIUS_PAY,
  K_TYPE_BANK_UNIQUE_AMOUNT_DEPOSIT,
  sortEWallet,
} from '../channels/channels';
import { K_LOGO_INTERBANK_URL, topupBankData } from '../channels/guestChannels';
import { interbankOf, useQueryTopupBanks, useQueryTopupEWallets } from '../channels/queries';
import { useQueryEWalletSettings } from '../settings/queries';
import { ChannelRow } from './ChannelRow';
import { MethodsPage } from './MethodsPage';
import { useDepositMaintenance } from './useDepositMaintenance';

/** Every way to pay rupiah in. */
export default function TopupMethodsScreen() {
  const { route, t } = useCommonProps<'TopupMethodsScreen'>();
  return (
    <MethodsPage>
      <Heading>{t('deposit.bank_transfer')}</Heading>
      <Banks flow={route.params?.flow} />
      <Heading>{t('deposit.payment_services')}</Heading>
      <EWallets />
    </MethodsPage>
  );
}

const Heading = ({ children }: { children: string }) => (
  <Text
    variant="label12"
    fontFamily="Inter-SemiBold"
    color="inkTertiary"
    accessibilityRole="header"
    px="m"
    pt="xl"
    pb="xs"
  >
    {children}
  </Text>
);

const Shapes = () => (
  <Box px="m">
    <RowShapes length={3} />
  </Box>
);

/**
 * `flow` is merely passed through to the card that is shown when there are no channels.
 */
function Banks({ flow }: { flow?: string }) {
  const { isLoggedIn } = useAuth();
  const channels = useQueryTopupBanks();
  // Comes after the query because hooks must run on each render, for guests too. Their rows have
  // no channel and therefore show neither a maximum nor a waiting payment.
  if (!isLoggedIn) {
    return (
      <>
        <InterbankRow />
        {topupBankData.map(({ bank }) => (
          <BankRow key={bank.bank_id} bank={bank} />
        ))}
      </>
    );
  }
  // An empty list is treated like a failed request: a customer without channels sees the same
  // card.
  const error: ReactNode = <ChannelErrorCard flow={flow} />;
  // A bank can appear with more than one type of channel, so its id alone wouldn't do as a key.
  return (
    <Section of={channels} loading={<Shapes />} empty={error} failed={() => error}>
      {(own) => (
        <>
          <InterbankRow channel={interbankOf(own)} />
          {own.map((channel) => (
            <BankRow key={`${channel.bank_id} ${channel.type}`} bank={channel.bank} channel={channel} />
          ))}
        </>
      )}
    </Section>
  );
}

/** Guests see it without a channel; a customer whose channel is missing or off doesn't. */
function InterbankRow({ channel }: { channel?: DepositChannel | null }) {
  const { t } = useCommonProps();
  const { isOff } = useDepositMaintenance();
  // Null and undefined differ here: null hides the row, while undefined, as for guests, shows it
  // without asking about maintenance.
  if (channel === null || (channel && isOff(`deposit.${channel.bank_id}`))) return null;
  return (
    <ChannelRow
      name={t('deposit.card_button.transfer_bank')}
      logoUrl={K_LOGO_INTERBANK_URL}
      maximum={channel?.maximum_amount}
      onPress={() => void navigationService.push('TopupInterBankScreen')}
      testID="btn-interbank-transfer"
    />
  );
}

function BankRow({ bank, channel }: { bank: DepositBank; channel?: DepositChannel }) {
  const { isOff } = useDepositMaintenance();
  const { bank_id, name, logo } = bank;
  // Compares the id, not the name: another entry may carry the same letters in its name, and
  // `open` treats that one differently.
  const isBCA = bank_id.toLowerCase() === K_EWALLET_TYPE_BCA;
  const isWaiting = channel?.is_waiting_for_payment ?? false;
  // An entry that has BCA in its name but not as its id goes to the interbank screen. BCA itself
  // goes to its own screen if the channel is of the unique amount type and no payment is waiting.
  // The rest, including BCA with a waiting payment and the guests' BCA row, goes to the details.
  const open = () => {
    if (!isBCA && name.toLowerCase().includes(K_EWALLET_TYPE_BCA)) {
      void navigationService.push('TopupInterBankScreen', { isBCA: true });
    } else if (isBCA && !isWaiting && channel?.type === K_TYPE_BANK_UNIQUE_AMOUNT_DEPOSIT) {
      void navigationService.push('TopupViaBCAScreen', { logoUrl: logo });
    } else {
      void navigationService.push('TopupDetailScreen', { bankID: bank_id, logoUrl: logo });
    }
  };
  // The first state that applies wins, so a bank under maintenance says so even if a payment is
  // waiting. `ChannelRow` disables the first two states; a waiting row can still be pressed.
  return (
    <ChannelRow
      name={name}
      logoUrl={logo}
      state={
        isOff(`deposit.${bank_id}`) ? 'maintenance' : isBCA && isBCAClosed() ? 'closed' : isWaiting ? 'waiting' : 'open'
      }
      maximum={channel?.maximum_amount}
      onPress={open}
      testID={`btn-${bank_id || 'bank'}`}
    />
  );
}

function EWallets() {
  const { isOff } = useDepositMaintenance();
  // Undefined until the settings have loaded; the list doesn't wait for them and is sorted anew
  // when they come.
  const { data: settings } = useQueryEWalletSettings();
  const eWallets = useQueryTopupEWallets();
  return (
    <Section of={eWallets} isWide loading={<Shapes />}>
      {(configs) =>
        sortEWallet(configs, settings).map(({ channel: type, logo_url: logoUrl, maximum_amount }) => {
          const name = getNameByEWalletType(type);
          // A type that the app has no name for is left out, so the server may list e-wallets that
          // this app doesn't know.
          if (!name) return null;
          // Jenius Pay has a first screen of its own; the other types share one and are told apart
          // by `type`.
          const screen = type === K_EWALLET_TYPE_JENIUS_PAY ? 'TopupViaJeniusScreen' : 'TopupViaEWalletScreen';
          return (
            <ChannelRow
              key={type}
              name={name}
              logoUrl={logoUrl}
              state={isOff(`deposit.ewallet.${type}`) ? 'maintenance' : 'open'}
              maximum={maximum_amount}
              onPress={() => void navigationService.push(screen, { logoUrl, type })}
              testID={`btn-${name}`}
            />
          );
        })
      }
    </Section>
  );
}
