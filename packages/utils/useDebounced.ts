import { useEffect, useState } from 'react';

/** The value as it is once nobody has changed it for that long. */
export function useDebounced<Value extends string | number | boolean>(value: Value, pauseMs: number): Value {
  const [settled, setSettled] = useState(value);
  useEffect(() => {
    const timer = setTimeout(setSettled, pauseMs, value);
    return () => clearTimeout(timer);
  }, [value, pauseMs]);
  return settled;
}
