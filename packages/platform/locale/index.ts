import { getLocales } from 'expo-localization';

/**
 * The language that the device prefers ("id", "en", "fr"). It is read from the tag ("id-ID"): some Android phones still
 * name Indonesian "in" in the language code.
 */
export const deviceLanguage = () => getLocales()[0]?.languageTag.split('-')[0];
