import { useEffect, useState } from 'react';

/** A text that is typed, once nobody has typed for a moment: for what costs a request. Or anything else, once it rests. */
export function useSettled<Value extends string | boolean>(value: Value, ms = 300): Value {
  const [settled, setSettled] = useState(value);
  useEffect(() => {
    const timer = setTimeout(setSettled, ms, value);
    return () => clearTimeout(timer);
  }, [value, ms]);
  return settled;
}
