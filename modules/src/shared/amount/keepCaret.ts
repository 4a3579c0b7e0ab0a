/** On phones the field takes no touches: its caret stays at the end. */
export const keepCaret = undefined;
