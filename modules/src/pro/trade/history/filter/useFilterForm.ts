/*
 * Keeps edits in the component until they are applied to the shared filter.
 */
import { useState } from 'react';
import { defaultHistoryFilter, type HistoryFilters, setHistoryFilter, useHistoryFilter } from '../filters';
import { wholeDays } from '../window';

/** A copy of a filter to work on. */
export function useFilterForm<Name extends keyof HistoryFilters>(name: Name) {
  // The shared filter is the initial state only; later changes to it don't reach an open form.
  const [form, setForm] = useState(useHistoryFilter(name));
  return {
    form,
    change: (news: Partial<HistoryFilters[Name]>) => setForm((old) => ({ ...old, ...news })),
    reset: () => setForm(defaultHistoryFilter(name)),
    // The whole days come last, so they replace the form's own moments.
    apply: () => setHistoryFilter(name, { ...form, ...wholeDays(form) }),
  };
}
