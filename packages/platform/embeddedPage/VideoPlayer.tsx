import { openAddress } from 'packages/platform/addresses';
import { getBundleId } from 'packages/platform/application';
import WebView from 'react-native-webview';
import type { VideoPlayerProps } from './types';
import { videoAddress } from './videoAddress';

const ignore = () => {};

/** YouTube's own player. */
export const VideoPlayer = ({ videoId, onFailed, style }: VideoPlayerProps) => (
  <WebView<object>
    // It plays only for somebody who says who they are.
    source={{ uri: videoAddress(videoId), headers: { Referer: `https://${getBundleId()}` } }}
    allowsInlineMediaPlayback
    allowsFullscreenVideo
    mediaPlaybackRequiresUserAction={false}
    onError={onFailed}
    // The player's links lead to YouTube itself.
    onOpenWindow={({ nativeEvent }) => void openAddress(nativeEvent.targetUrl).catch(ignore)}
    // By itself the kit's outer view takes all the height there is, with the player at its top.
    containerStyle={[{ flex: 0 }, style]}
    style={{ backgroundColor: 'black' }}
  />
);
