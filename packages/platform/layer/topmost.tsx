import { Fragment, type ReactNode, useEffect, useId, useLayoutEffect, useState, useSyncExternalStore } from 'react';

type Draw = (owner: string, node: ReactNode) => void;

// Places for messages in the layers that are open, the topmost last.
let places: readonly Draw[] = [];
const listeners = new Set<() => void>();

const change = (next: readonly Draw[]) => {
  places = next;
  for (const listener of listeners) listener();
};

/** Hears of each layer that opens or goes. */
export const onLayerChange = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

export const isCoveredByLayer = () => places.length > 0;

let layers = 0;
const waiting = new Set<() => void>();

/**
 * Calls back when no layer covers the screen, at once or as soon as the last of them has gone. By then the focus is back
 * where it was before, and may be put elsewhere.
 */
export function whenUncovered(callback: () => void): () => void {
  if (layers === 0) callback();
  else waiting.add(callback);
  return () => void waiting.delete(callback);
}

/** Every layer has one: messages appear here while it is the topmost. */
export function MessagePlace() {
  // The app's messages and those that a form in this layer shows itself don't take each other away.
  const [nodes, setNodes] = useState<Record<string, ReactNode>>({});
  useLayoutEffect(() => {
    const draw: Draw = (owner, node) => setNodes((last) => ({ ...last, [owner]: node }));
    change([...places, draw]);
    return () => change(places.filter((other) => other !== draw));
  }, []);
  // The enclosing layer returns the focus in an effect as well, whose cleanup runs before this one.
  useEffect(() => {
    layers += 1;
    return () => {
      layers -= 1;
      if (layers > 0) return;
      const callbacks = [...waiting];
      waiting.clear();
      for (const callback of callbacks) callback();
    };
  }, []);
  return Object.entries(nodes).map(([owner, node]) => <Fragment key={owner}>{node}</Fragment>);
}

/** Draws its content in the topmost place, and where it stands when nothing covers the screen. */
export function Topmost({ children }: { children: ReactNode }) {
  const owner = useId();
  const draw = useSyncExternalStore(onLayerChange, () => places.at(-1));
  useLayoutEffect(() => {
    draw?.(owner, children);
    return () => draw?.(owner, null);
  }, [draw, owner, children]);
  return draw ? null : children;
}
