import { Box, Text } from 'packages/tessel-ui';

/** Short sentences, one under the other. */
export const Bullets = ({ of: sentences }: { of: string[] }) =>
  sentences.map((sentence) => (
    <Box key={sentence} flexDirection="row" gap="xs" py="xxxs">
      <Text variant="label14" color="inkSecondary">
        •
      </Text>
      <Text flex={1} variant="label14" color="inkSecondary">
        {sentence}
      </Text>
    </Box>
  ));
