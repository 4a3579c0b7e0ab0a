/*
 * Draws one row for the other side of a transfer, under the best name that can be found. The first
 * card chooses a branch by what it is given. The address branch looks for a saved contact, then
 * for a username, and hands over to the card for whichever it finds; the username card does the
 * same once the username turns out to be saved. So a saved name wins over a username, and a
 * username over a bare address. Display options and the press handler travel along until a row is
 * drawn.
 */
import {
  getTokenNameFromWalletChild,
  K_BLOCKCHAIN_MEMO_NAME,
  NetworkLogo,
  useQueryWalletChild,
  type WalletChild,
} from 'modules/coins/public';
import { type CardProps, DovraTile, NetworkMark, RecipientRow } from 'modules/contacts/public';
import type { TransactionRecord } from 'modules/records/public';
import { ProfileAvatar } from 'modules/shared/avatar/ProfileAvatar';
import { useTranslation } from 'packages/i18n';
import { Text } from 'packages/tessel-ui';
import { useQueryUsername } from 'packages/username';
import { truncateAddress, useClipboard } from 'packages/utils';
import { type AddressBookContact, type BlockchainContact, K_CONTACT_TYPE_WEB3 } from '../contacts/api';
import { useQueryContact } from '../contacts/queries';
import { useAddressOwner } from '../contacts/useAddressOwner';

type Props = CardProps & {
  /** The first of these that is given counts: a record of the history, a saved contact, a username, an address. */
  transaction?: TransactionRecord;
  contact?: AddressBookContact;
  username?: string;
  blockchainContact?: BlockchainContact;
  /** Draws nothing for a username that can't be looked up. */
  hideOnError?: boolean;
  /** The address belongs to the customer's own web3 wallet. */
  isSendToWeb3Wallet?: boolean;
};

/** Who money goes to or came from: by the name that the customer has saved, as a customer of Dovra, or as an address. */
export function RecipientCard({
  transaction,
  contact,
  username,
  blockchainContact,
  hideOnError,
  isSendToWeb3Wallet,
  ...card
}: Props) {
  // A reward comes from Dovra itself, so the row has a fixed name and gets no press handler. A
  // record of another type falls through to the props below.
  if (transaction?.transaction_type === 'receive_campaign_reward') {
    return <RecipientRow avatar={<DovraTile />} name="Dovra" noPadding={card.noPadding} />;
  }
  if (contact) return <AddressBookContactCard contact={contact} isShowTokenName={false} {...card} />;
  if (username) return <RecipientUsernameCard username={username} hideOnError={hideOnError} {...card} />;
  if (!blockchainContact) return null;
  return <RecipientBlockchainCard {...{ blockchainContact, isSendToWeb3Wallet }} {...card} />;
}

/**
 * Shared by the contact row and the address row, so that one network gets the same logo and name
 * in both.
 */
const markOf = (network: WalletChild) => ({
  logo: <NetworkLogo network={network} size={16} />,
  name: network.tokenType,
});

/**
 * The token name shows by default; the other cards here turn it off when they hand a contact over.
 */
type ContactProps = CardProps & { contact: AddressBookContact; isShowTokenName?: boolean };

