/*
 * Renders a Markdown string with the app's own fonts, colours and link handling. The component
 * builds the text styles from the theme and passes them to `useMarkdown` with a renderer that
 * replaces how headings, bold text and links are drawn. Both are memoised, so a render with an
 * unchanged theme hands over the same objects.
 */
import { openWebViewScreen } from 'packages/components';
import { Box, Text, useTheme } from 'packages/tessel-ui';
import type { ReactNode } from 'react';
import { useMemo } from 'react';
import type { TextStyle } from 'react-native';
import { Renderer, useMarkdown } from 'react-native-marked';

// Each of our families is one face of one weight, which the kit's own weights would smear.
const strong = { fontFamily: 'Inter-SemiBold', fontWeight: 'normal' } as const;

class Drawings extends Renderer {
  /**
   * The kit's style is left unused, so headings of all levels look the same here.
   */
  override heading(text: string | ReactNode[], _style?: TextStyle): ReactNode {
    return (
      <Text key={this.getKey()} variant="label16" fontFamily="Inter-SemiBold" mt="s" accessibilityRole="header">
        {text}
      </Text>
    );
  }
  override strong(children: string | ReactNode[], style?: TextStyle): ReactNode {
    // Our font comes last in the spread and so wins over the weight in the style that the kit
    // passes in.
    return super.strong(children, { ...style, ...strong });
  }
  override link(children: string | ReactNode[], address: string): ReactNode {
    return (
      <Text
        key={this.getKey()}
        fontFamily="Inter-SemiBold"
        color="productPrimary"
        onPress={() => void openWebViewScreen(address)}
      >
        {children}
      </Text>
    );
  }
}

/** A text of the exchange in Markdown. Its links open as all web pages do. */
export function ReadableMarkdown({ children }: { children: string }) {
  const { colors, theme } = useTheme();
  const styles = useMemo(() => {
    const text = { ...theme.textVariants.label14, lineHeight: 22, color: colors.inkSecondary };
    return { text, li: text, em: text, strong: { ...text, ...strong }, paragraph: { paddingVertical: 4 } };
  }, [colors, theme]);
  // One renderer serves for the component's whole life: it names theme colours instead of holding
  // their values, so a new theme needs no new renderer.
  const renderer = useMemo(() => new Drawings(), []);
  return <Box>{useMarkdown(children, { styles, renderer })}</Box>;
}
