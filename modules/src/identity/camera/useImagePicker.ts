import { navigationService } from 'packages/navigation';
import type { Picture } from 'packages/platform/images';
import { useCallback, useRef } from 'react';
import type { CameraOptions } from './types';

/** Lets a customer take one photo. Whoever closes the camera without one makes `show` reject. */
export const CameraService = {
  show: (options: CameraOptions = {}) =>
    new Promise<{ picture: Picture }>((resolve, reject) => {
      void navigationService.pushEach('CameraScreen', {
        ...options,
        onTakePicture: (picture) => resolve({ picture }),
        // After a picture it changes nothing any more.
        onCancel: () => reject(),
      });
    }),
};

/** The camera for one place in the app. The second press of a double one ends like a camera that was closed at once. */
export function useImagePicker(options?: CameraOptions) {
  const latest = useRef(options);
  latest.current = options;
  const isOpen = useRef(false);
  const show = useCallback(async () => {
    if (isOpen.current) return Promise.reject();
    isOpen.current = true;
    try {
      return await CameraService.show(latest.current);
    } finally {
      isOpen.current = false;
    }
  }, []);
  return { show };
}
