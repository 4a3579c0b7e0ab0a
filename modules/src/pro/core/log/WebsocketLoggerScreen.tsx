/*
 * Lists the logged messages of the streams, narrows them by a search, and opens one in full on a
 * tap. The list and the sheet of options share nothing but the logger store: what the sheet clears
 * there disappears from the list behind it. The text of the search lives in the screen alone.
 */
import { useNavigation } from '@react-navigation/native';
import { Switch } from 'modules/shared/controls/Switch';
import { SettingsListRow } from 'modules/shared/header/SettingsListRow';
import { ScreenContainer } from 'packages/components';
import { StyledFlatList } from 'packages/components/screen/themedLists';
import { EllipsisVertical } from 'packages/icons/EllipsisVertical';
import { navigationService } from 'packages/navigation';
import {
  BottomSheetService,
  Box,
  Button,
  IconButton,
  SearchBar,
  Text,
  TouchableHighlight,
  useNavigationHeader,
} from 'packages/tessel-ui';
import { useSettled } from 'packages/utils/useSettled';
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { useWebsocketLoggerStore, type WebsocketLog } from './useWebsocketLoggerStore';

// Testers read English, so nothing here is translated.

function WebsocketLoggerOptionBottomSheet({ close }: { close: () => void }) {
  // Taken without a selector, so the sheet renders again with each change of the store, and the
  // switch follows the stored value. Switching off stops new entries but keeps the old ones;
  // clearing leaves the switch as it is.
  const { isLoggingEnabled, setLoggingEnabled, clearLogs } = useWebsocketLoggerStore();
  return (
    <Box pb="m">
      <Text variant="h3" accessibilityRole="header" p="m">
        Options
      </Text>
      <Box flexDirection="row" alignItems="center" justifyContent="space-between" px="m" py="s">
        <Text variant="label14">Enable Logging</Text>
        <Switch accessibilityLabel="Enable Logging" value={isLoggingEnabled} onChange={setLoggingEnabled} />
      </Box>
      <SettingsListRow renderArrow={false} onPress={clearLogs}>
        Clear Logs
      </SettingsListRow>
      <Button variant="tertiary" onPress={close}>
        Close
      </Button>
    </Box>
  );
}

function openOptions() {
  // The search field may still hold the keyboard open when the options are tapped.
  Keyboard.dismiss();
  BottomSheetService.show({ renderContent: ({ close }) => <WebsocketLoggerOptionBottomSheet close={close} /> });
}

/**
 * The whole entry travels as the route's parameters, message body included, since the detail
 * screen looks nothing up.
 */
const Row = ({ log }: { log: WebsocketLog }) => (
  <TouchableHighlight
    px="m"
    py="s"
    borderRadius="none"
    borderBottomWidth={0.5}
    borderColor="outline"
    onPress={() => void navigationService.navigate('WebsocketLoggerDetailScreen', log)}
  >
    <Text variant="label14">{log.channel}</Text>
    <Text variant="label12" color="inkTertiary">
      {[log.baseUrl, log.formattedTime, log.source].join(' | ')}
    </Text>
  </TouchableHighlight>
);

/** What the exchange's streams have sent. */
export default function WebsocketLoggerScreen() {
  useNavigationHeader({ navigation: useNavigation(), title: 'Websocket Logger' });
  // Adding and clearing both put a new array in the store, which is what makes this selector
  // render the list again.
  const logs = useWebsocketLoggerStore(({ websocketLogs }) => websocketLogs);
  const [typed, setTyped] = useState('');
  // The field shows `typed` itself, while the filter goes by the settled text. Lower case on both
  // sides lets "Order" find a channel "ORDERS".
  const wanted = useSettled(typed).toLowerCase();
  // An empty search is part of every text, so it shows all logs. Filtering keeps the store's
  // order, newest first.
  const shown = logs.filter(
    ({ channel, baseUrl }) => channel.toLowerCase().includes(wanted) || baseUrl.includes(wanted),
  );
  // One channel sends many messages, so its name alone would give several rows the same key; the
  // place in the list tells them apart.
  return (
    <ScreenContainer safeAreaTop={false}>
      <Box flexDirection="row" alignItems="center" px="m" mb="xs" gap="xs">
        <SearchBar
          value={typed}
          onChangeText={setTyped}
          onClear={() => setTyped('')}
          placeholder="Search channels"
          containerProps={{ flex: 1 }}
        />
        <IconButton accessibilityLabel="Options" onPress={openOptions}>
          <EllipsisVertical />
        </IconButton>
      </Box>
      <StyledFlatList
        data={shown}
        keyExtractor={({ channel }, place) => `${channel}-${place}`}
        renderItem={({ item }) => <Row log={item} />}
        ListEmptyComponent={
          <Text variant="label14" color="inkTertiary" textAlign="center" p="xl">
            No Log
          </Text>
        }
      />
    </ScreenContainer>
  );
}
