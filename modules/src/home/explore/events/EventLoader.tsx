import { DarkmodeSupportFade, PlaceholderLine } from 'packages/components/loaders';
import { Box } from 'packages/tessel-ui';

/** The page of an event, as long as the event isn't there. */
export const EventLoader = () => (
  <DarkmodeSupportFade style={{ flex: 1 }}>
    <Box flex={1} p="m">
      <PlaceholderLine width={25} height={24} />
      <PlaceholderLine width={80} height={32} />
      {[100, 100, 100, 100, 50].map((width, line) => (
        <PlaceholderLine key={line} width={width} />
      ))}
      <Box height={24} />
      <PlaceholderLine width={30} />
      <PlaceholderLine height={72} />
      <Box flex={1} />
      <PlaceholderLine height={44} />
    </Box>
  </DarkmodeSupportFade>
);
