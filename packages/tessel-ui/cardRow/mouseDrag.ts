import type { RefObject } from 'react';
import type { FlatList } from 'react-native';

/** Phones move a row by finger, with or without a mouse. */
export function useMouseDrag(_row: RefObject<FlatList | null>, _step: number): void {}
