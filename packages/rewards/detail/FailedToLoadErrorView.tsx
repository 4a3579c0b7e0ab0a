/*
 * Fills the page with a drawing, a message and a way to retry when a campaign fails to load. It
 * takes no props: the retry goes through `useGroupQuery`, not through a callback from the screen.
 */
import { LoadingCircle } from 'packages/components/loaders';
import { DroppedIceCream } from 'packages/components/states/DroppedIceCream';
import { useTranslation } from 'packages/i18n';
import { useGroupQuery } from 'packages/network';
import { Box, Button, Text } from 'packages/tessel-ui';

/** In place of a campaign that could not be read. */
export function FailedToLoadErrorView() {
  const { t } = useTranslation();
  // While a refetch is under way a spinner takes the place of the button, so a second press cannot
  // start another one.
  const { isRefresh, refetchAll } = useGroupQuery();
  return (
    <Box flex={1} alignItems="center" justifyContent="center" p="xl">
      <DroppedIceCream aria-hidden />
      <Text variant="h3" textAlign="center" accessibilityRole="header" mt="xl">
        {t('reward.error.load.title')}
      </Text>
      <Text color="inkSecondary" textAlign="center" mt="xs" mb="xl">
        {t('reward.error.load.description')}
      </Text>
      {isRefresh ? (
        <LoadingCircle />
      ) : (
        <Button variant="secondary" width={160} onPress={() => void refetchAll()} testID="btn-retry">
          {t('reward.error.load.cta')}
        </Button>
      )}
    </Box>
  );
}
