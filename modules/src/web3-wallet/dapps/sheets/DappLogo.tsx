/*
 * Shows a dapp's picture at the size asked for and falls back to a drawn globe of the same size,
 * so the layout around it doesn't move when loading fails.
 */
import { Box, Image, useTheme } from 'packages/tessel-ui';
import { useState } from 'react';
import Svg, { Circle, Path } from 'react-native-svg';

function UnknownDappIcon({ size }: { size: number }) {
  const { colors } = useTheme();
  return (
    <Box width={size} height={size} borderRadius="xs" bg="canvasSecondary" alignItems="center" justifyContent="center">
      <Svg width={size * 0.6} height={size * 0.6} viewBox="0 0 24 24" fill="none" aria-hidden>
        <Circle cx={12} cy={12} r={8.75} stroke={colors.inkTertiary} strokeWidth={1.75} />
        <Path
          d="M3.25 12h17.5M12 3.25c5 5 5 12.5 0 17.5-5-5-5-12.5 0-17.5z"
          stroke={colors.inkTertiary}
          strokeWidth={1.75}
          strokeLinejoin="round"
        />
      </Svg>
    </Box>
  );
}

/** The picture that a dapp has chosen for itself, or a globe where there is none. */
export function DappLogo({ imageUrl, size }: { imageUrl?: string; size: number }) {
  // Holds the address that failed, not just a yes or no: when `imageUrl` changes, the comparison
  // no longer matches and the new picture gets its own try.
  const [failed, setFailed] = useState<string>();
  if (!imageUrl || imageUrl === failed) return <UnknownDappIcon size={size} />;
  return <Image source={imageUrl} width={size} height={size} borderRadius="xs" onError={() => setFailed(imageUrl)} />;
}
