import { lazy } from 'packages/navigation/lazy';
import { chatKit } from 'packages/platform/chatBot/chatKit';
import { StyleSheet, View } from 'react-native';
import { useOpenChat } from './chatBot';

const ChatWindow = lazy(() => import('./ChatWindow'));

/** Where the support chat appears, above every screen, unless it brings a window of its own. */
export function ChatHost() {
  const isOpen = useOpenChat(({ chat }) => chat !== undefined);
  if (!isOpen || chatKit.hasOwnWindow) return null;
  return (
    <View pointerEvents="box-none" style={StyleSheet.absoluteFill}>
      <ChatWindow />
    </View>
  );
}
