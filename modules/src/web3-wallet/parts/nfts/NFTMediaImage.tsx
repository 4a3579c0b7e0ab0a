/*
 * Picks one picture out of the media of an NFT and shows it, or a frame with an icon where there
 * is none to show. NFTMediaImage chooses by the order of the wanted resolution and passes address
 * and type on to NFTImage. NFTImage remembers an address that failed to load and falls back to the
 * frame for it.
 */
import { NFTImageType, NFTMediaStatus, type W3WNft } from 'modules/web3-wallet/core/public';
import { useTranslation } from 'packages/i18n';
import { Box, Image, Text, useTheme } from 'packages/tessel-ui';
import { type ComponentProps, useState } from 'react';
import Svg, { Circle, Path, Rect } from 'react-native-svg';

const { imageBase64, imageHigh, imageMedium, imageLow } = NFTImageType;
/**
 * The first usable type wins. The smallest picture is last in both orders, so even "low-to-high"
 * begins with the medium one.
 */
const orders = {
  'high-to-low': [imageBase64, imageHigh, imageMedium, imageLow],
  'low-to-high': [imageMedium, imageHigh, imageBase64, imageLow],
};

function bestOf(medias: W3WNft['medias'], resolution: keyof typeof orders) {
  // Sorted by the order above, not by the order in medias; a type that isn't there leaves
  // undefined in its place.
  const known = orders[resolution].map((type) => medias.find(({ media_type }) => media_type === type));
  // An entry without a value or a type is passed over: if the high picture has no val,
  // "high-to-low" goes on to the medium one.
  return known.find((media) => media?.val && media.mime_type);
}

type ImageProps = {
  uri?: string;
  mimetype?: string;
  /** Points, or "100%". */
  width: number | `${number}%`;
  height: number | `${number}%`;
  borderRadius?: number;
  backgroundColor?: ComponentProps<typeof Box>['bg'];
  mediaStatus?: string;
  /** Says why there is no picture. */
  showEmptyText?: boolean;
};

/** A stranger's picture, or a frame in its place. */
export function NFTImage({
  uri,
  mimetype,
  width,
  height,
  borderRadius = 8,
  backgroundColor = 'canvasSecondary',
  mediaStatus,
  showEmptyText = false,
}: ImageProps) {
  const { t } = useTranslation();
  // Holds the address that failed and not just a yes or no, so another address in the same
  // component gets its own try.
  const [failed, setFailed] = useState<string>();
  const place = { width, height, borderRadius, bg: backgroundColor, overflow: 'hidden' } as const;
  if (uri && mimetype && uri !== failed) {
    return (
      <Box {...place}>
        <Image source={uri} width="100%" height="100%" contentFit="cover" onError={() => setFailed(uri)} />
      </Box>
    );
  }
  // Without the check for undefined, a missing address would equal a failure that never happened,
  // and the text would speak of a lost preview while it is still loading.
  const isLost = mediaStatus === NFTMediaStatus.error || (failed !== undefined && uri === failed);
  return (
    <Box {...place} alignItems="center" justifyContent="center" gap="xs">
      <NFTIcon />
      {showEmptyText && (
        <Text variant="label12" color="inkSecondary" textAlign="center" px="m">
          {t(isLost ? 'web3.nft.no_preview.label' : 'web3.nft.loading_preview.label')}
        </Text>
      )}
    </Box>
  );
}

type Props = Omit<ImageProps, 'uri' | 'mimetype'> & {
  medias: W3WNft['medias'];
  resolution?: keyof typeof orders;
};

/** The best picture that there is of an NFT; in lists a smaller one will do. */
export function NFTMediaImage({ medias, resolution = 'high-to-low', ...props }: Props) {
  const media = bestOf(medias, resolution);
  return <NFTImage {...props} uri={media?.val} mimetype={media?.mime_type} />;
}

function NFTIcon() {
  const { colors } = useTheme();
  const pen = { stroke: colors.inkTertiary, strokeWidth: 2, strokeLinecap: 'round', strokeLinejoin: 'round' } as const;
  return (
    <Svg width={32} height={32} viewBox="0 0 32 32" fill="none" aria-hidden>
      <Rect x={4} y={6} width={24} height={20} rx={3} {...pen} />
      <Circle cx={11} cy={13} r={2} {...pen} />
      <Path d="m5 23 7-6 4 3 5-5 7 7" {...pen} />
    </Svg>
  );
}
