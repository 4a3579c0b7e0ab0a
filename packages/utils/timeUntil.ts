/** Hours, minutes and seconds until a moment; zeros once it has come. */
export function timeUntil(moment: number, now = Date.now()): string[] {
  const seconds = Math.max(0, Math.floor((moment - now) / 1000));
  const parts = [Math.floor(seconds / 3600), Math.floor(seconds / 60) % 60, seconds % 60];
  return parts.map((part) => String(part).padStart(2, '0'));
}
