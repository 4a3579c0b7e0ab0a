/** Names of channels, as e-wallets and recent methods have them. BCA with an amount of its own counts as one too. */
export const K_EWALLET_TYPE_OVO = 'ovo';
export const K_EWALLET_TYPE_GOPAY = 'gopay';
export const K_EWALLET_TYPE_SHOPEE_PAY = 'shopeepay';
export const K_EWALLET_TYPE_DANA = 'dana';
export const K_EWALLET_TYPE_LINK_AJA = 'linkaja';
export const K_EWALLET_TYPE_JENIUS_PAY = 'jenius_pay';
export const K_EWALLET_TYPE_QRIS = 'qris';
export const K_EWALLET_TYPE_ASTRAPAY = 'astrapay';
export const K_EWALLET_TYPE_BCA = 'bca';

const names = new Map([
  [K_EWALLET_TYPE_OVO, 'OVO'],
  [K_EWALLET_TYPE_GOPAY, 'GoPay'],
  [K_EWALLET_TYPE_SHOPEE_PAY, 'ShopeePay'],
  [K_EWALLET_TYPE_DANA, 'DANA'],
  [K_EWALLET_TYPE_LINK_AJA, 'LinkAja'],
  [K_EWALLET_TYPE_JENIUS_PAY, 'Jenius Pay'],
  [K_EWALLET_TYPE_QRIS, 'QRIS'],
  [K_EWALLET_TYPE_ASTRAPAY, 'AstraPay'],
  [K_EWALLET_TYPE_BCA, 'Bank Central Asia (BCA)'],
]);

export const getNameByEWalletType = (type: string): string | undefined => names.get(type);

/** The kinds of a customer's bank channels … */
export const K_TYPE_BANK_VA = 'VA';
export const K_TYPE_BANK_UNIQUE_AMOUNT_DEPOSIT = 'UNIQUE_AMOUNT_DEPOSIT';
/** … and of recent methods, which the server names otherwise. */
export const K_TYPE_BANK_VA_V2 = 'va_number';
export const K_TYPE_BANK_UNIQUE_AMOUNT_DEPOSIT_V2 = 'bca_statement';
export const K_TYPE_EWALLET = 'ewallet_number';
export const K_TYPE_INTERBANK = 'interbank';

/** The bank that stands in where none is named. */
export const K_DEFAULT_FALLBACK_BANK_ID = 'PERMATA';

const HOUR_MS = 3_600_000;

/** BCA books nothing in the last hour of the day, in Jakarta: the time there is always 7 hours ahead of UTC. */
export const isBCAClosed = (now = Date.now()): boolean => Math.floor(now / HOUR_MS + 7) % 24 === 23;

type Ranked = { bankId?: string; order?: number };

/** E-wallets in the order that the exchange wants; those that it has no place for come last. */
export function sortEWallet<Config extends { channel: string }>(configs: Config[] = [], settings?: Ranked[]): Config[] {
  if (!settings) return configs;
  const ranks = new Map(
    configs.map((config, place) => {
      const own = settings.find(({ bankId }) => bankId?.toLowerCase() === config.channel.toLowerCase());
      return [config, own?.order ?? configs.length + place];
    }),
  );
  return [...configs].sort((one, other) => ranks.get(one)! - ranks.get(other)!);
}
