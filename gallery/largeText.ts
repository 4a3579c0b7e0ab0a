import type { Theme } from 'packages/tessel-ui/theme/theme';

/** A browser can only enlarge a whole page; this gives what a phone with large text shows. */
export function largeText(theme: Theme, factor: number): Theme {
  const variants = Object.entries(theme.textVariants).map(([name, style]) => [
    name,
    { ...style, fontSize: style.fontSize * factor, lineHeight: style.lineHeight * factor },
  ]);
  return { ...theme, textVariants: Object.fromEntries(variants) };
}
