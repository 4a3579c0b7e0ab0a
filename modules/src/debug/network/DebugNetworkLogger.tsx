/*
 * Shows the recorded requests as a searchable list and opens one in a bottom sheet, where it can
 * be read and copied. The list subscribes to networkLog, so rows appear and change while requests
 * run. Search narrows what is drawn and leaves the log as it is, while the header's button empties
 * the log itself.
 */
import { useNavigation } from '@react-navigation/native';
import { ScreenContainer } from 'packages/components';
import { StyledFlatList } from 'packages/components/screen/themedLists';
import { Trash } from 'packages/icons';
import { copyText } from 'packages/platform/clipboard';
import {
  BottomSheetService,
  Box,
  Button,
  IconButton,
  SearchBar,
  SnackbarService,
  Text,
  TouchableHighlight,
  useNavigationHeader,
} from 'packages/tessel-ui';
import { useMemo, useState, useSyncExternalStore } from 'react';
import { type LoggedRequest, networkLog } from './networkLogger';

const time = (date: Date) => date.toLocaleTimeString('en-GB');
/**
 * No status yet gives the ellipsis, 0 gives "failed", and 404 gives "404".
 */
const statusOf = ({ status }: LoggedRequest) => (status === undefined ? '…' : String(status || 'failed'));
/**
 * A request still under way does not count as failed, nor does a redirect such as 302.
 */
const isFailed = ({ status }: LoggedRequest) => status !== undefined && (status === 0 || status >= 400);

function indented(text: string): string {
  try {
    return JSON.stringify(JSON.parse(text), null, 2);
  } catch {
    // Text that is not JSON is shown as it came. That includes an empty body, and JSON that the
    // logger has cut at its longest length.
    return text;
  }
}

/**
 * The second line reads like "GET · 200 · 14:03:07 · 120 ms". The filter drops the duration while
 * it is not known.
 */
const Row = ({ request }: { request: LoggedRequest }) => (
  <TouchableHighlight
    px="m"
    py="s"
    borderRadius="none"
    borderBottomWidth={0.5}
    borderColor="outline"
    onPress={() => open(request)}
  >
    <Text variant="label14" numberOfLines={2}>
      {request.url}
    </Text>
    <Text variant="label12" color={isFailed(request) ? 'inkDanger' : 'inkTertiary'}>
      {[request.method, statusOf(request), time(request.startedAt), request.durationMs && `${request.durationMs} ms`]
        .filter(Boolean)
        .join(' · ')}
    </Text>
  </TouchableHighlight>
);

function Details({ request }: { request: LoggedRequest }) {
  // The keys are the titles, and their order is the order on the sheet and in the copied text.
  // Empty bodies get no section on the sheet.
  const parts = {
    Request: `${request.method} ${request.url}\n${request.requestHeaders}`,
    'Request Body': indented(request.requestBody),
    Response: `${statusOf(request)}\n${request.responseHeaders}`,
    'Response Body': indented(request.responseBody),
  };
  const copy = async () => {
    await copyText(Object.values(parts).join('\n\n'));
    SnackbarService.show({ description: 'Request is copied' });
  };
  return (
    <Box p="m" gap="m">
      {Object.entries(parts).map(([title, text]) =>
        text ? (
          <Box key={title} gap="xxs">
            <Text variant="label14" fontFamily="Inter-SemiBold">
              {title}
            </Text>
            <Text variant="label12" selectable>
              {text.trim()}
            </Text>
          </Box>
        ) : null,
      )}
      <Button variant="secondary" onPress={() => void copy()}>
        Copy
      </Button>
    </Box>
  );
}

/**
 * The logger replaces a record instead of changing it, so a sheet opened before the answer came
 * keeps showing the request as it was when pressed.
 */
const open = (request: LoggedRequest) =>
  BottomSheetService.show({ renderContent: () => <Details request={request} />, snapPoints: ['90%'] });

/** The requests that the app has sent, with their answers. */
export default function DebugNetworkLogger() {
  useNavigationHeader({
    navigation: useNavigation(),
    title: 'Network Logger',
    headerRight: (
      <IconButton accessibilityLabel="Clear" onPress={networkLog.clear}>
        <Trash />
      </IconButton>
    ),
  });
  // React compares snapshots by identity. This works because get returns the same array until an
  // update puts a new one in its place.
  const requests = useSyncExternalStore(networkLog.subscribe, networkLog.get);
  const [wanted, setWanted] = useState('');
  // Only the address is searched, in any letter case. An empty search matches every request.
  const shown = useMemo(
    () => requests.filter(({ url }) => url.toLowerCase().includes(wanted.toLowerCase())),
    [requests, wanted],
  );
  return (
    <ScreenContainer safeAreaTop={false}>
      <SearchBar
        value={wanted}
        onChangeText={setWanted}
        onClear={() => setWanted('')}
        placeholder="Search"
        containerProps={{ mx: 'm', mb: 'xs' }}
      />
      <StyledFlatList
        data={shown}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => <Row request={item} />}
      />
    </ScreenContainer>
  );
}
