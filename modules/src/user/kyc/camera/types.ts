import type { Lens } from 'packages/platform/camera/types';
import type { Picture } from 'packages/platform/images';
import type { ComponentType } from 'react';

/** Lies over the live picture, and shows where to hold what is photographed. */
export type CameraMask = ComponentType<{ title?: string }>;

export type CameraOptions = {
  MaskComponent: CameraMask;
  /** Stands on the mask. */
  title?: string;
  initialCameraType?: Lens;
};

export type CameraScreenParams = CameraOptions & {
  onTakePicture: (picture: Picture) => void;
  /** The camera has closed, with or without a picture. */
  onCancel: () => void;
};
