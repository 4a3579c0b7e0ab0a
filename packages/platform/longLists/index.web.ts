import { InteractionManager } from 'react-native-web';

/** How many milliseconds of a frame waiting work may take. */
const SHARE = 8;

/**
 * Lists draw their next rows when the browser is idle, and it never is while a wheel turns: with a share of each frame
 * they don't wait for that.
 */
export const drawRowsWhileScrolling = (): void => InteractionManager.setDeadline(SHARE);
