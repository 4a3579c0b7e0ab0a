/*
 * Lays out a closing page: an icon, a title, an optional line of text and the caller's rows, with
 * two buttons beneath. It holds no state; where the buttons lead is up to the caller.
 */
import { ScreenContainer } from 'packages/components';
import { Box, Button, Text, useTheme } from 'packages/tessel-ui';
import type { IconComponent } from 'packages/tessel-ui/iconComponent';
import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';

/**
 * One way off the page.
 */
type Way = { label: string; onPress: () => void; testID: string };

type Props = {
  Icon: IconComponent;
  title: string;
  text?: string;
  /** What has moved, as rows. */
  children: ReactNode;
  /**
   * Both ways are required. The main one is drawn as a filled button, the second as bare text
   * below it.
   */
  main: Way;
  second: Way;
};

/** Money has left a Pro wallet, or is on its way to one. It is dark in both themes. */
export function Receipt({ Icon, title, text, children, main, second }: Props) {
  // The container's bg takes the name of a colour, but the status bar needs its value, hence the
  // theme here. Short content is centred by flexGrow, longer content scrolls, and the buttons stay
  // outside of the scrolling part.
  const { colors } = useTheme();
  return (
    <ScreenContainer bg="staticDark" statusBarProps={{ backgroundColor: colors.staticDark }}>
      <ScrollView contentContainerStyle={{ flexGrow: 1, justifyContent: 'center', padding: 16 }}>
        <Box alignSelf="center" p="l" borderRadius="full" bg="productPrimary" aria-hidden>
          <Icon width={40} height={40} color={colors.staticLight} />
        </Box>
        <Text variant="h1" color="staticLight" textAlign="center" mt="xl" accessibilityRole="header">
          {title}
        </Text>
        {text && (
          <Text color="staticLight" textAlign="center" mt="xs">
            {text}
          </Text>
        )}
        <Box mt="xl">{children}</Box>
      </ScrollView>
      <Box px="m" pb="s" gap="xs">
        <Button buttonColor="staticLight" textColor="staticDark" onPress={main.onPress} testID={main.testID}>
          {main.label}
        </Button>
        <Button variant="text-button" textColor="staticLight" onPress={second.onPress} testID={second.testID}>
          {second.label}
        </Button>
      </Box>
    </ScreenContainer>
  );
}
