import { globSync, readFileSync } from 'node:fs';
import path from 'node:path';
import type { Language } from './looks.ts';

const root = path.join(import.meta.dirname, '../..');

const read = (language: Language): Record<string, string> =>
  Object.assign(
    {},
    ...globSync(`{app,modules,packages}/**/text/${language}.json`, { cwd: root }).map((file) =>
      JSON.parse(readFileSync(path.join(root, file), 'utf8')),
    ),
  );
const texts = { en: read('en'), id: read('id') };

/** What customers read where there is nothing, such as the text "history.empty.title", without its buttons. */
export const wordsForNothing = (language: Language) =>
  new Set(
    Object.entries(texts[language]).flatMap(([key, text]) =>
      /(empty|[._]no_(?!card))(?!.*cta)/.test(key) ? [text] : [],
    ),
  );

const literally = (text: string) => text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');

/** A whole text, however it is capitalised and wherever its lines break. */
const whole = (texts: Iterable<string>) =>
  new RegExp(
    `^\\s*(${[...new Set(texts)].map((text) => literally(text.trim()).replace(/\s+/g, '\\s+')).join('|')})\\s*$`,
    'i',
  );

/** What stands on the screen: English, or both languages where the exchange chose the words. */
export type Words = string | Record<Language, string>;

/**
 * Journeys are told in English. This finds what the customer reads instead when the app speaks Indonesian, with the
 * values that the English words hold in the place of `{{names}}`. Names and amounts stay as they are.
 */
export function inLanguage(language: Language, words: Words): RegExp {
  const english = typeof words === 'string' ? words : words.en;
  if (language === 'en') return whole([english]);
  if (typeof words !== 'string') return whole([words.id]);
  const translations = Object.entries(texts.en).flatMap(([key, text]) => {
    const names = [...text.matchAll(/\{\{(.+?)\}\}/g)].map(([, name]) => name!);
    const values = new RegExp(`^${literally(text).replace(/\\\{\\\{.+?\\\}\\\}/g, '(.+)')}$`).exec(english)?.slice(1);
    const translated = texts[language][key.replace(/_plural$/, '')];
    return values && translated
      ? [translated.replace(/\{\{(.+?)\}\}/g, (slot, name) => values[names.indexOf(name)] ?? slot)]
      : [];
  });
  return whole(translations.length ? translations : [english]);
}
