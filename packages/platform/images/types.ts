export type Picture = {
  /** A file on phones; in the browser the picture itself, which outlives a reload. */
  uri: string;
  width: number;
  height: number;
};
