/*
 * Offers the recent recipients of one currency as a shortcut above the address book. The send
 * history gives the other party of each transaction; lastRecipients sorts out what doesn't fit the
 * wallet, drops repeats and cuts the list, and a press hands the recipient to onSelect. Without a
 * recipient the whole section is left out, title included.
 */
import type { SupportedCurrency } from 'modules/coins/public';
import { RecipientsTitle } from 'modules/contacts/public';
import { type TransactionParty, useQueryTransactionHistory } from 'modules/records/public';
import { useTranslation } from 'packages/i18n';
import { Separator } from 'packages/tessel-ui';
import { RecipientCard } from './cards/RecipientCard';
import type { BlockchainAddress } from './contacts/api';

/**
 * Applied after repeats are dropped, so five sends to one address take one place, not all of them.
 */
const MOST = 5;

type LastRecipient = BlockchainAddress & Pick<TransactionParty, 'username'>;

type Props = { wallet: SupportedCurrency; openTokens: string[]; onSelect: (recipient: LastRecipient) => void };

/** Whom the customer has sent this currency to lately. */
export function AddressBookLastTransactions({ wallet, openTokens, onSelect }: Props) {
  const { t } = useTranslation();
  // Until the history is there, data is an empty list and the section doesn't show.
  const { data = [] } = useQueryTransactionHistory({ token: wallet, transactionType: 'send' });
  const recipients = lastRecipients(
    data.map(({ correspondent_address }) => correspondent_address?.to_address),
    wallet,
  );
  if (!recipients.length) return null;
  return (
    <>
      <RecipientsTitle>{t('send.select_address.section_title.last_sent')}</RecipientsTitle>
      {recipients.map((recipient) => {
        const { username, currency } = recipient;
        // A username needs no open network, so only a plain address is switched off when its token
        // isn't open. Its row stays in sight but can't be pressed.
        const isOff = !username && !openTokens.includes(currency);
        return (
          <RecipientCard
            key={JSON.stringify(recipient)}
            blockchainContact={recipient}
            username={username}
            hideOnError
            isShowNetwork
            isSendBlockchainDisabled={isOff}
            suffixTestID="recent-transactions"
            onPress={isOff ? undefined : () => onSelect(recipient)}
          />
        );
      })}
      <Separator />
    </>
  );
}

/** Each of them once: the same address with another memo is somebody else. */
function lastRecipients(
  parties: (TransactionParty | undefined)[],
  { wallets = [] }: Pick<SupportedCurrency, 'wallets'>,
): LastRecipient[] {
  // A Map keeps the order in which entries went in, so recipients stay in the order of the
  // history.
  const found = new Map<string, LastRecipient>();
  for (const { address = '', currency = '', memo, username } of parties.filter((party) => party !== undefined)) {
    const isOnNetwork = wallets.some(({ tokenSymbol }) => tokenSymbol === currency);
    // Rupiah for a username never were a token on a network.
    const isMeant = username ? !currency.includes('IDRT') : address;
    const recipient = { address, currency, memo, username };
    // The whole recipient as text. Its fields are written in one fixed order, so equal recipients
    // give equal keys; an undefined memo is left out of the text and so differs from an empty one.
    const key = JSON.stringify(recipient);
    if (isOnNetwork && isMeant && !found.has(key)) found.set(key, recipient);
  }
  return [...found.values()].slice(0, MOST);
}