/** Somebody whom the customer has saved. */
export function AddressBookContactCard({
  contact: { contact_name, type, dovra_contact, blockchain_contact },
  isShowTokenName = true,
  isShowNetwork = false,
  onPress,
  ...card
}: ContactProps) {
  const { t } = useTranslation();
  const network = useQueryWalletChild({ tokenSymbol: blockchain_contact?.currency });
  // Without a handler this stays undefined, so the row gets none either. Otherwise the handler
  // receives both fields, and the one that the contact lacks is undefined.
  const press = onPress && (() => onPress({ address: blockchain_contact?.address, username: dovra_contact?.username }));
  if (type === K_CONTACT_TYPE_WEB3) {
    return <RecipientRow {...card} avatar={<DovraTile />} name={t('send.destination.web3.label')} onPress={press} />;
  }
  const { address = '', memo } = blockchain_contact ?? {};
  // A username takes the place of the address in `detail`, memo included, because `+` binds
  // tighter than `||`. It also decides the mark: a customer gets the plain one. The `network!`
  // below holds because the condition before it lets a contact without a username through only
  // when the network is known.
  const isCustomer = Boolean(dovra_contact?.username);
  return (
    <RecipientRow
      {...card}
      avatar={<ProfileAvatar name={contact_name} isDisabled={card.isSendBlockchainDisabled} />}
      name={contact_name}
      detail={dovra_contact?.username || truncateAddress(address) + (memo ? `  •  Memo: ${memo}` : '')}
      end={
        <>
          {isShowTokenName && network && <Text variant="label12">{getTokenNameFromWalletChild(network)}</Text>}
          {isShowNetwork &&
            (isCustomer || network) &&
            (isCustomer ? <NetworkMark /> : <NetworkMark {...markOf(network!)} />)}
        </>
      }
      onPress={press}
    />
  );
}

type UsernameProps = CardProps & Pick<Props, 'hideOnError'> & { username: string };

/** Another customer of Dovra. Without a use of its own, a press copies the username. */
export function RecipientUsernameCard({ username, hideOnError, isShowNetwork, onPress, ...card }: UsernameProps) {
  const { t } = useTranslation();
  const { save } = useClipboard();
  // Both questions are asked at once. Until a saved contact arrives, the row is drawn from the
  // username alone.
  const { data: contact } = useQueryContact({ username });
  const { data, isLoading, isError } = useQueryUsername({ username });
  if (contact) {
    return <AddressBookContactCard {...card} {...{ contact, isShowNetwork, onPress }} isShowTokenName={false} />;
  }
  // This has to come after the contact: somebody saved is still drawn when the lookup of the
  // username has failed.
  if (isError && hideOnError) return null;
  const name = data?.data.payload?.fullname || (isLoading && t('loading.general'));
  return (
    <RecipientRow
      {...card}
      avatar={<ProfileAvatar name={data?.data.payload?.fullname} isDisabled={card.isSendBlockchainDisabled} />}
      name={name || username}
      detail={name ? username : undefined}
      end={isShowNetwork && <NetworkMark />}
      onPress={() => (onPress ? onPress({ username }) : void save(username))}
    />
  );
}

type AddressProps = CardProps & Pick<Props, 'isSendToWeb3Wallet'> & { blockchainContact: BlockchainContact };

/** An address, under whatever name it is known by. */
function RecipientBlockchainCard({ blockchainContact, isSendToWeb3Wallet, ...card }: AddressProps) {
  const { t } = useTranslation();
  const { address, currency, memo } = blockchainContact;
  // All the hooks run before the first return below, since React needs the same hooks in the same
  // order on each render.
  const network = useQueryWalletChild({ tokenSymbol: currency });
  const { data: contact } = useQueryContact({ address, currency, memo });
  // Undefined too for an address that customers share when its memo is missing, so the row then
  // falls back to the address.
  const username = useAddressOwner(blockchainContact)?.username;
  if (contact) return <AddressBookContactCard {...card} contact={contact} isShowTokenName={false} />;
  if (username) return <RecipientUsernameCard {...card} username={username} />;

  // Taken out only now: the cards above want both as they are, while the row gets them turned into
  // `end` and a handler that passes on the address.
  const { isShowNetwork, onPress, ...row } = card;
  const short = truncateAddress(address);
  return (
    <RecipientRow
      {...row}
      avatar={isSendToWeb3Wallet ? <DovraTile /> : <ProfileAvatar isDisabled={card.isSendBlockchainDisabled} />}
      name={isSendToWeb3Wallet ? t('send.destination.web3.label') : short}
      detail={isSendToWeb3Wallet ? short : undefined}
      memo={memo && `${K_BLOCKCHAIN_MEMO_NAME[network?.blockchain ?? ''] ?? 'Memo'}: ${memo}`}
      end={isShowNetwork && network && <NetworkMark {...markOf(network)} />}
      onPress={onPress && (() => onPress({ address }))}
    />
  );
}
