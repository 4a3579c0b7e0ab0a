import { HeaderLeft } from 'modules/shared/header/HeaderLeft';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { FocusAwareStatusBar } from 'packages/components';
import { VideoPlayer } from 'packages/platform/embeddedPage/VideoPlayer';
import { Box, darkTheme, TesselUIThemeProvider } from 'packages/tessel-ui';
import { useColumnWidth } from 'packages/utils/useColumnWidth';
import { useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PageFailed } from './PageFailed';

const BLACK = '#000';

/** One video, as large as the screen allows. */
export default function YoutubePlayerScreenV2() {
  const { videoId } = useCommonProps<'YoutubePlayerScreen'>().route.params;
  const { top } = useSafeAreaInsets();
  const window = useWindowDimensions();
  const [hasFailed, setHasFailed] = useState(false);
  const isPortrait = window.height > window.width;
  const width = Math.min(useColumnWidth(), (window.height * 16) / 9);

  return (
    <TesselUIThemeProvider theme={darkTheme}>
      <Box flex={1} alignItems="center" justifyContent="center" style={{ backgroundColor: BLACK }}>
        <FocusAwareStatusBar backgroundColor={BLACK} hidden={!isPortrait} />
        {hasFailed ? (
          <PageFailed onRetry={() => setHasFailed(false)} />
        ) : (
          <VideoPlayer
            videoId={videoId}
            onFailed={() => setHasFailed(true)}
            style={{ width, height: (width * 9) / 16 }}
          />
        )}
        <Box
          position="absolute"
          top={top}
          left={0}
          right={0}
          height={50}
          px="m"
          justifyContent="center"
          alignItems="flex-start"
          pointerEvents="box-none"
        >
          <HeaderLeft backgroundColor={BLACK} />
        </Box>
      </Box>
    </TesselUIThemeProvider>
  );
}
