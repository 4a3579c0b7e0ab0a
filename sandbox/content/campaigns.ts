/*
 * Builds the list of campaigns that the exchange starts with, covering open, upcoming, sold-out,
 * ended and conditional ones. `standardCampaigns` reads the exchange's clock once and turns
 * offsets in days into absolute times, so what state a campaign is in depends on how far the clock
 * has moved since. Conditions are functions rather than stored answers: they look at the account's
 * history, staking level or invitations when somebody calls them.
 */
import type { Account, Exchange } from '../exchange.ts';
import type { Voucher } from '../rules/vouchers.ts';
import type { Bilingual } from './standardWidgets.ts';

/**
 * Times are in milliseconds on the exchange's clock, not the computer's. Optional fields stand for
 * the ordinary case, so a plain campaign leaves them out.
 */
export type Campaign = {
  /**
   * The `/sandbox/campaigns` control names a campaign by this id when it changes its opening time
   * or stock, so a renamed id has to be changed in its callers too.
   */
  id: string;
  title: Bilingual;
  desc: Bilingual;
  /**
   * Coin codes that go with the campaign; the list may be empty, as for `rupiah`.
   */
  coins: string[];
  opensAt: number;
  /**
   * Claims end here, while codes can stay good until `validUntil`. For `musim` claims closed 5
   * days before the start, yet its vouchers run for another 25.6 days.
   */
  claimUntil: number;
  validUntil: number;
  /**
   * May be 0 from the start, as for `belanja`, which is within its claim period but has nothing to
   * give.
   */
  stock: number;
  /** How many codes a claim brings; one unless it says otherwise. */
  codes?: number;
  /** What each code is worth when it is typed into the app; others are for shops. */
  gift?: Voucher;
  /** Who may claim it; everybody unless it says otherwise. */
  condition?: { label: Bilingual; isMetBy: (account: Account) => boolean };
  /**
   * The raffles below also set `codes: 0`, because leaving `codes` out would mean one code for a
   * claim.
   */
  isRaffle?: boolean;
};

const HOUR = 3_600_000;
/**
 * In milliseconds, so fractions of a day work as offsets: 0.8 days is 69,120,000 ms, or 19.2
 * hours.
 */
const DAY = 24 * HOUR;

