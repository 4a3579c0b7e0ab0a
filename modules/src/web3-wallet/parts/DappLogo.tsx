/*
 * Draws a square picture from an address, or a globe on a plain ground when there is no address or
 * the picture fails to load.
 */
import { Globe } from 'packages/icons/Globe';
import { Box, Image, useTheme } from 'packages/tessel-ui';
import { useState } from 'react';

/** The picture that a dapp gives itself. One that can't be loaded stays replaced. */
export function DappLogo({ imageUrl, size }: { imageUrl?: string; size: number }) {
  const { colors } = useTheme();
  // Nothing sets it back, so a failed picture isn't asked for again while the component stays
  // mounted.
  const [hasFailed, setHasFailed] = useState(false);
  if (imageUrl && !hasFailed) {
    return (
      <Box width={size} height={size} borderRadius="xs" overflow="hidden" aria-hidden>
        <Image source={imageUrl} width={size} height={size} onError={() => setHasFailed(true)} />
      </Box>
    );
  }
  // Takes the same room as the picture, so nothing around it moves on a failure. At size 40 the
  // globe measures 24.
  return (
    <Box
      width={size}
      height={size}
      alignItems="center"
      justifyContent="center"
      borderRadius="xs"
      bg="canvasSecondary"
      aria-hidden
    >
      <Globe width={size * 0.6} height={size * 0.6} color={colors.inkTertiary} />
    </Box>
  );
}
