/*
 * Fills in the colour tokens that a chip's caller left out, for both its resting and its selected
 * look.
 */
import type { ColorToken } from '../theme/theme';

interface Wanted {
  customPillColor?: ColorToken;
  customBorderColor?: ColorToken;
  customTextColor?: ColorToken;
  customSelectedPillColor?: ColorToken;
  customSelectedBorderColor?: ColorToken;
  customSelectedTextColor?: ColorToken;
}

/**
 * Each token falls back by itself: with `customPillColor` alone, the selected fill is still
 * `subduedProduct`. `satisfies` checks the tokens without widening the keys.
 */
export function getPillColor(custom: Wanted) {
  return {
    backgroundColor: custom.customPillColor ?? 'canvasPrimary',
    borderColor: custom.customBorderColor ?? 'canvasOutline',
    textColor: custom.customTextColor ?? 'inkPrimary',
    selectedBackgroundColor: custom.customSelectedPillColor ?? 'subduedProduct',
    selectedBorderColor: custom.customSelectedBorderColor ?? 'productPrimary',
    selectedTextColor: custom.customSelectedTextColor ?? 'productPrimary',
  } satisfies Record<string, ColorToken>;
}
