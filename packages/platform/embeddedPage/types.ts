import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { WebViewProps } from 'react-native-webview';

export interface EmbeddedPageProps {
  source: { uri: string } | { html: string };
  scrollEnabled?: boolean;
  applicationNameForUserAgent?: string;
  style?: StyleProp<ViewStyle>;
}

export interface WebViewHandle {
  goBack: () => void;
  reload: () => void;
}

export type ActiveAppWebViewProps = WebViewProps & { ref?: Ref<WebViewHandle> };

export interface VideoPlayerProps {
  videoId: string;
  onFailed: () => void;
  style?: StyleProp<ViewStyle>;
}