export function standardCampaigns(exchange: Exchange): Campaign[] {
  // Read once, so that the campaigns share one starting point. The times are fixed from then on:
  // when the clock moves on by a day, `gajian`, which opens after 0.85 days (20.4 hours), has
  // opened.
  const now = exchange.clock.now();
  /** Days from today on which it begins, ends, and its vouchers run out. */
  const days = (opens: number, claims: number, valid: number) => ({
    opensAt: now + opens * DAY,
    claimUntil: now + claims * DAY,
    validUntil: now + valid * DAY,
  });
  // Takes a transaction type and returns the check for it, so that one helper serves both limit
  // orders and futures. The history is read when the check runs, so a customer can come to meet
  // the condition after this list was built. An empty history doesn't meet it.
  const hasDone = (type: string) => (account: Account) =>
    exchange.history.of(account.id).some((transaction) => transaction.type === type);
  // Level 0 counts as not staking; any level above it is enough.
  const isStaking = (account: Account) => exchange.earn.levelOf(account) > 0;
  // Makes a new voucher object on each call, so no two campaigns share one. The amount is text, as
  // the `Voucher` type wants it. It has to agree with the title and description by hand: `rupiah`
  // promises Rp 25.000 and carries `'25000'`.
  const gift = (asset: string, amount: string): Voucher => ({ wallet: 'RETAIL', asset, amount, left: 1 });
  // Holds on to the exchange's own collection, not a copy of it, so accounts added to it later
  // count as well.
  const { accounts } = exchange;
  // True for the customer who did the inviting: some account names this one's username as its
  // referrer. It goes through the accounts until it finds one, and nothing is remembered between
  // calls.
  const isInvited = ({ username }: Account) =>
    [...accounts.values()].some(({ referrer }) => referrer === username.username);

  // The three numbers in `days` decide which state a campaign starts in. A negative first number
  // means it is open already, as with `kopi` at -2, 0.8 and 20; a positive one means it has yet to
  // open, as with `kereta` at 3.3. With -300, -60 and -30, `kemarau` is over and its vouchers have
  // run out too. Keep them in rising order, and keep numbers in the texts in step with the fields:
  // `gajian` speaks of 500 vouchers and has a stock of 500.
  return [
    {
      id: 'rupiah',
      title: { en: 'Rp 25.000 for you', id: 'Rp 25.000 buat kamu' },
      desc: {
        en: 'Claim the code, then redeem it in the app. The rupiah are in your wallet at once.',
        id: 'Klaim kodenya, lalu tukarkan di aplikasi. Rupiahnya langsung masuk ke wallet kamu.',
      },
      coins: [],
      ...days(-4, 9.5, 30),
      stock: 400,
      gift: gift('IDR', '25000'),
    },
    {
      id: 'kopi',
      title: { en: 'A morning coffee on us', id: 'Kopi pagi, kami yang traktir' },
      desc: {
        en: 'Show the code at any Kopi Melati counter and choose your cup.',
        id: 'Tunjukkan kodenya di kasir Kopi Melati mana saja, lalu pilih kopi kamu.',
      },
      coins: ['SOL'],
      ...days(-2, 0.8, 20),
      stock: 1,
    },
    {
      id: 'bioskop',
      title: { en: 'Three cinema tickets', id: 'Tiga tiket bioskop' },
      desc: {
        en: 'One code for each seat. They are good for any film, from Monday to Thursday.',
        id: 'Satu kode untuk satu kursi. Berlaku untuk semua film, Senin sampai Kamis.',
      },
      coins: ['USDT', 'DVQ'],
      ...days(-6, 12.2, 45),
      stock: 60,
      codes: 3,
    },
    {
      id: 'sepeda',
      title: { en: 'Win a folding bike', id: 'Menangkan sepeda lipat' },
      desc: {
        en: 'We draw one of all who enter, and tell everybody who it is.',
        id: 'Kami undi satu pemenang dari semua peserta, lalu kami umumkan.',
      },
      coins: ['ETH'],
      ...days(-1, 20.4, 40),
      stock: 5000,
      codes: 0,
      isRaffle: true,
    },
    {
      id: 'belanja',
      title: { en: 'Rp 50.000 off your groceries', id: 'Potongan belanja Rp 50.000' },
      desc: {
        en: 'For a basket of Rp 200.000 or more at Pasar Kita.',
        id: 'Untuk belanja minimal Rp 200.000 di Pasar Kita.',
      },
      coins: ['DOGE'],
      ...days(-8, 3.1, 14),
      stock: 0,
    },
    {
      id: 'kuota',
      title: { en: '10 GB of mobile data', id: 'Kuota internet 10 GB' },
      desc: {
        en: 'Enter the code in the app of your network. The data last for 7 days.',
        id: 'Masukkan kodenya di aplikasi operator kamu. Kuotanya berlaku 7 hari.',
      },
      coins: ['XRP'],
      ...days(-3, 15.7, 30),
      stock: 250,
    },
    {
      id: 'dvq-15',
      title: { en: '15 DVQ for your wallet', id: '15 DVQ untuk wallet kamu' },
      desc: {
        en: 'Claim the code, then redeem it in the app.',
        id: 'Klaim kodenya, lalu tukarkan di aplikasi.',
      },
      coins: ['DVQ'],
      ...days(-5, 6.3, 30),
      stock: 90,
      gift: gift('DVQ', '15'),
    },
    {
      id: 'gajian',
      title: { en: 'Payday voucher', id: 'Voucher gajian' },
      desc: {
        en: 'Rp 40.000 for everybody who is quick: there are 500 of them.',
        id: 'Rp 40.000 untuk yang paling cepat. Hanya ada 500.',
      },
      coins: ['BTC'],
      ...days(0.85, 5, 30),
      stock: 500,
      gift: gift('IDR', '40000'),
    },
    {
      id: 'kereta',
      title: { en: 'A train ticket home', id: 'Tiket kereta pulang kampung' },
      desc: {
        en: 'Any train on Java, on any day of next month.',
        id: 'Kereta apa saja di Jawa, kapan saja bulan depan.',
      },
      coins: ['SOL', 'ETH'],
      ...days(3.3, 13, 60),
      stock: 40,
    },
    {
      id: 'buku',
      title: { en: 'Two books about money', id: 'Dua buku tentang uang' },
      desc: {
        en: 'Choose them at Toko Buku Cendana.',
        id: 'Pilih sendiri di Toko Buku Cendana.',
      },
      coins: ['USDT'],
      ...days(10.4, 24, 60),
      stock: 120,
      codes: 2,
    },
    {
      id: 'konser',
      title: { en: 'Win two concert seats', id: 'Menangkan dua kursi konser' },
      desc: { en: 'The draw is on the last day of the month.', id: 'Diundi di hari terakhir bulan ini.' },
      coins: ['BTC'],
      ...days(16.2, 28, 50),
      stock: 2000,
      codes: 0,
      isRaffle: true,
    },
    {
      id: 'staker',
      title: { en: 'A thank-you to those who stake', id: 'Terima kasih buat yang staking' },
      desc: { en: 'For everybody who stakes DVQ.', id: 'Untuk semua yang staking DVQ.' },
      coins: ['DVQ'],
      ...days(-10, 18.6, 40),
      stock: 300,
      gift: gift('DVQ', '20'),
      condition: { label: { en: 'For DVQ stakers', id: 'Khusus staker DVQ' }, isMetBy: isStaking },
    },
    {
      id: 'pertama',
      title: { en: 'Your first limit order', id: 'Limit order pertama kamu' },
      desc: {
        en: 'Once a limit order of yours is filled, this voucher opens.',
        id: 'Voucher ini terbuka setelah limit order kamu terpenuhi.',
      },
      coins: ['BTC', 'SOL'],
      ...days(-10, 21.5, 40),
      stock: 300,
      gift: gift('IDR', '15000'),
      condition: {
        label: { en: 'Fill a limit order first', id: 'Selesaikan limit order dulu' },
        isMetBy: hasDone('trading_limit_order'),
      },
    },
    {
      id: 'teman',
      title: { en: 'Lunch with a friend', id: 'Makan siang bareng teman' },
      desc: { en: 'For everybody who brought a friend to Dovra.', id: 'Untuk yang sudah mengajak teman ke Dovra.' },
      coins: ['USDT'],
      ...days(-9, 11.1, 40),
      stock: 80,
      codes: 2,
      condition: { label: { en: 'Invite a friend first', id: 'Ajak teman dulu' }, isMetBy: isInvited },
    },
    {
      id: 'futures',
      title: { en: 'Win a weekend in Lombok', id: 'Menangkan akhir pekan di Lombok' },
      desc: { en: 'For everybody who trades futures.', id: 'Untuk semua yang trading futures.' },
      coins: ['ETH'],
      ...days(-9, 25.2, 60),
      stock: 800,
      codes: 0,
      isRaffle: true,
      condition: { label: { en: 'For futures traders', id: 'Khusus trader futures' }, isMetBy: hasDone('futures') },
    },
    {
      id: 'kemarau',
      title: { en: 'An ice cream in the dry season', id: 'Es krim di musim kemarau' },
      desc: { en: 'At every Es Teler Raya.', id: 'Di semua gerai Es Teler Raya.' },
      coins: ['DOGE'],
      ...days(-300, -60, -30),
      stock: 10,
    },
    {
      id: 'musim',
      title: { en: 'A taxi ride in the rain', id: 'Naik taksi saat hujan' },
      desc: { en: 'Rp 30.000 off your next ride.', id: 'Potongan Rp 30.000 untuk perjalanan berikutnya.' },
      coins: ['SOL'],
      ...days(-300, -5, 25.6),
      stock: 10,
    },
  ];
}
