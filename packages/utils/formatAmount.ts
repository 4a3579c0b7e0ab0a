import { bn, type Decimal } from './bn';

type Amount = string | number;

const words = {
  id: { billion: 'miliar', trillion: 'triliun' },
  en: { billion: 'billion', trillion: 'trillion' },
};

/** What rounds to nothing reads "0", also when it was below zero. */
const show = (value: Decimal, places: number) => {
  const rounded = value.dp(places);
  return (rounded.isZero() ? bn(0) : rounded).toFormat();
};

const wholePowersOfTen = (value: number) => Math.trunc(Math.log10(value));

/** Large amounts in short form ("1,5 miliar"), smaller ones with fewer decimals the larger they are. */
export function formatCryptoAmount(value: Amount = '0', language = 'id'): string {
  const number = bn(value || '0').toNumber();
  const { billion, trillion } = language === 'id' ? words.id : words.en;
  const inWords = (word: string, power: number) => {
    const short = bn(number).shiftedBy(-power);
    const powers = wholePowersOfTen(short.toNumber());
    return `${show(short, powers === 0 ? 4 : Math.max(3 - powers, 0))} ${word}`;
  };
  if (number > 1e12) return inWords(trillion, 12);
  if (number > 1e9) return inWords(billion, 9);
  return show(bn(number), number >= 10 ? 9 - wholePowersOfTen(number) : 8);
}

/** An amount with as many decimals as its size needs. */
export function formatIDRAmount(value: Amount = '0'): string {
  const number = bn(value || '0').toNumber();
  const places = number < 1 ? 8 : number < 10 ? 4 : number < 100 ? 2 : number < 1000 ? 1 : 0;
  return show(bn(number), places);
}

export const formatNumber = (value: Amount | Decimal, places = 8): string => show(bn(value), places);
