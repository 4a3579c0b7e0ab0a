/*
 * Takes one photo for whoever opened the route, and hands it over through the callbacks in the
 * route's parameters. A single state drives the screen: the camera reports that it is ready or
 * refused, and the shutter works only while the state is 'live'. A refusal replaces mask and
 * shutter with a message and a button, which mounts the camera anew or opens the app's settings.
 * After a photo the screen goes back by itself; after a failure it stays open for another try.
 */
import { useIsFocused } from '@react-navigation/native';
import { useMount } from 'modules/shared/controls/useMount';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { ScreenContainer } from 'packages/components';
import { Back } from 'packages/icons';
import { Camera } from 'packages/platform/camera';
import type { CameraHandle } from 'packages/platform/camera/types';
import { hasAppSettings, openAppSettings } from 'packages/platform/settings';
import { Box, Button, IconButton, SnackbarService, Text } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import {
  K_TRACKING_DOVRA_PAGE_CAMERA_TAKE_PHOTO,
  K_TRACKING_DOVRA_PAGE_CAMERA_TAKE_PHOTO_ERROR,
} from 'packages/tracking/events';
import { useCallback, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ShutterButton } from './ShutterButton';

/**
 * After 'refused' the app may ask again; after 'refusedForGood' the customer is sent to the
 * settings. Where the app can't open those, both states offer the retry button.
 */
type State = 'starting' | 'live' | 'busy' | 'refused' | 'refusedForGood';

/** Fills the screen with the camera until a photo is taken. */
export default function CameraScreen() {
  const { t, colors, navigationService, route } = useCommonProps<'CameraScreen'>();
  const { MaskComponent, title, initialCameraType = 'back', onTakePicture, onCancel } = route.params;
  const isFocused = useIsFocused();
  const { top, bottom } = useSafeAreaInsets();
  const tracking = useTracking();
  const camera = useRef<CameraHandle>(null);
  const [state, setState] = useState<State>('starting');
  // Serves as the camera's key: raising it discards the old instance and mounts a new one. The
  // message stays up until that one reports that it is ready.
  const [attempt, setAttempt] = useState(0);
  const isRefused = state === 'refused' || state === 'refusedForGood';

  // The returned function is the clean-up, so onCancel runs when the screen unmounts, after a
  // photo too.
  useMount(() => onCancel);
  const onReady = useCallback(() => setState('live'), []);
  const onRefused = useCallback((canAskAgain: boolean) => setState(canAskAgain ? 'refused' : 'refusedForGood'), []);

  const takePhoto = async () => {
    // Disables the shutter while a photo is being taken. Success never resets this, since the
    // screen is about to close.
    setState('busy');
    tracking.logEvent(K_TRACKING_DOVRA_PAGE_CAMERA_TAKE_PHOTO);
    try {
      // The picture must be handed over before going back: closing calls onCancel, which would
      // reject the promise in CameraService if it were still open. A missing camera throws here
      // too, and ends in the catch.
      onTakePicture(await camera.current!.takePicture());
      await navigationService.back();
    } catch (error) {
      tracking.logEvent(K_TRACKING_DOVRA_PAGE_CAMERA_TAKE_PHOTO_ERROR, { error: String(error) });
      setState('live');
      // Whoever has closed the camera meanwhile wants no photo any more.
      if (camera.current) SnackbarService.show({ type: 'danger', description: t('camera.failed.snackbar') });
    }
  };

  // Without focus the camera isn't rendered at all, and it mounts again when the screen regains
  // focus.
  return (
    <ScreenContainer
      bg="staticDark"
      safeAreaTop={false}
      safeAreaBottom={false}
      statusBarProps={{ backgroundColor: colors.staticDark }}
    >
      {isFocused && (
        <Camera key={attempt} ref={camera} lens={initialCameraType} onReady={onReady} onRefused={onRefused} />
      )}
      {isRefused ? (
        <Box flex={1} justifyContent="center" px="xl">
          <Text variant="h2" color="staticLight" textAlign="center" accessibilityRole="header">
            {t('camera.refused.title')}
          </Text>
          <Text variant="label14" color="staticLight" textAlign="center" mt="xs" mb="xl">
            {t('camera.refused.desc')}
          </Text>
          {state === 'refused' || !hasAppSettings ? (
            <Button onPress={() => setAttempt(attempt + 1)} testID="btn-camera-retry">
              {t('camera.refused.retry.cta')}
            </Button>
          ) : (
            <Button onPress={() => void openAppSettings()} testID="btn-camera-settings">
              {t('camera.refused.settings.cta')}
            </Button>
          )}
        </Box>
      ) : (
        <>
          <Box pointerEvents="none" style={StyleSheet.absoluteFill}>
            <MaskComponent title={title} />
          </Box>
          <Box position="absolute" left={0} right={0} alignItems="center" style={{ bottom: bottom + 24 }}>
            <ShutterButton disabled={state !== 'live'} onPress={() => void takePhoto()} />
          </Box>
        </>
      )}
      <Box position="absolute" left={8} style={{ top: top + 8 }}>
        <IconButton
          highlightColor="staticDarkHighlightCanvas"
          onPress={() => void navigationService.back()}
          accessibilityLabel={t('camera.close.label')}
          testID="btn-back"
        >
          <Back color={colors.staticLight} />
        </IconButton>
      </Box>
    </ScreenContainer>
  );
}
