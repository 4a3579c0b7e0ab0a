import type { LoadTexts } from 'packages/i18n';

/** On phones every text is in the app already; `require` keeps the language that is not spoken asleep. */
export const loadTexts: LoadTexts = (language) =>
  language === 'id' ? require('./id').default : require('./en').default;

export const loadFirstTexts = loadTexts;
