/*
 * Supplies the examples for the invitation card: purchases from 2012 to 2020, each with its price
 * in rupiah and the year whose bitcoin price it is set against. A random draw picks one entry, and
 * a division turns its price into an amount of bitcoin, which the template multiplies by the
 * latest price. For the 2020 road bike that is 12,000,000 / 162,000,000, about 0.074 bitcoin.
 */
import { bn, type Decimal } from 'packages/utils/bn';

/** About what a bitcoin cost in rupiah. */
const BITCOIN_PRICES = {
  2012: 202_399,
  2013: 1_980_000,
  2014: 6_260_000,
  2015: 3_640_000,
  2016: 7_560_000,
  2017: 53_600_000,
  2018: 130_434_783,
  2019: 104_600_000,
  2020: 162_000_000,
};

/**
 * Tying year to the keys of the price table makes the compiler reject an example from a year
 * without a price, so bitcoinFor has a divisor for each entry.
 */
type Example = { year: keyof typeof BITCOIN_PRICES; itemName: string; originalPrice: number };

/** What people bought in those years, and paid for it. */
export const K_REFERRAL_SHARES: Example[] = [
  { year: 2012, itemName: '🍎 Smartphone', originalPrice: 8_100_000 },
  { year: 2017, itemName: '🪀 Fidget Spinner', originalPrice: 50_000 },
  { year: 2020, itemName: '🚴 Road Bike', originalPrice: 12_000_000 },
  { year: 2015, itemName: '💎 Batu Akik', originalPrice: 500_000 },
  { year: 2013, itemName: '🐠 Arwana', originalPrice: 3_000_000 },
  { year: 2014, itemName: '🎮 Konsol Game', originalPrice: 6_500_000 },
  { year: 2020, itemName: '⌨ Keyboard Mekanik', originalPrice: 1_200_000 },
  { year: 2019, itemName: '💺 Kursi Gaming', originalPrice: 2_500_000 },
  { year: 2016, itemName: '🍰 Martabak Greentea', originalPrice: 80_000 },
  { year: 2018, itemName: '☕️ Kopi Susu Aren', originalPrice: 18_000 },
  { year: 2016, itemName: '💇 Pomade', originalPrice: 120_000 },
  { year: 2019, itemName: '🔉 Wireless Earphone', originalPrice: 2_700_000 },
  { year: 2017, itemName: '🍿 Tiket Bioskop', originalPrice: 50_000 },
  { year: 2015, itemName: '🍜 Bakmi', originalPrice: 25_000 },
  { year: 2014, itemName: '🍚 Nasi Padang', originalPrice: 20_000 },
  { year: 2013, itemName: '📷 Kamera DSLR', originalPrice: 6_000_000 },
  { year: 2016, itemName: '📸 Instant Film Camera', originalPrice: 1_000_000 },
  { year: 2017, itemName: '🛸 Drone', originalPrice: 9_000_000 },
  { year: 2020, itemName: '🚲 Sepeda Lipat', originalPrice: 5_000_000 },
  { year: 2019, itemName: '🍺 Boba Milk Tea', originalPrice: 25_000 },
  { year: 2018, itemName: '🍨 Es Kepal', originalPrice: 12_000 },
  { year: 2018, itemName: '🥭 Mango Sticky Rice', originalPrice: 35_000 },
  { year: 2015, itemName: '🐐 Nasgor Kambing', originalPrice: 35_000 },
  { year: 2013, itemName: '🌈 Rainbow Cake', originalPrice: 35_000 },
  { year: 2018, itemName: '💥 Durian Musang King', originalPrice: 400_000 },
  { year: 2019, itemName: '🐔 Salted Egg Chiken', originalPrice: 45_000 },
  { year: 2017, itemName: '🍢 Sate Taichan', originalPrice: 25_000 },
];

/** The bitcoin that the same money would have bought. */
export const bitcoinFor = ({ year, originalPrice }: Example): Decimal => bn(originalPrice).div(BITCOIN_PRICES[year]);

/**
 * Math.random stays below 1, so with 27 entries the index runs from 0 to 26, and the assertion
 * holds while the list has entries. Draws are independent: the same entry can come twice in a row.
 */
export const pickExample = (): Example => K_REFERRAL_SHARES[Math.floor(Math.random() * K_REFERRAL_SHARES.length)]!;
