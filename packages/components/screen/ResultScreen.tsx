import { useBackLeadsHome } from 'packages/navigation/browserBack';
import { Box, Text, useTheme } from 'packages/tessel-ui';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { CheckmarkRipple } from '../loaders/CheckmarkRipple';
import { ScreenContainer } from './ScreenContainer';

type Props = {
  mark?: ReactNode;
  title: string;
  text?: string;
  /** Below the text. */
  detail?: ReactNode;
  /** Nothing is over yet: back leads to where the customer came from, in place of home. */
  isOnTheWay?: boolean;
  /** On the canvas rather than on the product's colour, for what is no cause to celebrate. */
  isQuiet?: boolean;
  safeAreaTop?: boolean;
  testID?: string;
  /** The way on. */
  children: ReactNode;
};

/** What has just been done, in the middle of a screen of its own. */
export function ResultScreen({
  mark = <CheckmarkRipple />,
  title,
  text,
  detail,
  isOnTheWay = false,
  isQuiet,
  children,
  ...container
}: Props) {
  const { colors } = useTheme();
  useBackLeadsHome(!isOnTheWay);
  const background = isQuiet ? 'canvasPrimary' : 'productPrimary';
  return (
    <ScreenContainer bg={background} statusBarProps={{ backgroundColor: colors[background] }} pb="m" {...container}>
      <ScrollView contentContainerStyle={styles.content}>
        {mark}
        <Text
          variant="h1"
          color={isQuiet ? 'inkPrimary' : 'staticLight'}
          textAlign="center"
          accessibilityRole="header"
          maxFontSizeMultiplier={1.5}
          mt="xl"
        >
          {title}
        </Text>
        {text && (
          <Text variant="label14" color={isQuiet ? 'inkSecondary' : 'staticLight'} textAlign="center" mt="xs">
            {text}
          </Text>
        )}
        {detail}
      </ScrollView>
      <Box px="m">{children}</Box>
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 16, paddingVertical: 24 },
});
