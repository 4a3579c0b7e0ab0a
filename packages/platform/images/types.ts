export type Picture = {
  /** A file on phones; in the browser the picture itself, which outlives a reload. */
  uri: string;
  width: number;
  height: number;
};

/** In this order. With only a width or a height the other follows; `quality` lies between 0 and 1. */
export type PictureChanges = {
  crop?: { originX: number; originY: number; width: number; height: number };
  width?: number;
  height?: number;
  quality?: number;
};
