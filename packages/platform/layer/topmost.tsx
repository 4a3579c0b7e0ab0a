import { type ReactNode, useLayoutEffect, useState, useSyncExternalStore } from 'react';

type Draw = (node: ReactNode) => void;

// Places for messages in the layers that are open, the topmost last.
let places: readonly Draw[] = [];
const listeners = new Set<() => void>();

const change = (next: readonly Draw[]) => {
  places = next;
  for (const listener of listeners) listener();
};

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/** Every layer has one: messages appear here while it is the topmost. */
export function MessagePlace() {
  const [node, draw] = useState<ReactNode>(null);
  useLayoutEffect(() => {
    change([...places, draw]);
    return () => change(places.filter((other) => other !== draw));
  }, []);
  return node;
}

/** Draws its content in the topmost place, and where it stands when nothing covers the screen. */
export function Topmost({ children }: { children: ReactNode }) {
  const draw = useSyncExternalStore(subscribe, () => places.at(-1));
  useLayoutEffect(() => {
    draw?.(children);
    return () => draw?.(null);
  }, [draw, children]);
  return draw ? null : children;
}
