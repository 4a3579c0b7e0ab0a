import { useTranslation } from 'packages/i18n';
import { Text } from 'packages/tessel-ui';

/** In place of NFTs that a search, or a network, has none of. */
export function NothingFound({ search, network }: { search: string; network: string }) {
  const { t } = useTranslation();
  const what = search ? 'search.' : '';
  const where = network ? 'network.' : '';
  return (
    <Text variant="label14" fontFamily="Inter-SemiBold" textAlign="center" px="xl" py="xxl">
      {t(`web3.send.nft.${what}${where}empty.title`, { keyword: search, blockchain_name: network })}
    </Text>
  );
}
