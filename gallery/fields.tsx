/*
 * Shows the text inputs of packages/tessel-ui in different variants and states, followed by two
 * search bars. Each input goes through Field, which keeps the typed text in its own state, so
 * typing in one sample leaves the others as they are. The search bars bypass Field: one is held at
 * an empty string, the other follows state kept by the page.
 */
import { Wallet } from 'packages/icons/Wallet';
import { SearchBar, TextInput } from 'packages/tessel-ui';
import { type ComponentProps, useState } from 'react';
import { Group, Page, say } from './parts';

/**
 * Takes text out of the props, so TextInput gets it only as value. A sample without text starts as
 * an empty string, never as undefined.
 */
function Field({ text = '', ...props }: { text?: string } & ComponentProps<typeof TextInput>) {
  // text is read on the first render only; passing another one later doesn't change what the input
  // shows.
  const [value, setValue] = useState(text);
  // The spread comes first, so a value or handler passed by a sample can't replace the ones tied
  // to this state.
  return <TextInput {...props} value={value} onChangeText={setValue} onClearPress={() => setValue('')} />;
}

export default function Fields() {
  // Starts filled, so the second bar can be compared with the first, whose handler drops what is
  // typed.
  const [search, setSearch] = useState('btc');
  const address = say('Recipient address', 'Alamat penerima');
  return (
    <Page>
      <Group title={say('Fields', 'Isian')}>
        <Field
          title={say('Address name', 'Nama alamat')}
          placeholder={say('For example: main wallet', 'Contoh: Wallet utama')}
          testID="input-name"
        />
        <Field
          title={say('Address name', 'Nama alamat')}
          text="Wallet utama"
          message={say('Only you see it.', 'Hanya kamu yang melihatnya.')}
        />
        <Field
          title={address}
          variant="clear"
          text="bc1q8c6…k2p4x"
          style={{ fontFamily: 'IBMPlexMono-Regular' }}
          state="error"
          errorMessage={say(
            'This is no address on the Bitcoin network.',
            'Alamat ini tidak sesuai dengan jaringan Bitcoin.',
          )}
          testID="input-address"
        />
        <Field title={say('Network', 'Jaringan')} variant="dropdown" text="Bitcoin" />
        <Field
          title={say('Wallet', 'Wallet')}
          variant="dropdown"
          LeftIcon={<Wallet />}
          placeholder={say('Choose', 'Pilih')}
        />
        <Field title={say('Amount', 'Nominal')} variant="button" text="1 000 000" />
        <Field title={say('Note', 'Catatan')} multiline placeholder={say('Optional', 'Opsional')} />
        <Field
          title={say('Owner', 'Nama pemilik')}
          text="Ayu Lestari"
          disabled
          message={say('Follows your verified identity.', 'Mengikuti identitas terverifikasi.')}
        />
      </Group>
      <Group title={say('Search', 'Cari')}>
        <SearchBar value="" onChangeText={() => {}} placeholder={say('Search crypto', 'Cari kripto')} />
        <SearchBar value={search} onChangeText={setSearch} placeholder={say('Search crypto', 'Cari kripto')} />
      </Group>
    </Page>
  );
}
