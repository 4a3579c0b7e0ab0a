/** Fingers are wide, and the ring is not. */
const REACH = 12;

/** The slice under a finger. `start` and `end` tell parts of the whole turn, clockwise from the top. */
export function sliceAt<Arc extends { start: number; end: number }>(
  arcs: Arc[],
  { x, y }: { x: number; y: number },
  inner: number,
  outer: number,
): Arc | undefined {
  const distance = Math.hypot(x, y);
  if (distance < inner - REACH || distance > outer + REACH) return undefined;
  const turn = (Math.atan2(x, -y) / (2 * Math.PI) + 1) % 1;
  return arcs.find(({ start, end }) => turn >= start && turn < end);
}
