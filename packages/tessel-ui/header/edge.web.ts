/** The browser's header ends at the screen's edge. */
export const EDGE = 8;
