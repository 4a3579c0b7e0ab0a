import { NavigationContext } from '@react-navigation/native';
import { placeOfTyping } from 'packages/platform/keyboard';
import { type ComponentRef, type RefObject, useContext, useEffect, useId } from 'react';
import type { View } from 'react-native';

type Control = { view: RefObject<unknown>; isInView: () => boolean };

const controls = new Set<Control>();
/** Upper edges of the sheets that are open. */
const sheets = new Map<string, number>();
const listeners = new Set<() => void>();

/** Calls back once other controls have their place: a message may be there before the page, and stay when it is left. */
export function whenControlsCome(listener: () => void): () => void {
  let frame = 0;
  const settled = () => {
    cancelAnimationFrame(frame);
    frame = requestAnimationFrame(listener);
  };
  listeners.add(settled);
  // The page that the message belongs to may be there already.
  settled();
  return () => {
    cancelAnimationFrame(frame);
    listeners.delete(settled);
  };
}

const tellOfChange = () => {
  for (const tell of listeners) tell();
};

/** Messages keep clear of this control while its screen is in view. */
export function useClearOfMessages(view: Control['view']): void {
  const navigation = useContext(NavigationContext);
  useEffect(() => {
    const control = { view, isInView: () => navigation?.isFocused() ?? true };
    controls.add(control);
    tellOfChange();
    const stop = navigation?.addListener('focus', tellOfChange);
    return () => {
      controls.delete(control);
      stop?.();
      tellOfChange();
    };
  }, [view, navigation]);
}

/** Messages stand above an open sheet whose upper edge is known, and not on what it asks. */
export function useSheetBelowMessages(top: number | undefined): void {
  const id = useId();
  useEffect(() => {
    if (top === undefined) return;
    sheets.set(id, top);
    tellOfChange();
    return () => {
      sheets.delete(id);
      tellOfChange();
    };
  }, [id, top]);
}

/** Whether a sheet is so tall that a message of that height would lie on it. */
export const isSheetInTheWay = (height: number, margin: number): boolean =>
  sheets.size > 0 && Math.min(...sheets.values()) < height + 2 * margin;

/**
 * Where the lower edge of a message of that height can stand: above a sheet, else from `lowest` upwards without lying on
 * a control or on the field that is being typed in. Where there is no such place it stays at the bottom.
 */
export function freePlace(lowest: number, height: number, margin: number): number {
  if (sheets.size > 0 && !isSheetInTheWay(height, margin)) return Math.min(lowest, ...sheets.values()) - margin;
  const places = [...controls]
    .filter(({ isInView }) => isInView())
    .map(({ view }) => (view.current as ComponentRef<typeof View> | null)?.getBoundingClientRect())
    .concat(placeOfTyping())
    .filter((place) => place !== undefined && place.height > 0)
    .sort((one, other) => other!.bottom - one!.bottom);
  let edge = lowest;
  for (const place of places) {
    if (place!.top < edge && place!.bottom > edge - height) edge = place!.top - margin;
  }
  return edge - height > margin ? edge : lowest;
}
