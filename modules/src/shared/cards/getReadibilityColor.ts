import { getReadabilityColor, getReadabilityColorThemeName } from 'packages/tessel-ui/theme/readability';
import type { Colors } from 'packages/tessel-ui/theme/theme';

type Themed = { colors: Colors };

// The design system's rule also knows token names. Here only colours count, and a name is no colour: it reads as black.
const asColour = (background: string | undefined, { colors }: Themed) =>
  background && background !== 'transparent' && background in colors ? '#000000' : background;

/** The colour in which text is readable on a raw background colour. */
export const getReadibilityColor = (background: string | undefined, themed: Themed) =>
  getReadabilityColor(asColour(background, themed), themed);

/** The same, as the name of a token. */
export const getReadibilityColorThemeName = (background: string | undefined, themed: Themed) =>
  getReadabilityColorThemeName(asColour(background, themed), themed);
