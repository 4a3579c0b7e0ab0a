/*
 * Lists what the current theme offers: a line in each text variant, a square with each shadow, and
 * a swatch, name and value for each colour. The three groups read the keys of the theme itself, so
 * a variant or colour added there turns up here without a change to this page.
 */
import { Box, Text, useTheme } from 'packages/tessel-ui';
import type { ColorToken, ShadowVariant, TextVariant } from 'packages/tessel-ui/theme/theme';
import { Group, Page, say } from './parts';

export default function Tokens() {
  // Object.keys and Object.entries type their keys as plain strings, hence the casts below; they
  // rest on the names coming from the theme itself.
  const { colors, theme } = useTheme();
  return (
    <Page>
      <Group title={say('Texts', 'Teks')}>
        {Object.keys(theme.textVariants).map((variant) => (
          <Text key={variant} variant={variant as TextVariant}>
            {variant} Rp1.842.350.000
          </Text>
        ))}
      </Group>
      <Group title={say('Shadows', 'Bayangan')}>
        <Box flexDirection="row" gap="l">
          {Object.keys(theme.shadowVariants).map((variant) => (
            <Box
              key={variant}
              shadowVariant={variant as ShadowVariant}
              bg="canvasElevation"
              borderRadius="s"
              width={64}
              height={64}
            />
          ))}
        </Box>
      </Group>
      <Group title={say('Colours', 'Warna')}>
        {Object.entries(colors).map(([name, value]) => (
          <Box key={name} flexDirection="row" alignItems="center" gap="s">
            <Box
              bg={name as ColorToken}
              width={56}
              height={28}
              borderRadius="xxs"
              borderWidth={1}
              borderColor="canvasOutline"
            />
            <Text flex={1}>{name}</Text>
            <Text variant="label12" fontFamily="IBMPlexMono-Regular" color="inkTertiary">
              {value}
            </Text>
          </Box>
        ))}
      </Group>
    </Page>
  );
}
