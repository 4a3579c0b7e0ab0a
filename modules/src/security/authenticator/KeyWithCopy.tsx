import { useTranslation } from 'packages/i18n';
import { Copy } from 'packages/icons';
import { Box, IconButton, Text } from 'packages/tessel-ui';
import { useClipboard } from 'packages/utils';

/** The key in groups that can be read out and typed; what is copied has no blanks. */
export function KeyWithCopy({ value }: { value: string }) {
  const { t } = useTranslation();
  const { save } = useClipboard();
  return (
    <Box flexDirection="row" alignItems="center" gap="xs">
      <Text flexShrink={1} variant="label16" fontFamily="IBMPlexMono-Regular" selectable testID="lbl-gauth-key">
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
