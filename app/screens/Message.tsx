/*
 * Lays out a picture, a heading, a line of text and one button in the middle of the screen. It
 * holds no state and translates nothing: the callers hand over finished texts and the action.
 */
import { Petals } from 'modules/shared/Petals';
import { ScreenContainer } from 'packages/components';
import { Box, Button, Text } from 'packages/tessel-ui';
import type { ReactNode } from 'react';

type Props = {
  picture?: ReactNode;
  title: string;
  desc: string;
  /**
   * Missing or empty, it leaves the button out, and `onPress` is then never called.
   */
  ctaText?: string;
  onPress?: () => void;
  testID?: string;
};

/** A page that says one thing and leads on. */
export function Message({ picture = <Petals />, title, desc, ctaText, onPress, testID = 'btn-not-found' }: Props) {
  return (
    <ScreenContainer alignItems="center" justifyContent="center" p="m">
      {picture}
      <Text variant="h3" fontFamily="NeueHaasDisplay-Mediu" textAlign="center" accessibilityRole="header" mt="xxl">
        {title}
      </Text>
      <Box mt="xs" mb="xl" maxWidth={320}>
        <Text variant="label14" color="inkSecondary" textAlign="center">
          {desc}
        </Text>
      </Box>
      {ctaText ? (
        <Button onPress={onPress} testID={testID} px="xxl" minWidth={216}>
          {ctaText}
        </Button>
      ) : null}
    </ScreenContainer>
  );
}
