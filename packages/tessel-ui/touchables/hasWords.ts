import { Children, isValidElement, type ReactNode } from 'react';

/** Whether a text stands somewhere in these elements, as far as can be seen without drawing them. */
export const hasWords = (node: ReactNode): boolean =>
  Children.toArray(node).some((child) =>
    isValidElement<{ children?: ReactNode }>(child) ? hasWords(child.props.children) : String(child).trim() !== '',
  );
