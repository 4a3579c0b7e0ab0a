/*
 * Draws a site's icon, and swaps in a globe when there is no address or the picture fails to load.
 */
import { Globe } from 'packages/icons';
import { Image, useTheme } from 'packages/tessel-ui';
import type { ColorToken } from 'packages/tessel-ui/theme/theme';
import { useState } from 'react';

type Props = { url: string | undefined; size?: number; iconColor?: ColorToken };

/** The icon of a site, or a globe for one without. */
export function BrowserFavicon({ url, size = 48, iconColor = 'inkTertiary' }: Props) {
  const { colors } = useTheme();
  // Holds the address that failed rather than a mere flag, so another url gets its own attempt
  // without a reset.
  const [broken, setBroken] = useState<string>();
  if (!url || url === broken) return <Globe width={size} height={size} color={colors[iconColor]} aria-hidden />;
  return <Image source={url} width={size} height={size} borderRadius="xs" onError={() => setBroken(url)} />;
}
