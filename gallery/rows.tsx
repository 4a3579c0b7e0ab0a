/*
 * Shows list rows with their icons, values and decorations, then rows being edited, a row with
 * long texts, and dividers. Two small helpers build the coin icon and the price change, which are
 * handed to the rows as ready elements. Presses do nothing, so the page holds no state.
 */
import { Notification } from 'packages/icons/Notification';
import { User } from 'packages/icons/User';
import { Box, Cell, Divider, Text, useTheme } from 'packages/tessel-ui';
import { Group, Page, say } from './parts';

const noop = () => {};

/**
 * The fill is a plain hex colour and so goes through style, while the letter takes its colour from
 * a theme name. A radius of "full" on equal sides of 32 makes a circle.
 */
const coin = (letter: string, fill: string) => (
  <Box
    width={32}
    height={32}
    borderRadius="full"
    alignItems="center"
    justifyContent="center"
    style={{ backgroundColor: fill }}
  >
    <Text color="staticLight" variant="label14" fontFamily="NeueHaasGroteskDisplayPro">
      {letter}
    </Text>
  </Box>
);

/**
 * Arrow and colour depend on the flag alone, never on the text, so the percentage is passed
 * without a sign: change('0,74%', false) shows a downward arrow before 0,74% in the danger colour.
 */
const change = (percent: string, isUp: boolean) => (
  <Text variant="label12" color={isUp ? 'alertSuccess' : 'alertDanger'} mt={2}>
    {isUp ? '▲' : '▼'} {percent}
  </Text>
);

/**
 * Spread into three rows, which then add their own props. The same icon element can appear in
 * several places because React elements are not changed after creation.
 */
const bitcoin = { icon: coin('B', '#C4660F'), title: 'Bitcoin', description: 'BTC' };

export default function Rows() {
  // Needed where a colour value is passed directly, as for the user icon and the second divider.
  const { colors } = useTheme();
  // The negative margin of 16 pulls the rows out into the side padding of the page. The rows being
  // edited have no press handler of their own, only one on their decoration, whereas the row with
  // a text button has both. The long row has a plain string as supporting value where the first
  // two pass an element.
  return (
    <Page>
      <Group title={say('Rows', 'Baris')}>
        <Box mx={-16}>
          <Cell {...bitcoin} onPress={noop} value="Rp1.842.350.000" supportingValue={change('1,86%', true)} />
          <Cell
            testIDProps={{ cell: 'row-eth' }}
            icon={coin('E', '#5566B8')}
            title="Ethereum"
            label={say('Earn 3,2%', 'Earn 3,2%')}
            description="ETH"
            onPress={noop}
            value="Rp62.415.000"
            supportingValue={change('0,74%', false)}
          />
          <Cell
            variant="cell-24"
            icon={<Notification />}
            title={say('Price alerts', 'Notifikasi harga')}
            onPress={noop}
            decoration={{ variant: 'icon-button' }}
          />
          <Cell
            variant="cell-24"
            icon={<User color={colors.inkPrimary} />}
            title={say('Identity verification', 'Verifikasi identitas')}
            description={say('Usually done within a day', 'Biasanya selesai dalam 1 hari')}
            onPress={noop}
            decoration={{ variant: 'text-button', buttonText: say('Continue', 'Lanjutkan'), onPress: noop }}
          />
        </Box>
      </Group>
      <Group title={say('Editing', 'Menyunting')}>
        <Box mx={-16}>
          <Cell {...bitcoin} decoration={{ variant: 'edit-remove', onPress: noop }} />
          <Cell {...bitcoin} decoration={{ variant: 'edit-add', onPress: noop }} />
        </Box>
      </Group>
      <Group title={say('Long texts', 'Teks panjang')}>
        <Box mx={-16}>
          <Cell
            icon={coin('W', '#7748C9')}
            title="Wrapped Liquid Staked Ether on a second chain"
            description="WSTETH on a chain with quite a long name"
            onPress={noop}
            value="Rp123.456.789.012,34"
            supportingValue="0,12345678 WSTETH"
          />
        </Box>
      </Group>
      <Group title={say('Dividers', 'Pembatas')}>
        <Divider />
        <Divider height={1} backgroundColor={colors.outline} />
      </Group>
    </Page>
  );
}
