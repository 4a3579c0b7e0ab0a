import { LoadingCircle } from 'packages/components/loaders/LoadingCircle';
import { ErrorView } from 'packages/components/states/ErrorView';
import { Film } from 'packages/platform/film';
import { Box, darkTheme, TesselUIThemeProvider, useTheme } from 'packages/tessel-ui';
import { useColumnWidth } from 'packages/utils/useColumnWidth';
import { useState } from 'react';
import { useWindowDimensions } from 'react-native';

type Props = {
  json: object | undefined;
  isLoading: boolean;
  isError: boolean;
  /** It is the page in view. */
  isActive: boolean;
  isLastIndex: boolean;
  onFinish: () => void;
};

/** Films are made for a screen that stands upright. */
const HEIGHT_TO_WIDTH = 16 / 9;

export function LottieStory({ json, isLoading, isError, isActive, isLastIndex, onFinish }: Props) {
  const { colors } = useTheme();
  const column = useColumnWidth();
  const { height } = useWindowDimensions();
  const [isUnreadable, setIsUnreadable] = useState(false);

  if (isLoading) {
    return (
      <Box flex={1} justifyContent="center" pointerEvents="none" testID="loading-circle">
        <LoadingCircle color={colors.staticLight} />
      </Box>
    );
  }
  if (isError || !json || isUnreadable) {
    return (
      // Stories lie on a dark ground in both themes.
      <TesselUIThemeProvider theme={darkTheme}>
        <Box bg="canvasSecondary" testID="error-view">
          <ErrorView />
        </Box>
      </TesselUIThemeProvider>
    );
  }
  // In a low and wide window the whole film is worth more than its width.
  const width = Math.min(column, height / HEIGHT_TO_WIDTH);
  return (
    <Box
      width={width}
      height={width * HEIGHT_TO_WIDTH}
      alignSelf="center"
      borderRadius="l"
      overflow="hidden"
      pointerEvents="none"
      testID="lottie-view"
    >
      <Film
        film={json}
        isPlaying={isActive}
        onEnd={() => isActive && isLastIndex && onFinish()}
        onUnreadable={() => setIsUnreadable(true)}
      />
    </Box>
  );
}
