import type { RefObject } from 'react';
import type { FlatList } from 'react-native';

type Row = { getScrollableNode: () => unknown; scrollToOffset?: FlatList['scrollToOffset'] };

/** Phones move a row by finger, with or without a mouse. */
export function useMouseDrag(_row: RefObject<Row | null>, _step?: number): void {}
