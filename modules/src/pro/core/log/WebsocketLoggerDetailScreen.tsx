/*
 * Shows one logged message in full: where it came from, when, and its body, which can be copied.
 * All of it arrives in the route's parameters and the log store isn't read, so clearing the logs
 * doesn't empty a screen that is already open.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import { ScreenContainer } from 'packages/components';
import { StyledScrollView } from 'packages/components/screen/themedLists';
import { Share } from 'packages/icons/Share';
import type { RouteParams } from 'packages/navigation/routes';
import { Box, IconButton, Text, useNavigationHeader } from 'packages/tessel-ui';
import { useClipboard } from 'packages/utils/useClipboard';

/** One message of a stream. */
export default function WebsocketLoggerDetailScreen() {
  // The cast checks nothing at run time: whoever navigates here must hand over a whole log entry,
  // as the rows of the list do.
  const { baseUrl, channel, data, formattedTime, source } = useRoute()
    .params as RouteParams['WebsocketLoggerDetailScreen'];
  useNavigationHeader({ navigation: useNavigation(), title: channel });
  const { save } = useClipboard();
  // Made once for both uses, so that what is copied is the very text on the screen.
  const text = JSON.stringify(data, null, 2);
  return (
    <ScreenContainer safeAreaTop={false}>
      <StyledScrollView contentContainerStyle={{ padding: 16 }}>
        <Text variant="label14">{`${baseUrl} (${source})`}</Text>
        <Text variant="label12" color="inkTertiary">
          {formattedTime}
        </Text>
        <Box flexDirection="row" alignItems="center" justifyContent="space-between" mt="m">
          <Text variant="label14" fontFamily="Inter-SemiBold">
            Response Body
          </Text>
          <IconButton
            accessibilityLabel="Copy"
            onPress={() => void save(text, { description: 'Request body is copied' })}
          >
            <Share />
          </IconButton>
        </Box>
        <Text variant="label12" selectable>
          {text}
        </Text>
      </StyledScrollView>
    </ScreenContainer>
  );
}
