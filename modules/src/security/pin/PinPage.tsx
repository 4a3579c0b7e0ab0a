import { Kawung } from 'modules/shared/Kawung';
import { ScreenContainer } from 'packages/components';
import { DovraIconMono } from 'packages/icons';
import { Box, lightTheme, Text, useTheme } from 'packages/tessel-ui';
import { createTestProps } from 'packages/utils/testProps';
import type { ReactNode } from 'react';
import { useWindowDimensions } from 'react-native';

type Props = { title: string; titleTestID?: string; testID?: string; below?: ReactNode; children: ReactNode };

/** The page under every PIN pad. */
export function PinPage({ title, titleTestID, testID, below, children }: Props) {
  const { theme } = useTheme();
  const { height } = useWindowDimensions();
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
            <DovraIconMono width={30} height={30} color="staticLight" />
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
