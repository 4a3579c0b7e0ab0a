import { reloadOnce } from 'packages/platform/reload';
import { type ComponentType, lazy as reactLazy } from 'react';

type Loader = () => Promise<{ default: ComponentType }>;

/**
 * A screen that is loaded when it is first opened. After a release, a tab that is still open asks for chunks that are
 * gone: the page then reloads once, and only if that does not help the screen's error page shows.
 */
export const lazy = (load: Loader) => reactLazy(() => load().catch(reloadOnce));
