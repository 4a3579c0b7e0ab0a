/** Longer than any address or name that somebody searches for. */
const LONGEST_SEARCH = 44;
/** Recovery phrases have twelve or more words; half of one is too much already, and it may be typed word by word. */
const MOST_WORDS = 5;
const FEWEST_WORDS_OF_PHRASE = 12;

const wordsOf = (text: string) => text.trim().split(/[\s,.;]+/);

/** Whether a text that was typed or pasted may be the key of a wallet, or its recovery phrase: no search may send it anywhere. */
export function mayBeKey(text: string): boolean {
  const words = wordsOf(text);
  // All words of such a phrase have three to eight letters, which a name of that many words hardly does. The last one may
  // not be typed to its end.
  const isWord = (word: string, place: number) =>
    (place === words.length - 1 ? /^([a-z]{1,8}|\d*)$/i : /^([a-z]{3,8}|\d*)$/i).test(word);
  const isPhrase = words.length > MOST_WORDS && words.every(isWord);
  return isPhrase || text.trim().length > LONGEST_SEARCH;
}

// People search the web for long sentences, too. There only what is a key in full is kept back.

/** Whether a text is nothing but the digits of a key. Hashes look the same. */
export const isPrivateKey = (text: string): boolean => /^(0x)?[\da-f]{64}$/i.test(text.trim());

/** Whether a text is nothing but twelve or more words that such a phrase may have, numbered or not. */
export function isRecoveryPhrase(text: string): boolean {
  const words = wordsOf(text).filter((word) => !/^\d*$/.test(word));
  // A phrase has its marks behind each word, or none; a sentence has them here and there.
  const marks = text.replace(/[\s,.;]+$/, '').match(/[,.;]+/g)?.length ?? 0;
  return (
    words.length >= FEWEST_WORDS_OF_PHRASE &&
    words.every((word) => /^[a-z]{3,8}$/i.test(word)) &&
    (marks === 0 || marks >= words.length - 1)
  );
}
