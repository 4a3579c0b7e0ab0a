import type { Curve, RowEffects } from './types';

/** The option on which a wheel comes to rest. Exactly between two it is the upper one. */
export function positionAt(offset: number, itemHeight: number, count: number): number {
  const way = Math.min(Math.max(0, offset), (count - 1) * itemHeight);
  const position = Math.floor(way / itemHeight);
  return position + (Math.floor(way - position * itemHeight) > itemHeight / 2 ? 1 : 0);
}

/** A row that turns away covers less, and those further out move up to it. */
export function curveOf(itemHeight: number, visibleRest: number, { opacity, scale, tilt }: RowEffects): Curve {
  const steps = Array.from({ length: visibleRest + 1 }, (_, index) => index + 1);
  const lost = (step: number) => itemHeight * (1 - Math.cos(tilt(step)));
  const shift = (step: number) =>
    steps.slice(0, step - 1).reduce((sum, inner) => sum + lost(inner), 0) + lost(step) / 2;
  /** From the lowest row to the highest. */
  const curve = (below: (step: number) => number, middle: number, above: (step: number) => number) => [
    ...steps.map(below).reverse(),
    middle,
    ...steps.map(above),
  ];
  return {
    distance: curve(
      (step) => -step,
      0,
      (step) => step,
    ),
    opacity: curve(opacity, 1, opacity),
    scale: curve(scale, 1, scale),
    tilt: curve(tilt, 0, tilt),
    shift: curve(shift, 0, (step) => -shift(step)),
  };
}
