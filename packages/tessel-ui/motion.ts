/** Milliseconds. Motion is short, and only opacity and transforms move. */
export const duration = { press: 100, change: 200, enter: 280, exit: 200, calm: 120 } as const;
