/*
 * Puts `DarkModeSwitcher` in a sheet with a heading and a button to decline. Both ways out call
 * the same `close`, so the caller is not told whether a theme was chosen. Nothing here checks the
 * hour or earlier offers; whoever opens the sheet decides that.
 */
import { useTranslation } from 'packages/i18n';
import { Box, Button, Text } from 'packages/tessel-ui';
import { DarkModeSwitcher } from './DarkModeSwitcher';

/** Offers the dark theme at night; a choice closes the offer. */
export function DarkModeBottomSheetContent({ close }: { close: () => void }) {
  const { t } = useTranslation();
  return (
    <Box pb="m">
      <Box px="m" pb="m" borderBottomWidth={1} borderColor="outline">
        <Text variant="h3" textAlign="center" accessibilityRole="header">
          {t('dark_mode.bottom_sheet.title')}
        </Text>
        <Text variant="label14" color="inkSecondary" textAlign="center" mt="xs">
          {t('dark_mode.bottom_sheet.description')}
        </Text>
      </Box>
      <DarkModeSwitcher successCallback={close} />
      <Button variant="tertiary" onPress={close} containerProps={{ mx: 'm', mt: 's' }} testID="display_skip_change">
        {t('dark_mode.bottom_sheet.cta')}
      </Button>
    </Box>
  );
}
