import { bn } from 'packages/utils/bn';

const LARGE = 25;

/** A face for how a value has changed; both are in rupiah. */
export function getEmojiForPriceChange(reference: number, current: number): string {
  const isLarge = reference > 0 && bn(current).minus(reference).abs().div(reference).times(100).gt(LARGE);
  if (reference <= current) return isLarge ? '🚀' : '😎';
  return isLarge ? '😭' : '😵‍💫';
}
