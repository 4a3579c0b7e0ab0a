/*
 * Draws the support chat in a layer: a title bar with a close button, and below it the page whose
 * address is held in `useOpenChat`. While the state is 'loading' a spinner shows and the page is
 * already mounted but fully transparent, since it has to be there to load. The page's callbacks
 * then move the state to 'open' or 'failed'. A failure takes the page out of the tree, so the
 * error view's button, which sets 'loading' again, mounts a new one.
 */
import { LoadingCircle } from 'packages/components/loaders';
import { ErrorView } from 'packages/components/states/ErrorView';
import { useTranslation } from 'packages/i18n';
import { Close } from 'packages/icons';
import { ChatPage } from 'packages/platform/chatBot/ChatPage';
import { KeyboardAvoidingView } from 'packages/platform/keyboard';
import { Layer } from 'packages/platform/layer';
import { Box, IconButton, Text } from 'packages/tessel-ui';
import { useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { leaveChat, tellChatbotEvent, useOpenChat } from './chatBot';

type State = 'loading' | 'open' | 'failed';

/** The chat with its own way out, so that no answer of the service can keep a customer inside. */
export default function ChatWindow() {
  const { t } = useTranslation();
  const { top, bottom } = useSafeAreaInsets();
  // Undefined at first: `startChatbot` puts an empty chat in the store before it has an address.
  // Until then the bar, the close button and the spinner can stand without a page.
  const address = useOpenChat(({ chat }) => chat?.address);
  const [state, setState] = useState<State>('loading');
  const title = t('support.chat.title');

  return (
    <Layer onRequestClose={leaveChat} label={title}>
      <Box flex={1} bg="canvasPrimary" style={{ paddingTop: top, paddingBottom: bottom }}>
        <Box
          flexDirection="row"
          alignItems="center"
          minHeight={56}
          px="m"
          gap="s"
          borderBottomWidth={1}
          borderColor="outline"
        >
          <Text flex={1} fontFamily="Inter-SemiBold" accessibilityRole="header">
            {title}
          </Text>
          <IconButton onPress={leaveChat} accessibilityLabel={t('support.chat.close.label')} testID="btn-close-chat">
            <Close />
          </IconButton>
        </Box>
        <KeyboardAvoidingView style={{ flex: 1, justifyContent: 'center' }}>
          {state === 'failed' ? (
            <ErrorView ctaAction={() => setState('loading')} />
          ) : (
            <>
              {state === 'loading' && <LoadingCircle />}
              {address && (
                <Box position="absolute" top={0} right={0} bottom={0} left={0} opacity={state === 'loading' ? 0 : 1}>
                  <ChatPage
                    address={address}
                    title={title}
                    onLoad={() => setState('open')}
                    onFailed={() => setState('failed')}
                    onMessage={tellChatbotEvent}
                  />
                </Box>
              )}
            </>
          )}
        </KeyboardAvoidingView>
      </Box>
    </Layer>
  );
}
