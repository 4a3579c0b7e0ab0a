import { DefaultTokenLogo } from 'modules/coins/public';
import { useIsGifDisabled } from 'modules/web3-wallet/core/public';
import { Box, Image } from 'packages/tessel-ui';
import type { BoxProps } from 'packages/tessel-ui/Box';
import { memo, type ReactNode, useState } from 'react';

type PictureProps = { address?: string; size: number; fallback?: ReactNode };

/**
 * A picture from anywhere: drawn as one, whatever its address turns out to be. One that can't be loaded gets another try
 * with its next address.
 */
function Picture({ address, size, fallback = <DefaultTokenLogo width={size} height={size} /> }: PictureProps) {
  const [failed, setFailed] = useState<string>();
  if (!address || address === failed) return fallback;
  return <Image source={address} width={size} height={size} onError={() => setFailed(address)} />;
}

/** Moving pictures can be switched off. */
const MovingPicture = (props: PictureProps) => <Picture {...props} address={useIsGifDisabled() ? '' : props.address} />;

type NetworkProps = BoxProps & { imageUrl?: string; size?: number };

/** The logo of a network. */
export const W3WNetworkLogo = ({ imageUrl, size = 20, ...props }: NetworkProps) => (
  <Box width={size} height={size} borderRadius="full" overflow="hidden" bg="canvasSecondary" aria-hidden {...props}>
    <Picture address={imageUrl} size={size} fallback={null} />
  </Box>
);

type Props = BoxProps & {
  tokenImageUrl?: string;
  /** What it was swapped for, say: the right half shows this one. */
  secondTokenImageUrl?: string;
  /** The network's logo, on the lower right corner. */
  networkImageUrl?: string;
  size?: number;
  networkSize?: number;
  /** Leaves only the network to be seen. */
  isTokenHidden?: boolean;
};

/** The logo of a token, which may be anybody's picture, or none. A new price in its row leaves it alone. */
export const W3WTokenLogo = memo(function W3WTokenLogo({
  tokenImageUrl,
  secondTokenImageUrl,
  networkImageUrl,
  size = 32,
  networkSize = 20,
  isTokenHidden = false,
  ...props
}: Props) {
  const TokenPicture = tokenImageUrl?.endsWith('.gif') ? MovingPicture : Picture;
  return (
    <Box width={size} height={size} aria-hidden {...props}>
      <Box borderRadius="full" overflow="hidden" opacity={isTokenHidden ? 0 : 1}>
        <TokenPicture address={tokenImageUrl} size={size} />
        {secondTokenImageUrl !== undefined && (
          <Box
            position="absolute"
            top={0}
            right={0}
            width={size / 2}
            height={size}
            overflow="hidden"
            bg="canvasPrimary"
            borderLeftWidth={1}
            borderColor="canvasPrimary"
          >
            <Box style={{ marginLeft: -size / 2 }}>
              <Picture address={secondTokenImageUrl} size={size} />
            </Box>
          </Box>
        )}
      </Box>
      {networkImageUrl ? (
        <Box position="absolute" right={-5} bottom={-5} borderRadius="full" borderWidth={2} borderColor="canvasPrimary">
          <W3WNetworkLogo imageUrl={networkImageUrl} size={networkSize - 4} />
        </Box>
      ) : null}
    </Box>
  );
});
