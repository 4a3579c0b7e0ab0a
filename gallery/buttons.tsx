/*
 * Shows each button variant in four states, then a few sizes. A list of variants with their labels
 * drives the page, and one component draws the states for each entry, so a new variant needs only
 * a new line in the list.
 */
import { Box, Button, Text, TouchableOpacity } from 'packages/tessel-ui';
import type { ComponentProps } from 'react';
import { Group, Page, say } from './parts';

type ButtonProps = ComponentProps<typeof Button>;

/**
 * The variant serves as the title and the React key of its group too, so it may stand here only
 * once. Labels may repeat.
 */
const variants: [NonNullable<ButtonProps['variant']>, string][] = [
  ['primary', say('Continue', 'Lanjutkan')],
  ['secondary', say('Change amount', 'Ubah nominal')],
  ['tertiary', say('Change amount', 'Ubah nominal')],
  ['success', say('Buy BTC', 'Beli BTC')],
  ['danger', say('Delete address', 'Hapus alamat')],
  ['text-button', say('See all', 'Lihat semua')],
  ['underlined-button', say('Terms', 'Syarat')],
  ['3rd-party-button', say('Continue with Google', 'Lanjut dengan Google')],
];

const noop = () => {};

/**
 * Plain, highlighted, loading and disabled, in that order. The caller's props are spread first, so
 * the state set after them wins.
 */
function States({ label, ...props }: ButtonProps & { label: string }) {
  // Two buttons need 300 and a gap, three need 450 and two gaps: a row 400 wide holds two, which
  // grow to fill it.
  const half = { flexGrow: 1, flexBasis: 150 } as const;
  return (
    <Box flexDirection="row" flexWrap="wrap" gap="s">
      <Button {...props} containerProps={half} onPress={noop}>
        {label}
      </Button>
      <Button {...props} containerProps={half} onPress={noop} highlightEffectEnabled>
        {label}
      </Button>
      <Button {...props} containerProps={half} onPress={noop} loading disabled>
        {label}
      </Button>
      <Button {...props} containerProps={half} onPress={noop} disabled>
        {label}
      </Button>
    </Box>
  );
}

export default function Buttons() {
  return (
    <Page>
      {variants.map(([variant, label]) => (
        <Group key={variant} title={variant}>
          <States variant={variant} label={label} />
        </Group>
      ))}
      <Group title={say('Sizes', 'Ukuran')}>
        <Box flexDirection="row" gap="s" alignItems="center">
          <Button height={32} textProps={{ variant: 'label12' }} onPress={noop}>
            {say('Small', 'Kecil')}
          </Button>
          <Button variant="secondary" height={undefined} onPress={noop}>
            {say('As its label', 'Seperti teksnya')}
          </Button>
          <TouchableOpacity onPress={noop} hitSlop={12}>
            <Text color="productPrimary" fontFamily="Inter-SemiBold">
              {say('A text', 'Teks')}
            </Text>
          </TouchableOpacity>
        </Box>
      </Group>
    </Page>
  );
}
