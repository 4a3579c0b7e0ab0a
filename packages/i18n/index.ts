/**
 * Texts in English and Indonesian. Screens translate with `useTranslation`, everything else with `i18n.t`.
 *
 * A folder adds its texts in three steps:
 * 1. `text/en.json` and `text/id.json` in the folder: one flat object each, from key to text. Keys are used whole;
 *    `{{name}}` takes a value; `key_plural` is the English plural of `key`, chosen by the value `count`.
 * 2. In `app/texts/en.ts` one import of the folder's `en.json` and its name in the list below.
 * 3. The same for Indonesian in `app/texts/id.ts`.
 *
 * A text lies in the feature that says it. What several say lies in the lowest of them, or in `modules/shared/pages`;
 * `modules/shared/text` is for what stands around all pages, since every start of the app waits for it.
 */
import type { TFunction } from 'i18next';
import { useTranslation as useTexts } from 'react-i18next';
import type { I18n } from './i18n';

export { I18nextProvider, Trans } from 'react-i18next';

export const useTranslation = useTexts as () => { t: TFunction; i18n: I18n };

export { i18n as default, type LoadTexts, loadLanguage, loadPageTexts, startTranslations, type Texts } from './i18n';
export type { Language } from './startLanguage';
