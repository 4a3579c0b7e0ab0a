import { createInstance, type i18n as Translations } from 'i18next';
import { firstScreen } from 'packages/platform/firstScreen';
import { initReactI18next } from 'react-i18next';
import { type Language, rememberLanguage, startLanguage } from './startLanguage';

/** One flat map from key to text. */
export type Texts = Record<string, string>;

/** Gives the texts of a language: at once on phones, in the browser when their chunk has arrived. */
export type LoadTexts = (language: Language) => Texts | Promise<Texts>;

const NAMESPACE = 'translation';
const FALLBACK: Language = 'en';

/** The texts in the language that the app speaks now, which is one of ours from the start on. */
export type I18n = Omit<Translations, 'language'> & { language: Language };

export const i18n = createInstance() as I18n;

let add = (_language: Language): Promise<void> | undefined => undefined;

/** Fetches the texts of a language ahead of a change to it, so that the change shows all at once. */
export const loadLanguage = async (language: Language) => add(language);

/** What pages say. Phones have it at once; in browsers a page waits for it as for its code. */
export const loadPageTexts = () => add(i18n.language);

/**
 * Makes `i18n.t` speak the start language. Where it returns a promise, nothing may render before that is fulfilled: the
 * first texts are enough for what stands there before any page. English stands in for texts that Indonesian lacks, but
 * waits until the first screen is up.
 */
export function startTranslations(load: LoadTexts, loadFirst = load): Promise<void> | undefined {
  const language = startLanguage();
  const isWhole = new Set<Language>();

  const addFrom = (source: LoadTexts, code: Language) => {
    const put = (texts: Texts) => {
      if (isWhole.has(code)) return;
      if (source === load) isWhole.add(code);
      i18n.addResourceBundle(code, NAMESPACE, withPluralForms(texts));
    };
    const texts = source(code);
    if (texts instanceof Promise) return texts.then(put);
    put(texts);
  };
  add = (code) => (isWhole.has(code) ? undefined : addFrom(load, code));
  // A chunk that did not arrive is asked for again at the next change of language.
  const addInBackground = (code: string) => void add(code as Language)?.catch(() => {});

  i18n.use(initReactI18next).init({
    lng: language,
    fallbackLng: FALLBACK,
    resources: {},
    initAsync: false,
    keySeparator: false,
    nsSeparator: false,
    returnEmptyString: false,
    interpolation: { escapeValue: false },
    react: { bindI18nStore: 'added' },
  });
  i18n.on('languageChanging', addInBackground);
  i18n.on('languageChanged', rememberLanguage);
  void firstScreen.then(() => [language, FALLBACK].forEach(addInBackground));
  return addFrom(loadFirst, language);
}

/** The catalogues name the plural of `key` `key_plural`; the library looks for `key_other`. */
function withPluralForms(texts: Texts): Texts {
  const all = { ...texts };
  for (const key in texts) if (key.endsWith('_plural')) all[key.replace(/_plural$/, '_other')] = texts[key]!;
  return all;
}
