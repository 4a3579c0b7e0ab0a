/*
 * Shows list controls: a search header, a list that can be pulled to refresh, radio options, rows
 * of details and an embedded web page. Search text and the chosen channel live in Lists, while the
 * refresh state stays in Refreshed, so a pull doesn't render the whole page again.
 */
import { LabelValue } from 'modules/shared/rows/LabelValue';
import {
  FloatingButton,
  RadioOptionsList,
  RefreshControl,
  SearchHeader,
  TouchableList,
  WebViewAutoHeight,
} from 'packages/components';
import { ArrowDown } from 'packages/icons';
import { Box, Text } from 'packages/tessel-ui';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { Group, Page, say } from './parts';

const noop = () => {};

/**
 * Nothing is loaded; a timer stands for the work. The fixed height makes the rows scroll inside
 * the page, and the button stays put because it is a sibling of the ScrollView.
 */
function Refreshed() {
  const [isRefreshing, setRefreshing] = useState(false);
  const refresh = () => {
    setRefreshing(true);
    // setTimeout passes its third argument on, so this calls setRefreshing(false) after 1500 ms
    // and ends the spinner.
    setTimeout(setRefreshing, 1500, false);
  };
  return (
    <Box height={280} mx={-16}>
      <ScrollView refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={refresh} />}>
        {['Bitcoin', 'Ethereum', 'Solana', 'Dogecoin', 'Cardano', 'Polkadot', 'Tron'].map((name) => (
          <TouchableList key={name} p="m" borderBottomWidth={1} borderColor="outline" onPress={noop}>
            <Text variant="label14">{name}</Text>
          </TouchableList>
        ))}
      </ScrollView>
      <FloatingButton text={say('New on Dovra', 'Baru di Dovra')} Icon={ArrowDown} onPress={noop} />
    </Box>
  );
}

/**
 * value is what the state stores and what selectedValue is compared with, so it has to be unique;
 * title is only shown.
 */
const channels = [
  { title: 'WhatsApp', value: 'wa', testID: 'radio-wa' },
  { title: 'SMS', value: 'sms', testID: 'radio-sms' },
];

export default function Lists() {
  const [search, setSearch] = useState('');
  // Both radio lists read and set this one value, so a choice in either moves the mark in both. It
  // starts on the first option.
  const [channel, setChannel] = useState<string>('wa');
  return (
    <Page>
      <Group title={say('Search', 'Pencarian')}>
        <Box mx={-16}>
          <SearchHeader value={search} onChangeText={setSearch} onPressCancel={noop} autoFocus={false} />
        </Box>
      </Group>
      <Group title={say('Pull to refresh', 'Tarik untuk memuat ulang')}>
        <Refreshed />
      </Group>
      <Group title={say('One of a few', 'Satu pilihan')}>
        <RadioOptionsList options={channels} selectedValue={channel} onChange={({ value }) => setChannel(value)} />
        <RadioOptionsList
          variant="list"
          options={channels}
          selectedValue={channel}
          onChange={({ value }) => setChannel(value)}
        />
      </Group>
      <Group title={say('Details', 'Rincian')}>
        <Box>
          <LabelValue label={say('Price per BTC', 'Harga per BTC')} value="Rp1.842.350.000" />
          <LabelValue label={say('Fee', 'Biaya')} value="- Rp2.318" isValueBold />
          <LabelValue
            label={say('Transaction ID', 'ID transaksi')}
            value="0x52ab88f1c3d94e6fa0b7c1d2e3f4a5b691fe"
            isAbleToCopyValue
          />
          <LabelValue label={say('Total', 'Total bayar')} value="Rp1.000.000" isLabelBold isValueBold />
        </Box>
      </Group>
      <Group title={say('A web page inside', 'Halaman web di dalam')}>
        <WebViewAutoHeight source={{ html: '<h2>Terms</h2><p>A page of the web.</p>' }} style={{ height: 120 }} />
      </Group>
    </Page>
  );
}
