/*
 * Shows a centred picture, title and text that can scroll on a small display, with a button that
 * stays in place beneath them. One flag, isStrong, switches the background, the texts and the
 * button together, so that they keep their contrast. The button does nothing but call onPress;
 * where it leads is up to the caller.
 */
import { StyledScrollView } from 'modules/shared/screen/lists';
import { ScreenContainer } from 'packages/components';
import { Button, Text, useTheme } from 'packages/tessel-ui';
import type { ReactNode } from 'react';

type Props = {
  mark: ReactNode;
  title: string;
  text: string;
  cta: string;
  onPress: () => void;
  /** On the product's colour rather than on the canvas. */
  isStrong?: boolean;
  /**
   * Marks the whole screen; the button has its own fixed id.
   */
  testID: string;
};

/** Support has the request: what happens now, and one way on. */
export function RequestSent({ mark, title, text, cta, onPress, isStrong = false, testID }: Props) {
  const { colors } = useTheme();
  // Used twice, as a colour name for the container and as a key into the theme's colours for the
  // status bar, so that both match. A new value must be a key of colors.
  const background = isStrong ? 'productPrimary' : 'canvasPrimary';
  return (
    <ScreenContainer
      bg={background}
      statusBarProps={{ backgroundColor: colors[background] }}
      px="m"
      pb="m"
      testID={testID}
    >
      <StyledScrollView
        contentContainerStyle={{ flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingVertical: 24 }}
      >
        {mark}
        <Text
          variant="h1"
          color={isStrong ? 'staticLight' : 'inkPrimary'}
          textAlign="center"
          accessibilityRole="header"
          maxFontSizeMultiplier={1.5}
          mt="xl"
        >
          {title}
        </Text>
        <Text variant="label14" color={isStrong ? 'staticLight' : 'inkSecondary'} textAlign="center" mt="xs">
          {text}
        </Text>
      </StyledScrollView>
      <Button
        buttonColor={isStrong ? 'staticLight' : undefined}
        textColor={isStrong ? 'productPrimary' : undefined}
        onPress={onPress}
        testID="btn-done"
      >
        {cta}
      </Button>
    </ScreenContainer>
  );
}
