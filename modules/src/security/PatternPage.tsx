import { Kawung } from 'modules/shared/Kawung';
import { ScreenContainer } from 'packages/components';
import { StyledScrollView } from 'packages/components/screen/themedLists';
import { Box, lightTheme, Text, useTheme } from 'packages/tessel-ui';
import { createTestProps } from 'packages/utils/testProps';
import type { ReactNode } from 'react';
import { useWindowDimensions } from 'react-native';
import { DovraMark } from './DovraMark';

type Props = { title: string; titleTestID?: string; testID?: string; below?: ReactNode; children: ReactNode };

/** The height of the header, which lies over the page or has left its place free: titles stay where they are. */
const HEADER = 56;

/** A quiet page under our pattern: for every PIN pad, and where a log-in or an account starts. */
export function PatternPage({ title, titleTestID, testID, below, children }: Props) {
  const { theme } = useTheme();
  const { height } = useWindowDimensions();
  const isTall = height >= 720;
  return (
    <ScreenContainer testID={testID}>
      <Kawung opacity={theme === lightTheme ? 0.13 : 0.26} />
      <StyledScrollView contentContainerStyle={{ flexGrow: 1 }} alwaysBounceVertical={false}>
        <Box alignItems="center" px="m" mb={isTall ? 'xxl' : 'm'} style={{ paddingTop: HEADER }}>
          {isTall ? (
            <Box mt="xl" mb="xl">
              <DovraMark />
            </Box>
          ) : null}
          <Text
            variant="h1"
            textAlign="center"
            maxFontSizeMultiplier={1.5}
            accessibilityRole="header"
            {...createTestProps(titleTestID)}
          >
            {title}
          </Text>
          {below}
        </Box>
        {children}
      </StyledScrollView>
    </ScreenContainer>
  );
}
