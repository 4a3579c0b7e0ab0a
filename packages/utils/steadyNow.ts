/** More than two clocks drift apart by themselves. */
const DRIFT_MS = 1000;

let difference = Date.now() - performance.now();
let lead = difference;

/**
 * The time by which waits and ages are measured, in milliseconds. It starts as the date, and never goes back when the customer
 * sets that. The system's own steady clock rests while a phone sleeps: what the date gains on it has passed, too.
 */
export function steadyNow(): number {
  const steady = performance.now();
  const gain = Date.now() - steady - difference;
  if (Math.abs(gain) > DRIFT_MS) {
    difference += gain;
    lead += Math.max(0, gain);
  }
  return Math.floor(steady + lead);
}
