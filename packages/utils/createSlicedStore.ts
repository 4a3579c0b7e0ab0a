import { create } from 'zustand';

/** Builds one part of a store. It reads its own fields only, and merges the given ones into them. */
export type SliceCreator<Slice> = (set: (fields: Partial<Slice>) => void, get: () => Slice) => Slice;

type Creators<Slices> = { [Name in keyof Slices]: SliceCreator<Slices[Name]> };

/** A store of named parts that never write each other. */
export const createSlicedStore = <Slices extends object>(creators: Creators<Slices>) =>
  create<Slices>((setStore, getStore) => {
    const names = Object.keys(creators) as (keyof Slices)[];
    const build = <Name extends keyof Slices>(name: Name) =>
      creators[name](
        (fields) => setStore((store) => ({ ...store, [name]: { ...store[name], ...fields } })),
        () => getStore()[name],
      );
    return Object.fromEntries(names.map((name) => [name, build(name)])) as Slices;
  });
