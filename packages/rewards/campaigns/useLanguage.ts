import { type Language, useTranslation } from 'packages/i18n';

/** In which the exchange is to answer. */
export const useLanguage = (): Language => useTranslation().i18n.language;
