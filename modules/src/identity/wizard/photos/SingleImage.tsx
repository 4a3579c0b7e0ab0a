/*
 * Shows one photo field of the wizard and takes a photo from the camera to the exchange. A press
 * goes through preOnClick to the camera, and the photo taken is shrunk, uploaded and handed to the
 * form through onChange. The field keeps no photo of its own: what it shows is the value that
 * comes back from the form. A failed upload clears that value.
 */
import { useMutation } from '@tanstack/react-query';
import { useLoadingPopup } from 'packages/components/popup/useLoadingPopup';
import { errorMonitor } from 'packages/platform/errorMonitor';
import { changePicture, type Picture } from 'packages/platform/images';
import { Box, Button, Image, Text, TouchableOpacity } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import {
  K_TRACKING_DOVRA_RESIZE_IMAGE,
  K_TRACKING_DOVRA_START_UPLOAD_IMAGE,
  K_TRACKING_DOVRA_UPLOAD_IMAGE_FAILED,
  K_TRACKING_DOVRA_UPLOAD_IMAGE_SUCCESS,
} from 'packages/tracking/events';
import type { CameraOptions } from '../../camera/types';
import { useImagePicker } from '../../camera/useImagePicker';
import type { SentPhoto } from '../types';
import { AddRoundedIcon } from './AddRoundedIcon';

type Props = CameraOptions & {
  label: string;
  placeholder: string;
  /**
   * Undefined shows the placeholder and the plus; a photo shows the picture with a button to
   * replace it.
   */
  value: SentPhoto | undefined;
  /**
   * May run twice for one photo, first with the address and then with a local copy, and runs with
   * undefined when sending fails.
   */
  onChange: (photo: SentPhoto | undefined) => void;
  error?: string;
  /** Sends the photo, and gives back the address where the exchange keeps it. */
  onUpload: (photo: Picture) => Promise<string | undefined>;
  /** Runs before the camera, which it opens. */
  preOnClick: (open: () => void) => void;
  /**
   * The picture gets the same id with -sent at its end.
   */
  testID: string;
};

/** A photo that is sent as soon as it is taken, and shown as the exchange has it. */
export function SingleImage({
  label,
  placeholder,
  value,
  onChange,
  error,
  onUpload,
  preOnClick,
  testID,
  ...camera
}: Props) {
  const tracking = useTracking();
  // What is left of the props after the named ones is the camera options.
  const { show } = useImagePicker(camera);

  const { mutate: send, isPending } = useMutation({
    mutationFn: async ({ uri }: Picture) => {
      tracking.logEvent(K_TRACKING_DOVRA_RESIZE_IMAGE);
      // Shrunk before it is sent, so onUpload receives the smaller picture and not the one from
      // the camera.
      const photo = await changePicture(uri, { width: 1024, quality: 0.5 });
      tracking.logEvent(K_TRACKING_DOVRA_START_UPLOAD_IMAGE);
      const address = await onUpload(photo);
      tracking.logEvent(K_TRACKING_DOVRA_UPLOAD_IMAGE_SUCCESS);
      if (!address) return;
      // Set before the copy is made, so the field holds the photo even when copying fails.
      onChange({ picture: { uri: address } });
      // A copy shows at once each time, and where the address is good for a while only.
      try {
        // Has a catch of its own, since an error here would otherwise reach onError and clear a
        // photo that has already been sent.
        onChange({ picture: await changePicture(address) });
      } catch {
        // The failure itself may name the address, which leads to the photo.
        errorMonitor.captureMessage('A photo that was sent could not be copied');
      }
    },
    // Covers a failure in resizing as well as in uploading, since both run inside mutationFn.
    onError: (failure) => {
      errorMonitor.captureException(failure);
      tracking.logEvent(K_TRACKING_DOVRA_UPLOAD_IMAGE_FAILED);
      // Also drops an earlier photo that was to be replaced, so the form does not go on with the
      // old one.
      onChange(undefined);
    },
  });
  // The popup stays until the copy is finished too, because the mutation is pending until then.
  useLoadingPopup(isPending);

  const takePhoto = async () => {
    // A picker that fails counts as one that was closed without a photo: nothing is sent and the
    // value stays.
    const taken = await show().catch(() => undefined);
    if (taken) send(taken.picture);
  };
  // The camera opens only when preOnClick calls the function it is given, so the caller can show
  // instructions first.
  const start = () => preOnClick(() => void takePhoto());
  return (
    <Box mb="xl">
      <Text variant="label14" fontFamily="Inter-SemiBold" mb="xs" aria-hidden>
        {label}
      </Text>
      <TouchableOpacity
        height={137}
        borderWidth={1}
        borderStyle="dashed"
        borderColor="productPrimary"
        borderRadius="s"
        px="m"
        flexDirection={value ? 'row' : 'column'}
        alignItems="center"
        justifyContent="center"
        gap="m"
        onPress={start}
        accessibilityLabel={label}
        testID={testID}
      >
        {value ? (
          <>
            <Image source={value.picture.uri} width={125} height={105} contentFit="contain" testID={`${testID}-sent`} />
            <Box flex={1}>
              <Button variant="secondary" onPress={start}>
                Reupload
              </Button>
            </Box>
          </>
        ) : (
          <>
            <AddRoundedIcon />
            <Text variant="label14" color="inkSecondary" textAlign="center">
              {placeholder}
            </Text>
          </>
        )}
      </TouchableOpacity>
      {error ? (
        <Text variant="label12" color="alertDanger" mt="xxs" role="alert">
          {error}
        </Text>
      ) : null}
    </Box>
  );
}
