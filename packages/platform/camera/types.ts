import type { Picture } from 'packages/platform/images/types';
import type { Ref } from 'react';

export type Lens = 'front' | 'back';
export type CameraHandle = { takePicture: () => Promise<Picture> };

export type CameraProps = {
  ref?: Ref<CameraHandle>;
  lens: Lens;
  /** Its lamp is on, where it has one. */
  isLampOn?: boolean;
  /** The picture is live, and can be taken. */
  onReady: () => void;
  /** There is no camera here, or the customer does not lend it; whether asking once more can help. */
  onRefused: (canAskAgain: boolean) => void;
  /** Takes the text of each code in the picture, again and again while it is in view. */
  onCode?: (text: string) => void;
};
