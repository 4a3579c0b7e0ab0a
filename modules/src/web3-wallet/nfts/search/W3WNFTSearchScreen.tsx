import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { useGoBackOrHome } from 'modules/shared/screen/useGoBackOrHome';
import { useSearchDebounceDuration, type W3WNft } from 'modules/web3-wallet/core/public';
import { ScreenContainer, SearchHeader } from 'packages/components';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { Text } from 'packages/tessel-ui';
import { useSettled } from 'packages/utils/useSettled';
import { useCallback, useState } from 'react';
import { W3WNFTList } from '../grid/W3WNFTList';
import { NetworkTags } from './NetworkTags';

/** Finds an NFT of the wallet by its name, its collection or its network. */
export default function W3WNFTSearchScreen() {
  const { t } = useTranslation();
  const isSend = useCommonProps<'W3WNFTSearchScreen'>().route.params?.isSend ?? false;
  const [search, setSearch] = useState('');
  const [network, setNetwork] = useState('');
  const keyword = useSettled(search, useSearchDebounceDuration('W3WNFTSearchScreen'));
  const open = useCallback(
    (nft: W3WNft) =>
      void (isSend
        ? navigationService.navigate('W3WSelectRecipientScreen', { nft })
        : navigationService.navigate('W3WNFTDetailScreen', {
            collectionId: nft.collection.id,
            tokenId: nft.token_id,
          })),
    [isSend],
  );
  return (
    <ScreenContainer safeAreaBottom={false}>
      <SearchHeader
        value={search}
        onChangeText={setSearch}
        placeholder={t('wallet.web3.nft.search_placeholder')}
        onPressCancel={useGoBackOrHome()}
      />
      <NetworkTags isNFT network={network} setNetwork={setNetwork} />
      <W3WNFTList
        keyword={keyword}
        blockchain={network}
        onItemPress={open}
        ListEmptyComponent={<NotFoundView search={search} network={network} />}
      />
    </ScreenContainer>
  );
}

function NotFoundView({ search, network }: { search: string; network: string }) {
  const { t } = useTranslation();
  const what = search ? 'search.' : '';
  const where = network ? 'network.' : '';
  return (
    <Text variant="label14" fontFamily="Inter-SemiBold" textAlign="center" px="xl" py="xxl">
      {t(`web3.send.nft.${what}${where}empty.title`, { keyword: search, blockchain_name: network })}
    </Text>
  );
}
