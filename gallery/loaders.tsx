/*
 * Shows the loading indicators, placeholders, progress bar and result animations, along with a
 * card that reacts to touch. Nearly all of them run without input; only the progress bar depends
 * on state, which its button moves in steps.
 */
import {
  AnimatedTouchableCard,
  CheckmarkRipple,
  DarkmodeSupportFade,
  LoadingBubble,
  LoadingCircle,
  LoadingCircleDovraLogo,
  LoadingLine,
  Placeholder,
  PlaceholderLine,
  PlaceholderMedia,
  Ripple,
} from 'packages/components/loaders';
import { ProgressBar } from 'packages/components/ProgressBar';
import { Box, Button, Text, useTheme } from 'packages/tessel-ui';
import { type ReactNode, useState } from 'react';

/**
 * Defined here with its own padding and heading, where the other pages import a Group from
 * ./parts.
 */
const Group = ({ title, children }: { title: string; children: ReactNode }) => (
  <Box px="m" pt="xl">
    <Text variant="h3" mb="s">
      {title}
    </Text>
    {children}
  </Box>
);

/**
 * Left is a function that returns the round shape, not an element. Its right margin of 16 keeps it
 * off the lines.
 */
const Row = () => (
  <Placeholder
    Animation={DarkmodeSupportFade}
    Left={() => <PlaceholderMedia size={32} isRound style={{ marginRight: 16 }} />}
    style={{ paddingVertical: 12 }}
  >
    <PlaceholderLine width={40} />
    <PlaceholderLine width={20} noMargin />
  </Placeholder>
);

export default function Loaders() {
  // Taken from the theme because backgroundStyle needs a real colour, not a theme key such as the
  // one bg accepts.
  const { colors } = useTheme();
  // Each press adds 0.25, and a value above 0.8 goes back to 0.1. From 0.4 that gives 0.65, 0.9,
  // 0.1, 0.35, 0.6, 0.85 and then 0.1 again, so the bar never passes 1.
  const [progress, setProgress] = useState(0.4);
  return (
    <Box pb="xxl">
      <LoadingLine />
      <Group title="Waiting">
        <Box flexDirection="row" alignItems="center" justifyContent="space-between">
          <LoadingCircle />
          <LoadingCircle size="small" />
          <LoadingBubble />
          <LoadingBubble size={100} color="inkTertiary" />
        </Box>
        <Box pt="l">
          <LoadingCircleDovraLogo />
        </Box>
      </Group>
      <Group title="Placeholders">
        <Row />
        <Row />
      </Group>
      <Group title="Progress">
        <ProgressBar progress={progress} backgroundStyle={{ backgroundColor: colors.canvasSecondary }} />
        <Button variant="text-button" onPress={() => setProgress(progress > 0.8 ? 0.1 : progress + 0.25)}>
          More
        </Button>
      </Group>
      <Group title="Results">
        <Box bg="productPrimary" borderRadius="s" py="xxxl" flexDirection="row" justifyContent="space-evenly">
          <CheckmarkRipple />
          <Box pt="m">
            <Ripple color="staticLight">
              <Text variant="label20" color="productPrimary">
                B
              </Text>
            </Ripple>
          </Box>
        </Box>
      </Group>
      <Group title="Card">
        <AnimatedTouchableCard p="m" onPress={() => {}}>
          <Text>Press and hold</Text>
        </AnimatedTouchableCard>
      </Group>
    </Box>
  );
}
