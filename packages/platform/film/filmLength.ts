type Frames = { ip?: number; op?: number; fr?: number };

/** Milliseconds from the first frame to the last; nothing for a document that is no film. */
export function filmLength(film: object | null | undefined): number | undefined {
  const { ip = Number.NaN, op = Number.NaN, fr = Number.NaN } = (film ?? {}) as Frames;
  const length = ((op - ip) / fr) * 1000;
  return Number.isFinite(length) && length > 0 ? length : undefined;
}
