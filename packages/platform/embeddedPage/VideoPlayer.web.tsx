import { View } from 'react-native';
import type { VideoPlayerProps } from './types';
import { useNobodyAnswers } from './useNobodyAnswers';
import { videoAddress } from './videoAddress';

/** The browser's form. */
export function VideoPlayer({ videoId, onFailed, style }: VideoPlayerProps) {
  const address = videoAddress(videoId);
  useNobodyAnswers(address, onFailed);
  return (
    <View style={style}>
      <iframe
        title="YouTube"
        src={address}
        allow="autoplay; encrypted-media; fullscreen; picture-in-picture"
        // The player asks who shows it, and plays for nobody else.
        referrerPolicy="strict-origin-when-cross-origin"
        style={{ border: 0, flex: 1 }}
      />
    </View>
  );
}
