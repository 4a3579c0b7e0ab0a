import type { ReactElement } from 'react';

export type SvgPictureProps = {
  /** The drawing itself. */
  xml: string;
  width: number;
  height: number;
  /** For the parts that are drawn in the current colour. */
  color?: string;
  /** Shown when the drawing cannot be read. */
  fallback?: ReactElement;
};
