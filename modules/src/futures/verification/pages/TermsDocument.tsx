/*
 * Renders the HTML of one document in the app's font, size and text colour, at the width of the
 * column. Links open in the app's web view. Styles that don't depend on the theme are constants,
 * so RenderHTML gets the same objects at each render.
 */
import { type MixedStyleDeclaration, RenderHTML } from '@native-html/render';
import { openWebViewScreen } from 'packages/components';
import { useTheme } from 'packages/tessel-ui';
import { useColumnWidth } from 'packages/utils/useColumnWidth';
import { memo, useMemo } from 'react';

const fonts = ['Inter-Regular', 'Inter-SemiBold'];
/**
 * The font itself is the bold one, so the weight stays normal; asking for bold on top could
 * thicken it again.
 */
const strong = { fontFamily: 'Inter-SemiBold', fontWeight: 'normal', margin: 0 } as const;
const tagsStyles: Record<string, MixedStyleDeclaration> = {
  b: strong,
  strong,
  br: { marginBottom: 2 },
  h3: strong,
  h5: { ...strong, fontSize: 14, marginBottom: 2 },
  li: { marginBottom: 2 },
  ol: { marginTop: 2 },
  p: { marginTop: 0, marginBottom: 8 },
  ul: { marginTop: 2 },
};
const rendererProps = { a: { onPress: (_event: unknown, address: string) => void openWebViewScreen(address) } };
const colorStyles: ('color' | 'backgroundColor')[] = ['color', 'backgroundColor'];

/** One document of the exchange's, with the app's own text and colours. */
export const TermsDocument = memo(function TermsDocument({ html }: { html: string }) {
  const { colors } = useTheme();
  const width = useColumnWidth();
  // Two or more line breaks in a row become one: "a\n\n\nb" turns into "a\nb".
  const source = useMemo(() => ({ html: html.replace(/(\r?\n){2,}/g, '\n') }), [html]);
  const baseStyle = useMemo(
    () => ({ color: colors.inkPrimary, fontFamily: 'Inter-Regular', fontSize: 14, lineHeight: 20 }),
    [colors],
  );
  return (
    <RenderHTML
      source={source}
      contentWidth={width}
      systemFonts={fonts}
      baseStyle={baseStyle}
      tagsStyles={tagsStyles}
      renderersProps={rendererProps}
      ignoredStyles={colorStyles}
    />
  );
});
