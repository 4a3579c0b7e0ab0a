/*
 * Fetches the user's details, splits the devices into the phone in hand and the others, and shows
 * each as a card. Only the others get a handler for removal. A press on it logs the event and
 * starts the mutation, which then invalidates the device query, so the list changes through a new
 * answer from the server and is not edited here.
 */
import { useNavigation } from '@react-navigation/native';
import { BasicErrorView } from 'modules/shared/states/BasicErrorView';
import { useQueryUserDetail } from 'packages/account';
import { getDeviceIdWithFallback } from 'packages/auth/user';
import { RefreshControl, ScreenContainer } from 'packages/components';
import { LoadingCircle } from 'packages/components/loaders';
import { useLoadingPopup } from 'packages/components/popup/useLoadingPopup';
import { StyledScrollView } from 'packages/components/screen/themedLists';
import { useTranslation } from 'packages/i18n';
import { useGroupQuery } from 'packages/network';
import { Box, Text, useNavigationHeader } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import { K_TRACKING_DOVRA_PAGE_USER_DEVICES_CLICK_DELETE_DEVICE } from 'packages/tracking/events';
import { useMemo } from 'react';
import { DeviceItem } from './DeviceItem';
import { splitDevices } from './logic';
import { useMutateDeleteDevice } from './useMutateDeleteDevice';

/** The phones that are signed in to the account. */
export default function UserDeviceScreen() {
  const { t } = useTranslation();
  const { logEvent } = useTracking();
  const { isRefresh, refetchAll } = useGroupQuery();
  const { data: user, isLoading, refetch } = useQueryUserDetail();
  const { mutate: remove, isPending } = useMutateDeleteDevice();
  // The cards share this one mutation, so one flag serves them all. It stays true beyond the
  // deletion itself, until the invalidation that follows has finished.
  useLoadingPopup(isPending);
  // Recomputed only when the list of devices changes; the phone's own id is read at that moment.
  // Before the first answer the list is `undefined`, which `splitDevices` takes as empty.
  const { current, others } = useMemo(() => splitDevices(user?.devices, getDeviceIdWithFallback()), [user?.devices]);
  useNavigationHeader({ navigation: useNavigation(), title: t('settings.device_list.title') });

  // The early returns come after all hooks, which have to run in the same order at every render.
  if (isLoading) {
    return (
      <ScreenContainer safeAreaTop={false} alignItems="center" justifyContent="center">
        <LoadingCircle />
      </ScreenContainer>
    );
  }
  // A refresh that fails keeps the list; the customer has been told.
  if (!user) return <BasicErrorView retry={refetch} />;
  // The phone in hand may be missing from the list; its label then stands without a card. The
  // second label appears only if there are other devices.
  return (
    <ScreenContainer safeAreaTop={false}>
      <StyledScrollView
        bg="canvasPrimary"
        contentContainerStyle={{ paddingHorizontal: 16, paddingBottom: 100 }}
        refreshControl={<RefreshControl refreshing={isRefresh} onRefresh={refetchAll} />}
      >
        <SectionLabel>{t('settings.device_list.section_title.current_device')}</SectionLabel>
        {current ? <DeviceItem device={current} /> : null}
        {others.length > 0 ? (
          <>
            <SectionLabel>{t('settings.device_list.section_title.other_devices')}</SectionLabel>
            <Box gap="s">
              {others.map((device) => (
                <DeviceItem
                  key={device.device_id}
                  device={device}
                  onDelete={() => {
                    logEvent(K_TRACKING_DOVRA_PAGE_USER_DEVICES_CLICK_DELETE_DEVICE);
                    remove({ deviceId: device.device_id });
                  }}
                />
              ))}
            </Box>
          </>
        ) : null}
      </StyledScrollView>
    </ScreenContainer>
  );
}

/**
 * Being a `const`, it is not yet set while the lines above are first evaluated; that works because
 * the screen reads it only when it renders.
 */
const SectionLabel = ({ children }: { children: string }) => (
  <Text variant="label12" fontFamily="Inter-SemiBold" color="inkTertiary" mt="xl" mb="m" accessibilityRole="header">
    {children}
  </Text>
);
