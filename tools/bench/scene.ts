import type { Stage } from './stage.ts';

/** What was measured, and what it should be. */
export type Figure = { value: number; unit: string; goal: number; isMet: boolean };

/** Opens an exchange of its own, with that many coins, for a customer to whom something happens. */
export type Scene = (open: (coins?: number) => Promise<Stage>) => Promise<Figure[]>;

export const atMost = (goal: number, unit: string, value: number): Figure => ({
  value,
  unit,
  goal,
  isMet: value <= goal,
});
