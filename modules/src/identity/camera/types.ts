import type { Lens } from 'packages/platform/camera/types';
import type { Picture } from 'packages/platform/images';
import type { ComponentType } from 'react';

/** Lies over the live picture, and shows where to hold what is photographed. */
export type CameraMask = ComponentType<{ title?: string }> & {
  /** The last word on the picture, before anybody sees it. */
  manipulatePicture?: (picture: Picture) => Promise<Picture>;
};

export type CameraOptions = {
  /** Without one, a frame for an identity card. */
  MaskComponent?: CameraMask;
  /** Stands on the mask. */
  title?: string;
  /** Asks whether the photo is good. */
  previewTitle?: string;
  initialCameraType?: Lens;
  hideFlipButton?: boolean;
  /** The photo goes on as soon as it is taken: whoever wants it asks in their own way whether it is good. */
  skipPreview?: boolean;
};

export type CameraScreenParams = CameraOptions & {
  onTakePicture: (picture: Picture) => void;
  /** The camera has closed, with or without a picture. */
  onCancel: () => void;
};
