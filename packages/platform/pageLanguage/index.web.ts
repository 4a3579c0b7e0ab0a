import { useEffect } from 'react';

/** Screen readers pronounce the page by it, and a browser offers no translation of what is in the reader's language. */
export const usePageLanguage = (language: string): void => {
  useEffect(() => {
    document.documentElement.lang = language;
  }, [language]);
};
