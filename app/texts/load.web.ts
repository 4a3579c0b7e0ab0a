import type { LoadTexts } from 'packages/i18n';

/** In the browser each language is a chunk of its own. */
export const loadTexts: LoadTexts = async (language) =>
  (await (language === 'id' ? import('./id') : import('./en'))).default;

/** What a newcomer reads, before everything else. */
export const loadFirstTexts: LoadTexts = async (language) =>
  (await (language === 'id' ? import('./first/id') : import('./first/en'))).default;
