// Letters that are no plain letter with a mark on it. Banks and authorities take names in plain Latin letters only.
const spellings: Record<string, string> = {
  ...spell('ß:ss æ:ae œ:oe ø:o đ:d ð:d þ:th ł:l ı:i ħ:h ŋ:n ŧ:t ə:e'),
  ...spell('а:a б:b в:v г:g ґ:g д:d е:e ё:yo є:ye ж:zh з:z и:i і:i ї:yi й:j к:k л:l м:m н:n о:o п:p р:r с:s т:t у:u'),
  ...spell('ф:f х:kh ц:ts ч:ch ш:sh щ:shch ъ: ы:y ь: э:e ю:yu я:ya'),
  ...spell('α:a β:b γ:g δ:d ε:e ζ:z η:i θ:th ι:i κ:k λ:l μ:m ν:n ξ:x ο:o π:p ρ:r σ:s ς:s τ:t υ:y φ:f χ:ch ψ:ps ω:o'),
};

function spell(pairs: string): Record<string, string> {
  return Object.fromEntries(
    pairs.split(' ').flatMap((pair) => {
      const [letter, latin] = pair.split(':') as [string, string];
      return [
        [letter.toUpperCase(), latin && latin[0]!.toUpperCase() + latin.slice(1)],
        [letter, latin],
      ];
    }),
  );
}

const isPlain = (text: string) => !/[^ -~\n]/.test(text);

const inLatin = (text: string) => text.replace(/\p{L}/gu, (letter) => spellings[letter] ?? letter);

/** The text in plain Latin letters as far as there is a way to write it so; what has none stays. */
export function transliterate(text: string): string {
  if (isPlain(text)) return text;
  // Taken apart, "é" is an "e" and its accent, and the script letter "ℯ" an "e". A "й" must be read whole before that.
  const bare = inLatin(text.normalize('NFC'))
    .normalize('NFKD')
    .replace(/[\u0300-\u036f]/g, '');
  return inLatin(bare.normalize('NFC'));
}
