/*
 * Draws the other side of a crypto transfer: a heading, a card for the contact, then the campaign
 * and the greeting if the record has them. The screen that uses it chooses the party, and without
 * one nothing is drawn. From the greeting the customer can go on to a share screen, for which the
 * names of sender and receiver are worked out here.
 */
import { getTokenNameFromWalletChild } from 'modules/coins/public';
import type { TransactionParty } from 'modules/records/public';
import { ThematicSendCard } from 'modules/transaction/send/greeting/public';
import { RecipientCard, useAddressOwner } from 'modules/transaction/send/recipient/public';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { Box, Text } from 'packages/tessel-ui';
import { useQueryDovraUsernameMe } from 'packages/username';
import { useClipboard } from 'packages/utils';
import type { BodyProps } from '../BodyProps';
import { Rule } from '../rows';

/**
 * Title and party belong together: the receive screen passes from_address, the send screen
 * to_address.
 */
type Props = BodyProps & { title: string; party: TransactionParty | undefined };

/** Who crypto went to or came from, with the greeting that travelled along. A press copies where they are found. */
export function Counterparty({ title, party, ...body }: Props) {
  // The hooks stand above the return for a missing party, so their order stays the same on every
  // render.
  const { t, i18n } = useTranslation();
  const { save } = useClipboard();
  const { transaction } = body;
  if (!party) return null;
  // A press copies the address if there is one and the username otherwise. The contact is built
  // only for a party with an address.
  const { address, username, currency = '', memo } = party;
  const campaign = party.benefitInfo?.campaignName?.[i18n.language];
  return (
    <>
      <Heading>{title}</Heading>
      <RecipientCard
        noPadding
        transaction={transaction}
        username={username}
        blockchainContact={address ? { address, currency, memo } : undefined}
        onPress={() => void save(address || username || '')}
      />
      {campaign && (
        <>
          <Rule />
          <Heading>{t('history.label.event')}</Heading>
          <Text mb="xs">{campaign}</Text>
        </>
      )}
      {(transaction.message || party.themeImage) && <GreetingCardTransactionDetail {...body} party={party} />}
      <Rule />
    </>
  );
}

const Heading = ({ children }: { children: string }) => (
  <Text fontFamily="Inter-SemiBold" mt="xs" accessibilityRole="header">
    {children}
  </Text>
);

/**
 * Needs a message or a theme image to be shown at all. The share text asks for more, an image and
 * a wallet, and a press without a wallet does nothing.
 */
function GreetingCardTransactionDetail({
  transaction: { message = '', transaction_type },
  party: { themeImage = '', themeImageTitle = '', username, address, currency, memo },
  wallet,
  walletChild,
}: BodyProps & { party: TransactionParty }) {
  const { t } = useTranslation();
  const { data: me } = useQueryDovraUsernameMe();
  // A username in the record makes the search by address needless, so the hook gets an empty
  // object then. It cannot be skipped, being a hook.
  const owner = useAddressOwner(username ? {} : { address, currency, memo });
  const own = me?.data.payload?.username ?? '';
  // The record's own username goes before the one found by address. If neither is known, the name
  // stays empty.
  const other = username || owner?.username || '';
  // The record describes only the other party, so the type tells who sent. With 'me' as own and
  // 'friend' as other, 'send' gives sender 'me' and receiver 'friend'; any other type turns them
  // round.
  const [sender, receiver] = transaction_type === 'send' ? [own, other] : [other, own];
  // Shared by the card and the share screen, so both show the same greeting.
  const card = { message, themeImage, themeImageTitle };
  return (
    <Box my="xs">
      <ThematicSendCard
        greetingCard={card}
        ctaText={themeImage && wallet && t('send.thematic.share.open')}
        handlePressOnText={() =>
          wallet &&
          void navigationService.navigate('GreetingCardShareScreen', {
            ...card,
            currency: getTokenNameFromWalletChild(walletChild) ?? '',
            receiver,
            sender,
            wallet,
          })
        }
      />
    </Box>
  );
}
