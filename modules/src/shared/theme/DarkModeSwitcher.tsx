/*
 * Lists the three theme modes as radio buttons and applies a choice at once, without a separate
 * step to confirm. The theme itself lives in `useTheme`; the local selection only marks the
 * pressed button.
 */
import { useTranslation } from 'packages/i18n';
import { Box, Divider, RadioButton, SnackbarService, Text, useTheme } from 'packages/tessel-ui';
import { useState } from 'react';
import { ThemePreview } from './ThemePreview';

/**
 * `mode` is what the theme knows, `key` the part used in translation keys: "auto" reads
 * `settings.dark_mode.automatic.title`. `as const` keeps the literals from which `Mode` is
 * derived.
 */
const options = [
  { mode: 'auto', key: 'automatic' },
  { mode: 'light', key: 'light' },
  { mode: 'dark', key: 'dark' },
] as const;

type Mode = (typeof options)[number]['mode'];

/** Changes the theme at the first press. */
export function DarkModeSwitcher({ successCallback }: { successCallback?: () => void }) {
  const { t } = useTranslation();
  const { colors, themeMode, changeTheme } = useTheme();
  // Read once at mount; a theme mode outside the list selects "auto".
  const [selected, setSelected] = useState<Mode>(() => options.find(({ mode }) => mode === themeMode)?.mode ?? 'auto');

  const handleChange = (mode: Mode) => {
    setSelected(mode);
    changeTheme(mode);
    // May close the sheet around this component. The snackbar can still follow because it goes
    // through a service, not through this component's own output.
    successCallback?.();
    // `mode` comes from a button built from `options`, so a match exists.
    const { key } = options.find((option) => option.mode === mode)!;
    SnackbarService.show({ type: 'success', description: t(`settings.dark_mode.snack_bar.${key}`) });
  };

  return (
    <Box accessibilityRole="radiogroup">
      <RadioButton.Group value={selected} onValueChange={handleChange}>
        {options.map(({ mode, key }) => (
          <Box key={mode}>
            <RadioButton.Item value={mode} testID={`rb-theme-${mode}`}>
              <Box flexDirection="row" alignItems="center" gap="m">
                <ThemePreview mode={mode} />
                <Box flexShrink={1}>
                  <Text variant="label14" fontFamily="Inter-SemiBold">
                    {t(`settings.dark_mode.${key}.title`)}
                  </Text>
                  <Text variant="label12" color="inkTertiary" mt={2}>
                    {t(`settings.dark_mode.${key}.description`)}
                  </Text>
                </Box>
              </Box>
            </RadioButton.Item>
            <Box mx="m">
              <Divider height={1} backgroundColor={colors.outline} />
            </Box>
          </Box>
        ))}
      </RadioButton.Group>
    </Box>
  );
}
