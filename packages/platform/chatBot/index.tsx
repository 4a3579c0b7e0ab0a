import { openAddress } from 'packages/platform/addresses';
import { StyleSheet } from 'react-native';
import WebView from 'react-native-webview';
import type { ChatPageProps } from './types';

const ignore = () => {};

/** The web page that the support chat is. */
export const ChatPage = ({ address, title, onLoad, onFailed, onMessage }: ChatPageProps) => (
  <WebView
    source={{ uri: address }}
    // Whoever uses this phone next must not find the conversation.
    incognito
    accessibilityLabel={title}
    onLoad={onLoad}
    onError={onFailed}
    onHttpError={onFailed}
    onMessage={({ nativeEvent }) => onMessage(nativeEvent.data)}
    // A link in an answer must not take the place of the chat.
    onOpenWindow={({ nativeEvent }) => void openAddress(nativeEvent.targetUrl).catch(ignore)}
    style={StyleSheet.absoluteFill}
  />
);
