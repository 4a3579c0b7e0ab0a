/** Phones need not be told which language an app speaks. */
export const usePageLanguage = (_language: string): void => {};
