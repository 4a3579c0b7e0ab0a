import { useTranslation } from 'packages/i18n';
import { Box, Text } from 'packages/tessel-ui';

/** Short sentences, one under the other. */
export function Bullets({ of: keys }: { of: string[] }) {
  const { t } = useTranslation();
  return keys.map((key) => (
    <Box key={key} flexDirection="row" gap="xs" py="xxxs">
      <Text variant="label14" color="inkSecondary">
        •
      </Text>
      <Text flex={1} variant="label14" color="inkSecondary">
        {t(key)}
      </Text>
    </Box>
  ));
}
