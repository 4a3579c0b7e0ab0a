import { useRef } from 'react';
import { create, type StoreApi, useStore } from 'zustand';
import { isEqual } from './isEqual';

/** Builds one part of a store. It reads its own fields only, and merges the given ones into them. */
export type SliceCreator<Slice> = (set: (fields: Partial<Slice>) => void, get: () => Slice) => Slice;

type Creators<Slices> = { [Name in keyof Slices]: SliceCreator<Slices[Name]> };

/** Calls with each new content of what is selected, and draws nothing. */
type Watch<Slices> = <Selected>(
  select: (store: Slices) => Selected,
  onChange: (now: Selected, before: Selected) => void,
) => () => void;

type SlicedStore<Slices> = Omit<StoreApi<Slices>, 'subscribe'> & {
  /** As a hook it draws anew only when the content of what is selected has changed: an equal list is no change. */
  <Selected>(select: (store: Slices) => Selected): Selected;
  subscribe: StoreApi<Slices>['subscribe'] & Watch<Slices>;
};

function useSelected<Slices, Selected>(store: StoreApi<Slices>, select: (store: Slices) => Selected): Selected {
  const last = useRef<Selected>(undefined);
  return useStore(store, (slices) => {
    const selected = select(slices);
    if (!isEqual(last.current, selected)) last.current = selected;
    return last.current as Selected;
  });
}

/** A store of named parts that never write each other. */
export function createSlicedStore<Slices extends object>(creators: Creators<Slices>): SlicedStore<Slices> {
  const store = create<Slices>((setStore, getStore) => {
    const names = Object.keys(creators) as (keyof Slices)[];
    const build = <Name extends keyof Slices>(name: Name) =>
      creators[name](
        (fields) => setStore((slices) => ({ ...slices, [name]: { ...slices[name], ...fields } })),
        () => getStore()[name],
      );
    return Object.fromEntries(names.map((name) => [name, build(name)])) as Slices;
  });

  const watch: Watch<Slices> = (select, onChange) => {
    let last = select(store.getState());
    return store.subscribe((slices) => {
      const [before, now] = [last, select(slices)];
      if (isEqual(before, now)) return;
      last = now;
      onChange(now, before);
    });
  };
  const subscribe = (...args: Parameters<typeof store.subscribe> | Parameters<typeof watch>) =>
    args.length === 1 ? store.subscribe(...args) : watch(...args);

  return Object.assign(<Selected>(select: (store: Slices) => Selected) => useSelected(store, select), {
    ...store,
    subscribe: subscribe as SlicedStore<Slices>['subscribe'],
  });
}
