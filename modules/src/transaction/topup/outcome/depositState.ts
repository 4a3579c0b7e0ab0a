type Known = {
  /** Whether the exchange still waits for the money; undefined as long as it hasn't said. */
  isAwaited?: boolean;
  /** Whether the history tells of it; undefined as long as nobody has looked. */
  hasArrived?: boolean;
  /** Whether the time to pay is over, by the clock of this device. */
  isTimeOver: boolean;
};

/** "gone" ended within its time, and nobody says how: called off elsewhere, or paid a moment ago. */
type DepositState = 'open' | 'paid' | 'expired' | 'gone';

/** What has become of a deposit. Nobody who may have paid is told that it has expired. */
export function depositState({ isAwaited, hasArrived, isTimeOver }: Known): DepositState {
  if (hasArrived) return 'paid';
  if (isAwaited !== false || hasArrived === undefined) return 'open';
  return isTimeOver ? 'expired' : 'gone';
}
