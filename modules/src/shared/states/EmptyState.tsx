import { Box, Button, Text } from 'packages/tessel-ui';
import { Petals } from '../Petals';

type Props = {
  /** What is missing. */
  title: string;
  /** What to do about it. */
  text?: string;
  button?: string;
  onPress?: () => void;
};

/** In place of a list that has no entries. */
export const EmptyState = ({ title, text, button, onPress }: Props) => (
  <Box alignItems="center" px="xl" py="xxl">
    <Petals size={104} />
    <Text variant="label16" fontFamily="Inter-SemiBold" textAlign="center" mt="l">
      {title}
    </Text>
    {text && (
      <Text variant="label14" color="inkSecondary" textAlign="center" mt="xxxs" maxWidth={320}>
        {text}
      </Text>
    )}
    {button && (
      <Button variant="text-button" mt="s" onPress={onPress}>
        {button}
      </Button>
    )}
  </Box>
);
