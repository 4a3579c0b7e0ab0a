/*
 * Draws a picture, a title and a description, with room below for `children`. The list of all
 * plans puts a button there; the screen of one asset passes nothing, having its own button under
 * the list.
 */
import { CactusEmptyStateIcon } from 'modules/shared/states/CactusEmptyStateIcon';
import { useTranslation } from 'packages/i18n';
import { Box, Text } from 'packages/tessel-ui';
import type { ReactNode } from 'react';

/** In place of a list of plans that is known to be empty. */
export function NoPlans({ children }: { children?: ReactNode }) {
  const { t } = useTranslation();
  return (
    <Box alignItems="center" px="xl" py="xxl">
      <CactusEmptyStateIcon width={281} height={200} aria-hidden />
      <Text variant="h3" textAlign="center" mt="m">
        {t('dca.asset_page.empty.title')}
      </Text>
      <Text color="inkSecondary" textAlign="center" mt="xs">
        {t('dca.asset_page.empty.desc')}
      </Text>
      {children}
    </Box>
  );
}
