/*
 * Always undefined, typed so that callers still check for it.
 */
import type { ICloud } from './types';

export const iCloud = undefined as ICloud | undefined;
