/** Does what can wait until a typed digit stands on the screen. On phones the system itself draws what is typed. */
export const afterPaint = (work: () => void): void => work();
