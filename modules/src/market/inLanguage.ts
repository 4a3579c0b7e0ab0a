/** For what the exchange writes itself. */
export const inLanguage = (language: string) => ({ headers: { 'Accept-Language': language } });
