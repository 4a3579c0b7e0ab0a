/*
 * Shows a saved entry with ways to edit and delete it. The entry arrives whole in the route
 * params; the store only adds the asset's name and colour.
 */
import { RUPIAH_COLOR } from 'modules/coins/public';
import { ContactPage, useDeletion } from 'modules/contacts/public';
import { useMarketRules } from 'modules/pro/core/live/public';
import { ProAssetLogo } from 'modules/pro/core/logos/public';
import { isIndonesianRupiah, renameIDRT, useProStore } from 'modules/pro/core/public';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { useMutateDeleteAddress } from './queries';

/** One entry of the address book. */
export default function ProAddressBookDetailScreen() {
  const { navigationService, route } = useCommonProps<'ProAddressBookDetailScreen'>();
  const { contact } = route.params;
  // A username entry has no asset. The empty symbol lets the store hook below run for both kinds,
  // as hooks must not depend on a condition.
  const symbol = 'asset' in contact ? contact.asset : '';
  // May be undefined. The asset is then named by its symbol alone, where otherwise the symbol
  // follows the name in brackets.
  const token = useProStore(({ assetProperties }) => assetProperties.tokens?.[symbol]);
  const deleteEntry = useDeletion(useMutateDeleteAddress().mutateAsync);
  useMarketRules();
  // What both kinds of entry have in common.
  const page = {
    name: contact.label,
    onDelete: deleteEntry,
    onEdit: () => void navigationService.push('ProAddressBookEditScreen', { contact }),
  };
  // Returns only after all hooks have run.
  if ('username' in contact) return <ContactPage {...page} username={contact.username} />;
  return (
    <ContactPage
      {...page}
      address={contact.address}
      memo={contact.memo}
      asset={{
        logo: <ProAssetLogo symbol={symbol} width={24} height={24} />,
        name: token?.name ? `${token.name} (${renameIDRT(symbol)})` : renameIDRT(symbol),
        network: contact.network,
        color: isIndonesianRupiah(symbol) ? RUPIAH_COLOR : token?.color,
      }}
      owner={contact}
    />
  );
}
