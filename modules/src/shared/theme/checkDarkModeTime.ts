/** Night runs from one minute past eight in the evening to six in the morning, by the device's clock. */
export function checkDarkModeTime(now = new Date()): boolean {
  const at = (hour: number) => new Date(now).setHours(hour, 0);
  return now.getTime() > at(20) || now.getTime() < at(6);
}
