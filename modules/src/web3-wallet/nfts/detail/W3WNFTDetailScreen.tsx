/*
 * Shows one NFT of the wallet on a scrolling page: media, name, send action, properties,
 * description and contract facts. The route's params go straight to the detail query, and Section
 * chooses between the placeholder and the content. An answer without an NFT gives NotOwned;
 * otherwise Whole lays out the page. The isShown that travels through Names to the collection's
 * screen is taken from the query's answer and not from the route.
 */
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { getNFTName, NFTCollectionState, useQueryNFTDetail, type W3WNft } from 'modules/web3-wallet/core/public';
import { NFTMediaImage, W3WMenuEntry } from 'modules/web3-wallet/parts/public';
import { RefreshControl, ScreenContainer } from 'packages/components';
import { Placeholder, PlaceholderLine } from 'packages/components/loaders/Placeholder';
import { StyledScrollView } from 'packages/components/screen/themedLists';
import { Section } from 'packages/components/states/Section';
import { useTranslation } from 'packages/i18n';
import { ChevronRight } from 'packages/icons/ChevronRight';
import { Send } from 'packages/icons/Send';
import { navigationService } from 'packages/navigation';
import { useGroupQuery } from 'packages/network';
import { Box, Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import { bn } from 'packages/utils/bn';
import type { ReactNode } from 'react';
import { NFTInfoDetail } from '../collection/NFTInfoDetail';
import { VerifiedBadgeIcon } from '../collection/VerifiedBadge';
import { ExpandableText } from '../ExpandableText';
import { NotOwned } from '../NotOwned';
import { useSendNFT } from './useSendNFT';

/** One NFT of the wallet: its picture, what it is, and the way to send it. */
export default function W3WNFTDetailScreen() {
  const { params } = useCommonProps<'W3WNFTDetailScreen'>().route;
  // The pull indicator follows the group's isRefresh, not the detail query's own fetching.
  const { isRefresh, refetchAll } = useGroupQuery();
  // The params are the query's input as they stand. The home's list opens this screen without
  // isShown, so the parts below can't count on the route for it and use the one in the answer.
  const detail = useQueryNFTDetail(params);
  return (
    <ScreenContainer safeAreaTop={false}>
      <StyledScrollView
        contentContainerStyle={{ padding: 16, paddingBottom: 32 }}
        refreshControl={<RefreshControl refreshing={isRefresh} onRefresh={refetchAll} />}
      >
        <Section of={detail} loading={<Loading />}>
          {({ nft, isShown }) => (nft ? <Whole nft={nft} isShown={isShown} /> : <NotOwned />)}
        </Section>
      </StyledScrollView>
    </ScreenContainer>
  );
}

/**
 * Mirrors the top of Whole, a square picture with two lines beneath, so that little moves on a
 * narrow screen when the content arrives.
 */
const Loading = () => (
  <Box gap="l">
    <Box width="100%" bg="canvasSecondary" borderRadius="m" style={{ aspectRatio: 1 }} />
    <Placeholder>
      <PlaceholderLine height={28} width={60} />
      <PlaceholderLine width={40} />
    </Placeholder>
  </Box>
);

/**
 * Expects an NFT that is there, as the null case is settled before. useSendNFT is a hook called
 * inside the markup of the menu, so that entry has to stay unconditional: behind a condition or an
 * early return it would change the order of hooks between renders. Attributes may repeat, so their
 * keys include the index: two equal traits at 0 and 1 still get different keys.
 */
function Whole({ nft, isShown }: { nft: W3WNft; isShown: boolean }) {
  const { t } = useTranslation();
  // The title above the description names the collection, or the NFT itself when the collection
  // has no name. Contract address and token id can be copied, while standard and network are shown
  // without a copy button.
  const { medias, media_status, attributes, description, token_id, collection } = nft;
  return (
    <Box gap="l">
      <Box width="100%" alignSelf="center" maxWidth={480} style={{ aspectRatio: 1 }}>
        <NFTMediaImage
          medias={medias}
          mediaStatus={media_status}
          width="100%"
          height="100%"
          borderRadius={16}
          showEmptyText
        />
      </Box>
      <Names nft={nft} isShown={isShown} />
      <W3WMenuEntry menu={[{ Icon: Send, title: 'wallet.web3.send', testId: 'btn-send', onPress: useSendNFT(nft) }]} />
      {attributes && (
        <Part title={t('web3.nft.details.properties.title')}>
          <Box flexDirection="row" flexWrap="wrap" gap="xs">
            {attributes.map(({ trait_type, value, display_type }, index) => (
              <Box
                key={[trait_type, value, display_type, index].join()}
                bg="canvasSecondary"
                borderRadius="s"
                p="s"
                flexGrow={1}
                style={{ flexBasis: '45%' }}
              >
                <Text variant="label12" color="inkTertiary" numberOfLines={1}>
                  {trait_type}
                </Text>
                <Text variant="label14" numberOfLines={2}>
                  {value}
                </Text>
              </Box>
            ))}
          </Box>
        </Part>
      )}
      {description ? (
        <Part
          title={t('web3.nft.details.about.title', {
            NFT_COLLECTION: collection.name || getNFTName(nft.name, token_id),
          })}
        >
          <ExpandableText numberOfLines={4}>{description}</ExpandableText>
        </Part>
      ) : null}
      <Part title={t('web3.nft.details.details.title')}>
        <NFTInfoDetail
          title="web3.nft.detail.contract_address.label"
          value={collection.contract_address}
          buttonCopyTestID="btn-copy-contract-address"
        />
        <NFTInfoDetail title="web3.nft.detail.token_id.label" value={token_id} buttonCopyTestID="btn-copy-token-id" />
        <NFTInfoDetail
          title="web3.nft.detail.token_standard.label"
          value={collection.contract_type}
          showCopyIcon={false}
        />
        <NFTInfoDetail title="web3.nft.detail.network.label" value={collection.blockchain.name} showCopyIcon={false} />
      </Part>
    </Box>
  );
}

/**
 * The amount goes through bn for the comparison and is printed as it came: 3 gives (3x), while 1
 * gives no count. The collection's name is the way to its screen; without a name the row isn't
 * drawn, and no label for unnamed collections takes its place.
 */
function Names({ nft: { name, token_id, amount, collection }, isShown }: { nft: W3WNft; isShown: boolean }) {
  // The collection's row uses the bare badge icon, since VerifiedPill is a button of its own and
  // would take presses meant for the row.
  const { colors } = useTheme();
  return (
    <Box gap="xs">
      <Box flexDirection="row" alignItems="baseline" gap="xs">
        <Text variant="h2" numberOfLines={2} flexShrink={1} accessibilityRole="header">
          {getNFTName(name, token_id)}
        </Text>
        {bn(amount).gt(1) && <Text variant="label14">{`(${amount}x)`}</Text>}
      </Box>
      {collection.name && (
        <TouchableOpacity
          flexDirection="row"
          alignItems="center"
          alignSelf="flex-start"
          gap="xxs"
          minHeight={32}
          maxWidth="100%"
          onPress={() => void navigationService.navigate('W3WNFTCollectionScreen', { id: collection.id, isShown })}
          testID="btn-collection"
        >
          <Text variant="label14" color="inkSecondary" numberOfLines={1} flexShrink={1}>
            {collection.name}
          </Text>
          {collection.state === NFTCollectionState.verified && <VerifiedBadgeIcon width={16} height={16} aria-hidden />}
          <ChevronRight width={16} height={16} color={colors.inkTertiary} aria-hidden />
        </TouchableOpacity>
      )}
    </Box>
  );
}

/**
 * The title has the role of a header, so a screen reader can move from part to part.
 */
const Part = ({ title, children }: { title: string; children: ReactNode }) => (
  <Box>
    <Text variant="label16" fontFamily="Inter-SemiBold" mb="xs" numberOfLines={2} accessibilityRole="header">
      {title}
    </Text>
    {children}
  </Box>
);
