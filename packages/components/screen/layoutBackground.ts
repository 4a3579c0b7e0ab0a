import { createContext, useContext } from 'react';

export const LayoutBackground = createContext<string | undefined>(undefined);

/** The colour that the enclosing screen lies on; none where no screen has told it. */
export const useLayoutBackgroundColor = () => useContext(LayoutBackground);
