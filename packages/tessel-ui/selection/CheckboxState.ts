/**
 * Names the two checkbox states; `opposite` answers CHECKED for undefined as for OFF.
 */
export const CheckboxState = { CHECKED: 'CHECKED', OFF: 'OFF' } as const;
export type CheckboxState = (typeof CheckboxState)[keyof typeof CheckboxState];

export const opposite = (state: CheckboxState | undefined) =>
  state === CheckboxState.CHECKED ? CheckboxState.OFF : CheckboxState.CHECKED;
