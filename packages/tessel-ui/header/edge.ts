/** Headers of phones keep 16 points free at their sides: an icon button's own air goes into them. */
export const EDGE = -8;
