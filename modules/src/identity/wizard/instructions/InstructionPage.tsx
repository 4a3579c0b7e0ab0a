/*
 * Lays out the page shown before a photo is taken: a title, example pictures, a list of points and
 * a button below the scrolling part. The card and selfie instruction screens fill it with
 * translated texts and pass on the onSubmit from their route parameters. It decides nothing about
 * the photo itself.
 */
import { useNavigation } from '@react-navigation/native';
import { ScreenContainer } from 'packages/components';
import { StyledScrollView } from 'packages/components/screen/themedLists';
import { Box, Button, Text, useNavigationHeader } from 'packages/tessel-ui';
import type { ReactNode } from 'react';

type Props = {
  /**
   * Stands in the navigation bar, while title is the large heading inside the page.
   */
  header: string;
  title: string;
  examples: ReactNode;
  /**
   * Each text is also the React key of its row, so no two points may read the same.
   */
  points: string[];
  cta: string;
  /**
   * Called only while this page has the focus.
   */
  onSubmit: () => void;
};

/** What makes a good photo, before the camera opens. */
export function InstructionPage({ header, title, examples, points, cta, onSubmit }: Props) {
  const navigation = useNavigation();
  useNavigationHeader({ navigation, title: header });
  return (
    <ScreenContainer safeAreaTop={false}>
      <StyledScrollView contentContainerStyle={{ padding: 16 }}>
        <Text variant="h1" accessibilityRole="header" maxFontSizeMultiplier={1.5} mb="xl">
          {title}
        </Text>
        <Box flexDirection="row" columnGap="s" mb="xl">
          {examples}
        </Box>
        {points.map((point) => (
          <Box key={point} flexDirection="row" gap="s" mb="xs">
            <Text fontFamily="Inter-SemiBold" color="inkSecondary" aria-hidden>
              •
            </Text>
            <Text flex={1} variant="label14" color="inkSecondary">
              {point}
            </Text>
          </Box>
        ))}
      </StyledScrollView>
      <Box px="m" py="xs">
        {/* The second press of a double one finds the camera open. */}
        <Button onPress={() => navigation.isFocused() && onSubmit()} testID="btn-photo-take">
          {cta}
        </Button>
      </Box>
    </ScreenContainer>
  );
}
