/*
 * Lists a collection's contract address, token standard and network as rows, with a link to the
 * block explorer beneath. Everything comes from the collection passed in, and nothing is fetched
 * here. Address and standard go through NFTInfoDetail, which shows a dash for a missing value,
 * while the network row builds on DetailRow directly because it holds a logo next to its name.
 */
import { joinTokenUrl, type W3WNftCollection } from 'modules/web3-wallet/core/public';
import { W3WNetworkLogo } from 'modules/web3-wallet/parts/public';
import { useTranslation } from 'packages/i18n';
import { openBrowserView } from 'packages/platform/systemBrowser';
import { Box, Text, TouchableOpacity } from 'packages/tessel-ui';
import { DetailRow, NFTInfoDetail } from './NFTInfoDetail';

/** Where a collection stands on its chain. */
export function NFTCollectionDetail({ collection }: { collection: W3WNftCollection }) {
  const { t } = useTranslation();
  const { contract_address: address, contract_type, blockchain } = collection;
  // The link is drawn only when both this and the contract address are there, as its URL is joined
  // from the two.
  const explorer = blockchain.token_explorer_url;
  return (
    <Box px="m" py="s">
      <NFTInfoDetail
        title="web3.nft.detail.contract_address.label"
        value={address}
        buttonCopyTestID="btn-copy-contract-address"
      />
      <NFTInfoDetail title="web3.nft.detail.token_standard.label" value={contract_type} showCopyIcon={false} />
      <DetailRow title={t('web3.nft.detail.network.label')}>
        <Box flexDirection="row" alignItems="center" gap="xs" flexShrink={1}>
          <W3WNetworkLogo imageUrl={blockchain.image_url} size={20} />
          <Text variant="label14" numberOfLines={1} flexShrink={1}>
            {blockchain.name}
          </Text>
        </Box>
      </DetailRow>
      {explorer && address && (
        <TouchableOpacity
          alignSelf="flex-start"
          py="s"
          accessibilityRole="link"
          onPress={() => void openBrowserView(joinTokenUrl(explorer, address))}
        >
          <Text variant="label14" fontFamily="Inter-SemiBold" color="productPrimary">
            {t('web3.nft.detail.button_text')}
          </Text>
        </TouchableOpacity>
      )}
    </Box>
  );
}
