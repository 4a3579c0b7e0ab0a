import { lazy } from 'packages/navigation/lazy';
import { StyleSheet, View } from 'react-native';
import { useOpenChat } from './chatBot';

const ChatWindow = lazy(() => import('./ChatWindow'));

/** Where the support chat appears, above every screen. */
export function ChatHost() {
  const isOpen = useOpenChat(({ chat }) => chat !== undefined);
  if (!isOpen) return null;
  return (
    <View pointerEvents="box-none" style={StyleSheet.absoluteFill}>
      <ChatWindow />
    </View>
  );
}
