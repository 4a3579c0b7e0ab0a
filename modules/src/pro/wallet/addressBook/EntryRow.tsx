/*
 * Turns either kind of address book entry into one RecipientRow, told apart by whether it has a
 * username.
 */
import { NetworkMark, RecipientRow } from 'modules/contacts/public';
import { ProAssetLogo } from 'modules/pro/core/logos/public';
import { renameIDRT } from 'modules/pro/core/public';
import { ProfileAvatar } from 'modules/shared/avatar/ProfileAvatar';
import { Text } from 'packages/tessel-ui';
import { truncateAddress } from 'packages/utils';
import type { ProAddressBookEntry } from './api';

/**
 * The padding and press props go on to RecipientRow untouched, for both kinds of entry.
 */
type Props = { entry: ProAddressBookEntry; noPadding?: boolean; onPress?: () => void };

/** Somebody whom the customer has saved. */
export function EntryRow({ entry, ...row }: Props) {
  const avatar = <ProfileAvatar name={entry.label} />;
  if ('username' in entry) {
    return <RecipientRow {...row} avatar={avatar} name={entry.label} detail={entry.username} end={<NetworkMark />} />;
  }
  // Past the return above, TypeScript knows the entry as a saved address. A memo of 123 adds
  // "Memo: 123" after the shortened address; an empty or absent one adds nothing.
  const { address, asset, label, memo, network } = entry;
  return (
    <RecipientRow
      {...row}
      avatar={avatar}
      name={label}
      detail={truncateAddress(address) + (memo ? `  •  Memo: ${memo}` : '')}
      end={
        <>
          <Text variant="label12">{renameIDRT(asset)}</Text>
          <NetworkMark logo={<NetworkLogo name={network} />} name={network} />
        </>
      }
    />
  );
}

/**
 * Shared with the pages that add and edit addresses, so that a network has the same small logo on
 * all of them.
 */
export const NetworkLogo = ({ name }: { name: string }) => (
  <ProAssetLogo assetType="network" symbol={name} width={16} height={16} />
);
