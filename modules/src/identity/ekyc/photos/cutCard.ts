import { K_KTP_MASK_PADDING } from 'packages/auth/user';
import type { PictureChanges } from 'packages/platform/images';

type Size = { width: number; height: number };

/** Width to height, as the mask frames it. */
const RATIO = 1.5;
const SHARE = 0.6;

/**
 * The middle of a photo, in which the card lies. The live picture fills the window, which hides what is left of the photo
 * at its sides: never less is cut out than what the customer saw in the frame.
 */
export function cutCard(photo: Size, window: Size, card: Size): NonNullable<PictureChanges['crop']> {
  const scale = Math.max(window.width / photo.width, window.height / photo.height);
  const framed = card.width / scale;
  const width = Math.min(photo.width, Math.max(framed, SHARE * photo.width + 2 * K_KTP_MASK_PADDING));
  const height = Math.min(photo.height, width / RATIO);
  return { originX: (photo.width - width) / 2, originY: (photo.height - height) / 2, width, height };
}
