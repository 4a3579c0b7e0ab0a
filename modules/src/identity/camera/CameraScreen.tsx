/*
 * Takes one photo and hands it to whoever opened the screen. A press on the shutter takes the
 * picture, compresses it and lets the mask work on it; the result then goes either to the preview
 * or, with skipPreview, straight to the caller. The photo state decides what is drawn: with a
 * photo the preview, without one the live camera, and that only while the screen is focused.
 * Retaking clears the photo, which mounts the camera again.
 */
import { useIsFocused } from '@react-navigation/native';
import { useMount } from 'modules/shared/controls/useMount';
import { useCloseItself } from 'modules/shared/screen/useCloseItself';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { coverWhile } from 'packages/components/popup/coverWhile';
import { Back } from 'packages/icons';
import { useBackKey } from 'packages/platform/backKey';
import type { CameraHandle, Lens } from 'packages/platform/camera/types';
import { errorMonitor } from 'packages/platform/errorMonitor';
import { changePicture, type Picture } from 'packages/platform/images';
import { Box, SnackbarService } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import {
  K_TRACKING_DOVRA_PAGE_CAMERA_COMPRESS_IMAGE,
  K_TRACKING_DOVRA_PAGE_CAMERA_COMPRESS_IMAGE_FAILED,
  K_TRACKING_DOVRA_PAGE_CAMERA_CROP_IMAGE,
  K_TRACKING_DOVRA_PAGE_CAMERA_CROP_IMAGE_FAILED,
  K_TRACKING_DOVRA_PAGE_CAMERA_TAKE_PHOTO,
  K_TRACKING_DOVRA_PAGE_CAMERA_TAKE_PHOTO_ERROR,
} from 'packages/tracking/events';
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CameraPage } from './CameraPage';
import { ContentAwareCamera } from './ContentAwareCamera';
import { FlipButton } from './FlipButton';
import { IdentityCardMask } from './masks/IdentityCardMask';
import { PhotoPreview } from './PhotoPreview';
import { ShutterButton } from './ShutterButton';

/**
 * Handed to changePicture when a fresh photo is compressed.
 */
const QUALITY = 0.8;

/** Fills the screen with the camera until the customer has a photo that they like. */
export default function CameraScreen() {
  const { t, route } = useCommonProps<'CameraScreen'>();
  const { MaskComponent = IdentityCardMask, title, previewTitle, skipPreview, onTakePicture, onCancel } = route.params;
  const { initialCameraType = 'back', hideFlipButton } = route.params;
  const isFocused = useIsFocused();
  const { bottom } = useSafeAreaInsets();
  const tracking = useTracking();
  const close = useCloseItself();
  // Set only while the camera is mounted, so it is null during the preview and after the screen
  // has gone. The error path of takePhoto relies on that.
  const camera = useRef<CameraHandle>(null);
  // Also the key of ContentAwareCamera: a flip mounts a new one, whose live flag starts at false,
  // so the shutter stays disabled until the other lens is ready.
  const [lens, setLens] = useState<Lens>(initialCameraType);
  const [photo, setPhoto] = useState<Picture>();
  // The next press may come before the screen is drawn again, and nobody wants two photos of one opening.
  const isBusy = useRef(false);

  // The callback returns onCancel and does not call it, just as an effect returns its cleanup.
  useMount(() => onCancel);

  // The picture has to be handed over before the screen closes. Closing leads to onCancel, which
  // would otherwise reject the promise in CameraService.show before it had its picture.
  const accept = (picture: Picture) => {
    onTakePicture(picture);
    close();
  };
  // Goes back one step at a time: from the preview to the camera, and from the camera out of the
  // screen. The button and the back key share it.
  const leave = () => (photo ? setPhoto(undefined) : close());
  useBackKey(leave);

  // A failure here costs only the smaller size: the picture goes on as it was taken.
  const compress = async (taken: Picture) => {
    tracking.logEvent(K_TRACKING_DOVRA_PAGE_CAMERA_COMPRESS_IMAGE);
    try {
      return await changePicture(taken.uri, { quality: QUALITY });
    } catch {
      tracking.logEvent(K_TRACKING_DOVRA_PAGE_CAMERA_COMPRESS_IMAGE_FAILED);
      return taken;
    }
  };
  // Unlike compress, this throws on failure, so takePhoto ends in its snackbar and no picture
  // without the mask's work is accepted. A mask that has no manipulatePicture passes the picture
  // through.
  const finish = async (picture: Picture) => {
    if (!MaskComponent.manipulatePicture) return picture;
    tracking.logEvent(K_TRACKING_DOVRA_PAGE_CAMERA_CROP_IMAGE);
    try {
      return await MaskComponent.manipulatePicture(picture);
    } catch (error) {
      errorMonitor.captureException(error);
      tracking.logEvent(K_TRACKING_DOVRA_PAGE_CAMERA_CROP_IMAGE_FAILED);
      throw error;
    }
  };

  const takePhoto = async () => {
    if (isBusy.current) return;
    isBusy.current = true;
    tracking.logEvent(K_TRACKING_DOVRA_PAGE_CAMERA_TAKE_PHOTO);
    try {
      const picture = await coverWhile(async () => finish(await compress(await camera.current!.takePicture())));
      if (skipPreview) accept(picture);
      else setPhoto(picture);
    } catch (error) {
      tracking.logEvent(K_TRACKING_DOVRA_PAGE_CAMERA_TAKE_PHOTO_ERROR, { error: String(error) });
      // Whoever has closed the camera meanwhile wants no photo any more.
      if (camera.current) SnackbarService.show({ type: 'danger', description: t('camera.failed.snackbar') });
    } finally {
      isBusy.current = false;
    }
  };

  return (
    <CameraPage Icon={Back} onLeave={leave} testID="btn-back">
      {photo && (
        <PhotoPreview photo={photo} title={previewTitle} onRetake={() => setPhoto(undefined)} onSubmit={accept} />
      )}
      {isFocused && !photo && (
        <ContentAwareCamera key={lens} ref={camera} lens={lens}>
          {(isLive) => (
            <>
              <Box pointerEvents="none" style={StyleSheet.absoluteFill}>
                <MaskComponent title={title} />
              </Box>
              <Box position="absolute" left={0} right={0} alignItems="center" style={{ bottom: bottom + 24 }}>
                <ShutterButton disabled={!isLive} onPress={() => void takePhoto()} />
                {hideFlipButton ? null : <FlipButton onPress={() => setLens(lens === 'back' ? 'front' : 'back')} />}
              </Box>
            </>
          )}
        </ContentAwareCamera>
      )}
    </CameraPage>
  );
}
