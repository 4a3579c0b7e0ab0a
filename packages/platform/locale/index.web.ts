import type * as onPhones from './index';

/** The browser says it at once; the kit for phones works out much more than the language. */
export const deviceLanguage: typeof onPhones.deviceLanguage = () => navigator.language.split('-')[0];
