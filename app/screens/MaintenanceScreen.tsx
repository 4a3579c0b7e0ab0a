/*
 * Polls the maintenance modes once a second and shows a still page until the list comes back
 * empty. Then it stops holding the customer and resets the navigation, to the lock screen or the
 * main stack, as soon as the page is in focus.
 */
import { useIsFocused } from '@react-navigation/native';
import { HelpCenterTouchableCard } from 'modules/shared/maintenance/HelpCenterTouchableCard';
import { MaintenanceIcon } from 'modules/shared/maintenance/MaintenanceIcon';
import { useQueryMaintenanceModes } from 'modules/shared/maintenance/useQueryMaintenanceModes';
import { useIsAppLocked } from 'packages/auth';
import { ScreenContainer } from 'packages/components';
import { StyledScrollView } from 'packages/components/screen/themedLists';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { useHoldCustomer } from 'packages/navigation/browserBack';
import { Box, Text } from 'packages/tessel-ui';
import { useEffect, useRef } from 'react';

const POLL_MS = 1000;

/** Holds the app while the exchange is being worked on, and leaves by itself. */
export default function MaintenanceScreen() {
  const { t } = useTranslation();
  const isFocused = useIsFocused();
  const isLocked = useIsAppLocked();
  const { data, isFetched } = useQueryMaintenanceModes({ queryKey: 'app.maintenance_mode', refetchInterval: POLL_MS });
  // Before the first answer `data` is undefined and would count as an empty list, so `isFetched`
  // keeps the page from leaving at once.
  const isOver = isFetched && (data?.length ?? 0) === 0;
  // A ref, since setting it needs no render: a later change of focus or lock runs the effect
  // again, and a second reset must not follow the first.
  const hasLeft = useRef(false);
  useHoldCustomer(!isOver);

  useEffect(() => {
    if (!isOver || !isFocused || hasLeft.current) return;
    hasLeft.current = true;
    void navigationService.reset(isLocked ? 'LockPinScreen' : 'MainStack');
  }, [isOver, isFocused, isLocked]);

  return (
    <ScreenContainer>
      <StyledScrollView contentContainerStyle={{ flexGrow: 1 }}>
        <Box flex={1} alignItems="center" justifyContent="center" px="m" gap="m">
          <MaintenanceIcon />
          <Text variant="h2" textAlign="center" accessibilityRole="header">
            {t('maintenance.title')}
          </Text>
          <Text variant="label14" color="inkSecondary" textAlign="center">
            {t('maintenance.description')}
          </Text>
          <HelpCenterTouchableCard />
        </Box>
      </StyledScrollView>
    </ScreenContainer>
  );
}
