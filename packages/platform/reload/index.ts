/** A phone carries all of its screens, so a screen that fails to load is a fault that a restart would not mend. */
export const reloadOnce = (error: unknown): never => {
  throw error;
};

/** Starts the app anew; the native side does it when the app has left the screen. */
export { restart, restart as reload } from './restart';
