/*
 * Shows pills, checkboxes and radio buttons, some live and some fixed in one state. The live ones
 * keep their choice in React state on this page, where a press can be tried out; those without a
 * handler are there for their looks alone. Nothing chosen here reaches beyond the page.
 */
import { Filter } from 'packages/icons/Filter';
import { Box, Checkbox, CheckboxState, Pills, RadioButton, RadioButtonState, Text } from 'packages/tessel-ui';
import { type ComponentProps, useState } from 'react';
import { Group, Page, say } from './parts';

const { CHECKED } = CheckboxState;

/**
 * Returns the pills without a box around them, so the row they stand in sets their spacing. Names
 * are keys as well as labels and have to differ from each other.
 */
function Chips({ names, ...props }: { names: string[] } & ComponentProps<typeof Pills>) {
  // Kept per instance, so the two rows of chips don't affect each other. The first name is chosen
  // at the start.
  const [chosen, choose] = useState(names.slice(0, 1));
  // Decides what a press does. With All chosen, pressing Buy gives All and Buy if many are
  // allowed, and just Buy if not. Pressing a chosen name again removes it in the first case, even
  // when it is the last, and changes nothing in the second.
  const many = props.behavior === 'multiple-select';
  return names.map((name) => (
    <Pills
      key={name}
      {...props}
      selected={chosen.includes(name)}
      onPress={() =>
        choose(many && chosen.includes(name) ? chosen.filter((one) => one !== name) : many ? [...chosen, name] : [name])
      }
    >
      {name}
    </Pills>
  ));
}

/**
 * The props come last, so a caller can override these defaults, as the rows with the wider gap do.
 */
const Row = (props: ComponentProps<typeof Box>) => (
  <Box flexDirection="row" flexWrap="wrap" alignItems="center" gap="xs" {...props} />
);

export default function Choices() {
  const [box, setBox] = useState<CheckboxState>(CHECKED);
  // Only price has an entry at first; news gets one when it is pressed. Each change copies the
  // record, so the other boxes keep their state.
  const [boxes, setBoxes] = useState<Record<string, CheckboxState>>({ price: CHECKED });
  // Drives the radio buttons only: choosing dark here doesn't change the theme of the gallery.
  const [mode, setMode] = useState('light');
  const names = [say('All', 'Semua'), say('Buy', 'Beli'), say('Sell', 'Jual')];
  return (
    <Page>
      <Group title={say('Chips', 'Pil')}>
        <Row>
          <Chips names={names} />
          <Pills disabled>{say('Closed', 'Tutup')}</Pills>
        </Row>
        <Row>
          <Chips names={names} behavior="multiple-select" />
        </Row>
        <Row>
          <Pills behavior="dropdown" onPress={() => {}}>
            {say('Asset', 'Aset')}
          </Pills>
          <Pills LeftIcon={Filter} leftIconProps={{ width: 16, height: 16 }} onPress={() => {}}>
            {say('Filter', 'Saring')}
          </Pills>
          <Pills selected selectedPillColor="productPrimary" selectedTextColor="staticLight" onPress={() => {}}>
            {say('Solid', 'Penuh')}
          </Pills>
        </Row>
      </Group>
      <Group title={say('Checkboxes', 'Kotak centang')}>
        <Row gap="l">
          <Checkbox testID="checkbox" state={box} onChange={setBox} />
          <Checkbox />
          <Checkbox state={CHECKED} color="alertSuccess" size={24} />
          <Checkbox state={CHECKED} disabled />
          <Checkbox disabled />
        </Row>
        <Box mx={-16}>
          <Checkbox.Group value={boxes} onValueChange={(value, state) => setBoxes({ ...boxes, [value]: state })}>
            <Checkbox.Item value="price">
              <Text ml="m">{say('Price alerts', 'Notifikasi harga')}</Text>
            </Checkbox.Item>
            <Checkbox.Item value="news" buttonPosition="leading">
              <Text flex={1} mr="m">
                {say('I have read the terms', 'Saya sudah membaca syaratnya')}
              </Text>
            </Checkbox.Item>
          </Checkbox.Group>
        </Box>
      </Group>
      <Group title={say('One of many', 'Satu pilihan')}>
        <Row gap="l">
          <RadioButton status={RadioButtonState.CHECKED} />
          <RadioButton status={RadioButtonState.UNCHECKED} />
          <RadioButton status={RadioButtonState.CHECKED} disabled />
        </Row>
        <Box mx={-16}>
          <RadioButton.Group value={mode} onValueChange={setMode}>
            <RadioButton.Item value="light" testID="radio-light">
              <Text>{say('Light', 'Terang')}</Text>
            </RadioButton.Item>
            <RadioButton.Item value="dark">
              <Text>{say('Dark', 'Gelap')}</Text>
            </RadioButton.Item>
            <RadioButton.Item value="auto" disabled>
              <Text>{say('As the device', 'Ikuti perangkat')}</Text>
            </RadioButton.Item>
          </RadioButton.Group>
        </Box>
      </Group>
    </Page>
  );
}
