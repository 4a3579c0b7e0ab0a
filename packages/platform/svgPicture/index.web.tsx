import { useMemo, useState } from 'react';
import type { SvgPictureProps } from './types';

export type { SvgPictureProps } from './types';

/**
 * Shown as an image: drawings that stand in the page itself share their ids, and the second one takes the gradients of the
 * first. An image knows no colour around it, so that is written into the text.
 */
export function SvgPicture({ xml, width, height, color, fallback }: SvgPictureProps) {
  const [unreadable, setUnreadable] = useState<string>();
  const address = useMemo(
    () => `data:image/svg+xml,${encodeURIComponent(color ? xml.replace(/currentColor/gi, color) : xml)}`,
    [xml, color],
  );
  if (unreadable === address) return fallback ?? null;
  return (
    <img
      src={address}
      alt=""
      width={width}
      height={height}
      draggable={false}
      style={{ display: 'block' }}
      onError={() => setUnreadable(address)}
    />
  );
}
