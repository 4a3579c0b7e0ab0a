const LAST_CHARACTER = 0x10ffff;

/** Writes out the characters that a title holds as numbers, "&#8217;". What names no character stays as it is. */
export const parseHtmlEntities = (text = ''): string =>
  text.replace(/&#(\d+);/g, (reference, number) =>
    Number(number) <= LAST_CHARACTER ? String.fromCodePoint(Number(number)) : reference,
  );
