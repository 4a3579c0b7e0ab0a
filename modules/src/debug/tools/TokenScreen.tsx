/*
 * Shows a named token as text on a card and copies it when pressed. The callers supply the token,
 * which may still be missing; the name then stands alone.
 */
import { useNavigation } from '@react-navigation/native';
import { TouchableCard } from 'modules/shared/cards/TouchableCard';
import i18n from 'packages/i18n';
import { copyText } from 'packages/platform/clipboard';
import { Box, SnackbarService, Text, useNavigationHeader } from 'packages/tessel-ui';
import { ScrollView } from 'react-native';

/** A screen with one token, which a press copies. */
export function TokenScreen({ name, token }: { name: string; token?: string }) {
  useNavigationHeader({ navigation: useNavigation(), title: name });
  const copy = async () => {
    // Without a token the clipboard keeps what it had, and no message claims a copy.
    if (!token) return;
    await copyText(token);
    // Comes after the awaited copy, so a failed one isn't announced as done.
    SnackbarService.show({ description: i18n.t('snackbar.copy_clipboard') });
  };
  return (
    <ScrollView>
      <TouchableCard m="m" onPress={() => void copy()}>
        <Box flex={1}>
          <Text variant="label14">
            {name}: {token}
          </Text>
        </Box>
      </TouchableCard>
    </ScrollView>
  );
}
