/**
 * Holds one size and imports nothing, so using it loads no component.
 */
export const RING_SIZE = 160;
