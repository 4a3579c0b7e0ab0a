/*
 * Offers logged-in customers a button to request a coin, and draws nothing for guests. What a
 * press does is up to the owner, which passes the handler in.
 */
import { CactusEmptyStateIcon } from 'modules/shared/states/CactusEmptyStateIcon';
import { useAuth } from 'packages/auth/useAuth';
import { useTranslation } from 'packages/i18n';
import { Box, Button, Text } from 'packages/tessel-ui';

/** For customers who have come to the end of the list without finding their coin. */
export function RequestTokenFooter({ onPressRequest }: { onPressRequest: () => void }) {
  const { t } = useTranslation();
  const { isLoggedIn } = useAuth();
  // Must stay below the hooks: React needs them to run in the same order on each render, also when
  // the customer logs in or out meanwhile.
  if (!isLoggedIn) return null;
  return (
    <Box alignItems="center" px="m" py="xl" gap="m">
      <CactusEmptyStateIcon width={140} height={100} aria-hidden />
      <Text variant="label14" fontFamily="Inter-SemiBold" textAlign="center">
        {t('market.listing.request_scroll.title')}
      </Text>
      <Button variant="secondary" onPress={onPressRequest}>
        {t('market.listing.request_scroll.cta')}
      </Button>
    </Box>
  );
}
