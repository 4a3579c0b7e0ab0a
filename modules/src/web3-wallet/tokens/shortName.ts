const LONGEST = 24;

/** Whoever makes a token can give it a name as long as a page, and push the question out of sight that is asked about it. */
export function shortName(name: string): string {
  const letters = [...name];
  return letters.length > LONGEST ? `${letters.slice(0, LONGEST - 1).join('')}…` : name;
}
