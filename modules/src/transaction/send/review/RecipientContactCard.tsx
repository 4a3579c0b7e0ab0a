/*
 * Finds the name and the second line under which the review shows the recipient. A saved contact,
 * the owner of the address and the customer behind the username are looked up side by side, and
 * until one of them is found the bare address or username is shown.
 */
import { useTranslation } from 'packages/i18n';
import { Box, Text } from 'packages/tessel-ui';
import { useQueryUsername } from 'packages/username';
import { useQueryContact } from '../recipient/contacts/queries';
import { useAddressOwner } from '../recipient/contacts/useAddressOwner';

type Props = {
  address?: string;
  /** The token's symbol on its network. */
  currency?: string;
  memo?: string;
  username?: string;
  isSendToWeb3Wallet?: boolean;
};

/** Who gets the money, with the whole address: this is the last look at it. */
export function RecipientContactCard({ address = '', currency = '', memo, username = '', isSendToWeb3Wallet }: Props) {
  const { t } = useTranslation();
  const { data: contact } = useQueryContact(address ? { address, currency, memo } : { username });
  const owner = useAddressOwner({ address, currency, memo });
  const customer = useQueryUsername({ username }).data?.data.payload;
  const known = owner ?? customer;

  // The first match wins: own web3 wallet, contact, registered full name, bare recipient. A
  // contact "Wayan" with an address gives that name above the address; one without falls back to
  // the username. The last choice has a single element, so `detail` is undefined and its line is
  // left out.
  const [name, detail] = isSendToWeb3Wallet
    ? [t('send.destination.web3.label'), address]
    : contact
      ? [contact.contact_name, contact.blockchain_contact?.address || contact.dovra_contact?.username]
      : known?.fullname
        ? [known.fullname, known.username]
        : [address || username];
  return (
    <Box flexDirection="row" gap="m" my="xs">
      <Text variant="label14">{t('send.review.label.destination')}</Text>
      <Box flex={1}>
        <Text variant="label14" fontFamily="Inter-SemiBold" textAlign="right" testID="lbl-destination">
          {name}
        </Text>
        {detail ? (
          <Text variant="label12" color="inkTertiary" textAlign="right">
            {detail}
          </Text>
        ) : null}
      </Box>
    </Box>
  );
}
