import { useColumnWidth } from 'packages/utils/useColumnWidth';

/** A tab among the others, and the picture of its page. */
export const K_W3W_TAB_HEIGHT = 240;
export const useTabWidth = () => useColumnWidth() / 2 - 24;
