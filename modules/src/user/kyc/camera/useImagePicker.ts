import { navigationService } from 'packages/navigation';
import type { Picture } from 'packages/platform/images';
import { useMemo } from 'react';
import type { CameraOptions } from './types';

/** Lets a customer take one photo. Whoever closes the camera without one makes `show` reject. */
export const CameraService = {
  show: (options: CameraOptions) =>
    new Promise<{ picture: Picture }>((resolve, reject) => {
      void navigationService.push('CameraScreen', {
        ...options,
        onTakePicture: (picture) => resolve({ picture }),
        // After a picture it changes nothing any more.
        onCancel: () => reject(),
      });
    }),
};

export function useImagePicker(options: CameraOptions) {
  return useMemo(() => ({ show: () => CameraService.show(options) }), [options]);
}
