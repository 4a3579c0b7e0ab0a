/*
 * Draws a patterned screen with a centred title block and, beneath it, the children its caller
 * passes in. The window height alone decides whether that block is roomy with a badge or compact
 * without one.
 */
import { Kawung } from 'modules/shared/Kawung';
import { ScreenContainer } from 'packages/components';
import { Icon } from 'packages/icons/Icon';
import { Box, lightTheme, Text, useTheme } from 'packages/tessel-ui';
import { createTestProps } from 'packages/utils/testProps';
import type { ReactNode } from 'react';
import { useWindowDimensions } from 'react-native';

/**
 * `below` is drawn inside the title block, so it shares the block's centring and bottom margin.
 * The title is set as accessibilityLabel after the test props are spread, so a label among those
 * cannot replace it.
 */
type Props = { title: string; titleTestID?: string; testID?: string; below?: ReactNode; children: ReactNode };

const MARK =
  'M5 3h6.2a9 9 0 0 1 0 18H5a1.5 1.5 0 0 1-1.5-1.5V4.5A1.5 1.5 0 0 1 5 3zM7.6 16.7c4.9.7 8.7-3.1 8.5-8.9-4.9-.7-8.7 3.1-8.5 8.9z';

/** The page under every PIN pad. */
export function PinPage({ title, titleTestID, testID, below, children }: Props) {
  const { colors, theme } = useTheme();
  const { height } = useWindowDimensions();
  // The hook renders again when the window changes, so the layout follows a rotation. A height of
  // 720 counts as tall; 719 drops the badge and takes the small spacings, which leaves the
  // children more room.
  const isTall = height >= 720;
  return (
    <ScreenContainer testID={testID}>
      <Kawung opacity={theme === lightTheme ? 0.13 : 0.26} />
      <Box
        alignItems="center"
        px="m"
        minHeight={120}
        justifyContent="center"
        pt={isTall ? 'xxxl' : 'xs'}
        mb={isTall ? 'xxl' : 'm'}
      >
        {isTall ? (
          <Box
            width={56}
            height={56}
            borderRadius="m"
            bg="primaryPrimary"
            alignItems="center"
            justifyContent="center"
            mb="xl"
          >
            <Icon width={30} height={30} color={colors.staticLight} solid={MARK} />
          </Box>
        ) : null}
        <Text
          variant="h1"
          textAlign="center"
          accessibilityRole="header"
          {...createTestProps(titleTestID)}
          accessibilityLabel={title}
        >
          {title}
        </Text>
        {below}
      </Box>
      {children}
    </ScreenContainer>
  );
}
