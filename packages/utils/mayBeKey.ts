/** Longer than any address or name that somebody searches for. */
const LONGEST_SEARCH = 44;
/** Recovery phrases have twelve or more words; half of one is too much already, and it may be typed word by word. */
const MOST_WORDS = 5;

/** Whether a text that was typed or pasted may be the key of a wallet, or its recovery phrase: no search may send it anywhere. */
export function mayBeKey(text: string): boolean {
  const words = text.trim().split(/[\s,.;]+/);
  // All words of such a phrase have three to eight letters, which a name of that many words hardly does. The last one may
  // not be typed to its end.
  const isWord = (word: string, place: number) =>
    (place === words.length - 1 ? /^([a-z]{1,8}|\d*)$/i : /^([a-z]{3,8}|\d*)$/i).test(word);
  const isPhrase = words.length > MOST_WORDS && words.every(isWord);
  return isPhrase || text.trim().length > LONGEST_SEARCH;
}
