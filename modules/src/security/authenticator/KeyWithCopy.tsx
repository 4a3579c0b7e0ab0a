/*
 * Shows a key in a monospaced, selectable text beside a button that saves it to the clipboard. The
 * text may shrink below its natural width, as minWidth is 0, so a long key leaves room for the
 * button.
 */
import { useTranslation } from 'packages/i18n';
import { Copy } from 'packages/icons';
import { Box, IconButton, Text } from 'packages/tessel-ui';
import { useClipboard } from 'packages/utils';

/** The key, to be copied or typed. */
export function KeyWithCopy({ value }: { value: string }) {
  const { t } = useTranslation();
  const { save } = useClipboard();
  return (
    <Box flexDirection="row" alignItems="center" alignSelf="stretch" gap="xs">
      <Text flex={1} minWidth={0} variant="label14" fontFamily="IBMPlexMono-Regular" selectable testID="lbl-gauth-key">
        {value}
      </Text>
      <IconButton
        accessibilityLabel={t('settings.gauth.copy_key.label')}
        onPress={() => void save(value)}
        testID="btn-copy"
      >
        <Copy />
      </IconButton>
    </Box>
  );
}
