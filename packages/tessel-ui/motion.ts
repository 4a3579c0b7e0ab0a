import { cubicBezier } from 'react-native-reanimated';

/** Milliseconds. Motion is short, and only opacity and transforms move. */
export const duration = { press: 100, change: 200, enter: 280, exit: 200, calm: 120 } as const;

export const easing = { in: cubicBezier(0.2, 0, 0, 1), out: cubicBezier(0.4, 0, 1, 1) };
