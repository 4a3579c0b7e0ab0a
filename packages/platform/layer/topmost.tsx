import { Fragment, type ReactNode, useId, useLayoutEffect, useState, useSyncExternalStore } from 'react';

type Draw = (owner: string, node: ReactNode) => void;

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
  // Of the app's messages and of those that a form in this layer shows itself none takes the other away.
  const [nodes, setNodes] = useState<Record<string, ReactNode>>({});
  useLayoutEffect(() => {
    const draw: Draw = (owner, node) => setNodes((last) => ({ ...last, [owner]: node }));
    change([...places, draw]);
    return () => change(places.filter((other) => other !== draw));
  }, []);
  return Object.entries(nodes).map(([owner, node]) => <Fragment key={owner}>{node}</Fragment>);
}

/** Draws its content in the topmost place, and where it stands when nothing covers the screen. */
export function Topmost({ children }: { children: ReactNode }) {
  const owner = useId();
  const draw = useSyncExternalStore(subscribe, () => places.at(-1));
  useLayoutEffect(() => {
    draw?.(owner, children);
    return () => draw?.(owner, null);
  }, [draw, owner, children]);
  return draw ? null : children;
}
