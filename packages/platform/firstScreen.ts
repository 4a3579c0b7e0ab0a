let resolve = () => {};

/** Fulfilled when the first screen is up: whatever that screen does not need waits for this. */
export const firstScreen = new Promise<void>((fulfil) => {
  resolve = fulfil;
});

export const firstScreenIsUp = () => resolve();
