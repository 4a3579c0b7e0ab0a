/** How far the device's clock is ahead of UTC: 7 in Jakarta. JavaScript counts minutes, and the other way round. */
export const timezoneOffsetInHours = (): number => 0 - new Date().getTimezoneOffset() / 60;
