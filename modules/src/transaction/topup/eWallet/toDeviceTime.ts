/**
 * A moment that the exchange names, as this device's clock will show it. That clock may be wrong: a countdown by it would
 * end while the e-wallet still asks for the money. `now` is the exchange's own time in the same answer.
 */
export function toDeviceTime(moment: string | undefined, now: string | undefined): string | undefined {
  const time = Date.parse(moment ?? '');
  if (Number.isNaN(time)) return undefined;
  const lead = Date.now() - Date.parse(now ?? '');
  return new Date(time + (Number.isNaN(lead) ? 0 : lead)).toISOString();
}
