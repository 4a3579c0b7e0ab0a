import type * as onPhones from './index';

/** Browsers say the field's name, and would repeat the words beside it. */
export const useFieldName: typeof onPhones.useFieldName = (name) => ({
  words: { 'aria-hidden': true },
  field: { accessibilityLabel: name },
});
