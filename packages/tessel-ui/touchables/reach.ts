/** Side of the smallest area that a finger finds with ease. */
export const MIN_TARGET = 44;

/** The hit slop that lets a drawing of this height answer like one of full size. */
export function reachOf(height: unknown) {
  const missing = typeof height === 'number' ? Math.max(0, MIN_TARGET - height) / 2 : 0;
  return missing ? { top: missing, bottom: missing } : undefined;
}
