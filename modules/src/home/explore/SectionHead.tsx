import { useTranslation } from 'packages/i18n';
import { Box, Button, Text } from 'packages/tessel-ui';

/** The title of a part of the page, and the way to all of it. */
export function SectionHead({ title, onPressSeeAll }: { title: string; onPressSeeAll: () => void }) {
  const { t } = useTranslation();
  return (
    <Box flexDirection="row" alignItems="center" justifyContent="space-between" pl="m" pr="xs">
      <Text flex={1} variant="h3" accessibilityRole="header">
        {title}
      </Text>
      <Button
        variant="tertiary"
        height={36}
        onPress={onPressSeeAll}
        aria-label={`${t('discover.cta.see_all')}: ${title}`}
      >
        {t('discover.cta.see_all')}
      </Button>
    </Box>
  );
}
