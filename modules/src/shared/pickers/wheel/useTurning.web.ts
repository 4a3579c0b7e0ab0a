import { type KeyboardEvent, useEffect, useEffectEvent, useId } from 'react';
import type { ViewStyle } from 'react-native';
import type * as onPhones from './useTurning';
import { whenAtRest } from './whenAtRest';

/** A notch of a mouse wheel is one row, however far the system would scroll for it; a touchpad comes in small steps. */
const NOTCH = 30;
const PAGE = 5;

// A finger that reaches the end of the wheel must not take the page along.
const snapping = { scrollSnapType: 'y mandatory', overscrollBehavior: 'contain' } as ViewStyle;
const snapped = { scrollSnapAlign: 'center' } as ViewStyle;

/** A browser snaps by its styles, and knows a list of which one option is chosen. */
export const useTurning: typeof onPhones.useTurning = ({ list, label, options, selectedIndex, ...on }) => {
  const id = useId();
  const hold = useEffectEvent(on.onHold);
  const rest = useEffectEvent(on.onRest);
  const step = useEffectEvent(on.onStep);

  useEffect(() => {
    const node = list.current?.getScrollableNode() as unknown as HTMLElement;
    const listening = new AbortController();
    const { signal } = listening;
    whenAtRest(node, () => rest(node.scrollTop), signal);
    node.addEventListener('touchstart', () => hold(), { passive: true, signal });

    let way = 0;
    const turn = (event: WheelEvent) => {
      // With that key it zooms the page.
      if (!event.deltaY || event.ctrlKey) return;
      event.preventDefault();
      // Some browsers count in lines.
      const delta = event.deltaMode ? Math.sign(event.deltaY) * NOTCH : event.deltaY;
      way = way * delta < 0 ? delta : way + delta;
      if (Math.abs(way) < NOTCH) return;
      step(Math.sign(way));
      way = 0;
    };
    node.addEventListener('wheel', turn, { passive: false, signal });
    return () => listening.abort();
  }, [list]);

  const keys: Record<string, number | undefined> = {
    ArrowDown: 1,
    ArrowUp: -1,
    PageDown: PAGE,
    PageUp: -PAGE,
    End: options.length,
    Home: -options.length,
  };
  const idOf = (index: number) => `${id}${index}`;
  // Phones have no such role.
  const listbox: object = {
    role: 'listbox',
    'aria-label': label,
    'aria-activedescendant': idOf(selectedIndex),
    tabIndex: 0,
    onKeyDown: (event: KeyboardEvent) => {
      const rows = keys[event.key];
      if (!rows) return;
      event.preventDefault();
      on.onStep(rows);
    },
    style: snapping,
  };
  return {
    list: listbox,
    option: (index) => ({
      role: 'option',
      id: idOf(index),
      'aria-selected': index === selectedIndex,
      snap: snapped,
    }),
  };
};
