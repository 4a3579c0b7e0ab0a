import { ScreenContainer } from 'packages/components';
import { Box, Button, Text } from 'packages/tessel-ui';

type Props = { title: string; desc: string; ctaText?: string; onPress?: () => void; testID?: string };

/** A page that says one thing and leads on. */
export function Message({ title, desc, ctaText, onPress, testID = 'btn-not-found' }: Props) {
  return (
    <ScreenContainer justifyContent="center" p="m">
      <Text variant="h3" fontFamily="NeueHaasDisplay-Mediu" textAlign="center" accessibilityRole="header">
        {title}
      </Text>
      <Box mt="xs" mb="xl">
        <Text variant="label14" color="inkSecondary" textAlign="center">
          {desc}
        </Text>
      </Box>
      {ctaText ? (
        <Button onPress={onPress} testID={testID} width="100%">
          {ctaText}
        </Button>
      ) : null}
    </ScreenContainer>
  );
}
