import { useColumnWidth } from 'packages/utils/useColumnWidth';

/** Wide enough to read, and narrow enough to let the next one be seen. */
export function useBannerSize() {
  const width = Math.min(0.85 * useColumnWidth(), 420);
  return { width, height: width * 0.46825 };
}
