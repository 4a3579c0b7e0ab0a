/*
 * Gathers the app's smaller controls on one page: switches, checkmarks, checkboxes, page dots,
 * cards, loading shimmers, shrinking figures and settings rows. One boolean ties most of the
 * choices together, so a single press shows several controls changing at once. The rest take a
 * handler that does nothing, or none at all.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { Shimmer } from 'modules/shared/cards/Shimmer';
import { TouchableCard } from 'modules/shared/cards/TouchableCard';
import { Checkmark } from 'modules/shared/controls/Checkmark';
import { DynamicFontSizeText } from 'modules/shared/controls/DynamicFontSizeText';
import { PageIndicatorDots } from 'modules/shared/controls/PageIndicatorDots';
import { SimpleCheckbox } from 'modules/shared/controls/SimpleCheckbox';
import { Switch } from 'modules/shared/controls/Switch';
import { ModalHeader } from 'modules/shared/header/ModalHeader';
import { SettingsListRow } from 'modules/shared/header/SettingsListRow';
import { Bank } from 'packages/icons';
import { Box, Separator, Text } from 'packages/tessel-ui';
import { useState } from 'react';
import { Group, Page, say } from './parts';

/**
 * Without data of its own; it is there so that a control which uses queries finds a provider above
 * it.
 */
const client = new QueryClient();
/**
 * For controls that want a handler where the page has nothing to do.
 */
const noop = () => {};

export default function Controls() {
  // Shared by both switches, two of the checkmarks and the first checkbox. The second switch and
  // the second checkmark show the opposite, so on and off can be seen side by side; that switch
  // ignores the value it is handed and flips this one instead.
  const [isOn, setIsOn] = useState(true);
  // Belongs to the dots alone: clicking one moves the mark and turns no real page.
  const [page, setPage] = useState(1);
  // The same label on three checkboxes, so that only their state differs: live, with an error, and
  // disabled.
  const agree = say('I agree', 'Saya setuju');
  // The checkbox with the error stays unchecked whatever is pressed, so its message remains in
  // view. Likewise the figures share one variant and a box 200 wide: the short one shows the
  // normal size, the long ones how the text is made to fit.
  return (
    <QueryClientProvider client={client}>
      <ModalHeader onClose={noop} />
      <Page>
        <Group title={say('Choices', 'Pilihan')}>
          <Box flexDirection="row" gap="m" alignItems="center">
            <Switch value={isOn} onChange={setIsOn} accessibilityLabel="Switch" />
            <Switch value={!isOn} onChange={() => setIsOn(!isOn)} accessibilityLabel="Switch" />
            <Checkmark checked={isOn} />
            <Checkmark checked={!isOn} size={16} />
            <Checkmark checked size={16} />
          </Box>
          <SimpleCheckbox value={isOn} onChange={setIsOn} label={agree} />
          <SimpleCheckbox
            value={false}
            onChange={noop}
            label={agree}
            error={say('Agree to go on', 'Setujui dulu untuk lanjut')}
          />
          <SimpleCheckbox value disabled label={agree} />
          <PageIndicatorDots totalPage={4} activePage={page} onClickPage={setPage} />
        </Group>
        <Group title={say('Cards', 'Kartu')}>
          <TouchableCard onPress={noop}>
            <Bank />
            <Text flex={1} ml="s">
              {say('Bank transfer', 'Transfer bank')}
            </Text>
          </TouchableCard>
          <Shimmer alignSelf="flex-start">
            <Text variant="h2">Rp100.173</Text>
          </Shimmer>
          <Separator />
          <Shimmer alignSelf="flex-start" pauseDuration={2000}>
            <Text variant="h2">Rp100.173</Text>
          </Shimmer>
        </Group>
        <Group title={say('Figures that fit', 'Angka yang muat')}>
          <Box width={200}>
            <DynamicFontSizeText variant="h1" text="Rp1.842" />
            <DynamicFontSizeText variant="h1" text="Rp1.842.350.000,12345678" />
            <DynamicFontSizeText variant="h1" text="Rp1.842.350.000" enableObfuscation />
          </Box>
        </Group>
        <Group title={say('Settings', 'Pengaturan')}>
          <Box mx={-16}>
            <SettingsListRow onPress={noop}>{say('Language', 'Bahasa')}</SettingsListRow>
            <SettingsListRow onPress={noop} disabled>
              {say('Devices', 'Perangkat')}
            </SettingsListRow>
            <SettingsListRow onPress={noop} renderArrow={false}>
              {say('Log out', 'Keluar')}
            </SettingsListRow>
          </Box>
        </Group>
      </Page>
    </QueryClientProvider>
  );
}
