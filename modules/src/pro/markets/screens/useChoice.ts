import { useCallback, useState } from 'react';

/** What the customer has chosen on a page. Each new visit to the page begins with the first choice again. */
export function useChoice<Value>(first: Value, visit: object) {
  const [choice, setChoice] = useState({ value: first, visit });
  const choose = useCallback((value: Value) => setChoice({ value, visit }), [visit]);
  return [choice.visit === visit ? choice.value : first, choose] as const;
}
