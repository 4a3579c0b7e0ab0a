import { type EffectCallback, useEffect, useState } from 'react';

/** Runs once, after the first render; what it returns runs when the component goes. */
export function useMount(effect: EffectCallback): void {
  const [first] = useState(() => effect);
  useEffect(() => first(), [first]);
}
