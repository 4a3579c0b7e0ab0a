/*
 * Lists the entries of both key-value stores and lets one be deleted at a time. The list is a
 * snapshot in component state: readEntries fills it, a press on a row opens a bottom sheet with
 * the details, and a deletion there changes the store and takes a new snapshot. Encrypted entries
 * carry no value from the start, so neither the list nor the sheet can show one.
 */
import { useNavigation } from '@react-navigation/native';
import { ScreenContainer } from 'packages/components';
import { StyledFlatList } from 'packages/components/screen/themedLists';
import { defaultKVStore, encryptedKVStore } from 'packages/storage';
import { BottomSheetService, Box, Button, Text, TouchableHighlight, useNavigationHeader } from 'packages/tessel-ui';
import { useState } from 'react';

/**
 * These names serve three ends: they type an entry's kind, find its store again for deletion, and
 * appear as text in the details.
 */
const stores = { Plain: defaultKVStore, Encrypted: encryptedKVStore };

/**
 * The same key may stand in both stores, so only kind and key together identify an entry, as in
 * "Plain/a" and "Encrypted/a". The value is missing for encrypted entries.
 */
type Entry = { key: string; kind: keyof typeof stores; value?: string | boolean };

/** The secrets of the encrypted store are not for show: of those there is only the name. */
const readEntries = (): Entry[] => [
  ...defaultKVStore.getAllKeys().map((key) => ({
    key,
    kind: 'Plain' as const,
    // A phone reads a stored "false" as an empty text.
    value: defaultKVStore.getString(key) || defaultKVStore.getBoolean(key),
  })),
  ...encryptedKVStore.getAllKeys().map((key) => ({ key, kind: 'Encrypted' as const })),
];

/**
 * A missing value shows as nothing, while a stored false shows as the word "false". Booleans get a
 * colour of their own, which tells them from a text of the same letters.
 */
const Value = ({ value }: Pick<Entry, 'value'>) => (
  <Text variant="label14" numberOfLines={2} color={typeof value === 'boolean' ? 'alertDanger' : 'inkPrimary'}>
    {value === undefined ? '' : String(value)}
  </Text>
);

const Row = ({ entry, isOdd, onPress }: { entry: Entry; isOdd: boolean; onPress: () => void }) => (
  <TouchableHighlight
    flexDirection="row"
    gap="s"
    px="m"
    py="s"
    borderRadius="none"
    bg={isOdd ? 'canvasSecondary' : 'canvasPrimary'}
    onPress={onPress}
  >
    <Box flex={1}>
      <Text variant="label14">{entry.key}</Text>
    </Box>
    <Box flex={1}>
      <Value value={entry.value} />
    </Box>
  </TouchableHighlight>
);

/**
 * Each label in lower case must be a field of Entry, since that is how its value is found: "Kind"
 * reads entry.kind. The cast hides a mismatch from the type checker, so rename both together.
 */
function Details({ entry, onDelete, onClose }: { entry: Entry; onDelete: () => void; onClose: () => void }) {
  return (
    <Box p="m" gap="s">
      {(['Key', 'Kind', 'Value'] as const).map((label) => (
        <Box key={label} flexDirection="row" gap="s">
          <Box width={56}>
            <Text variant="label14" color="inkTertiary">
              {label}
            </Text>
          </Box>
          <Box flex={1}>
            <Value value={entry[label.toLowerCase() as keyof Entry]} />
          </Box>
        </Box>
      ))}
      <Button variant="danger" onPress={onDelete}>
        Delete
      </Button>
      <Button variant="secondary" onPress={onClose}>
        Close
      </Button>
    </Box>
  );
}

/** What the app keeps on this device. */
export default function StorageManagerScreen() {
  useNavigationHeader({ navigation: useNavigation(), title: 'Storage Manager' });
  // Passed as a function, readEntries runs only for the first render. What other code writes later
  // doesn't appear until a deletion reads the stores again.
  const [entries, setEntries] = useState(readEntries);

  const open = (entry: Entry) =>
    BottomSheetService.show({
      renderContent: ({ close }) => (
        <Details
          entry={entry}
          onClose={close}
          onDelete={() => {
            close();
            stores[entry.kind].delete(entry.key);
            // The snapshot doesn't follow the stores, so without this the deleted row would stay
            // in the list.
            setEntries(readEntries());
          }}
        />
      ),
    });

  return (
    <ScreenContainer safeAreaTop={false}>
      <StyledFlatList
        data={entries}
        keyExtractor={({ key, kind }) => `${kind}/${key}`}
        renderItem={({ item, index }) => <Row entry={item} isOdd={index % 2 === 1} onPress={() => open(item)} />}
      />
    </ScreenContainer>
  );
}
