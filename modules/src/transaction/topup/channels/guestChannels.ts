/*
 * Holds fixed banks and recent methods in the same shapes as the exchange's answers, so that one
 * set of components can draw both.
 */
import type { DepositBank, RecentDepositMethod } from './api';

/**
 * Expo puts such variables in by their literal name, so it must be written out in full.
 */
const media = process.env.EXPO_PUBLIC_BANK_LOGO_BASE_URL;
/**
 * Without a base address the logo is an empty string, for which BankItemLogo draws an empty box.
 */
const logoOf = (bank: string) => (media ? `${media}/${bank}.svg` : '');

export const K_LOGO_INTERBANK_URL = logoOf('BANK');

const bank = (bank_id: string, name: string): { bank: DepositBank } => ({
  bank: { id: '', bank_id, name, logo: logoOf(bank_id), atm_bersama: '', deposit_instruction_url: '' },
});

/** What guests see in place of channels of their own. */
export const topupBankData = [
  bank('BCA', 'Bank Central Asia (BCA)'),
  bank('MANDIRI', 'Bank Mandiri'),
  bank('PERMATA', 'Bank Permata'),
  bank('BNC', 'Bank BNC'),
  bank('BRI', 'Bank Rakyat Indonesia (BRI)'),
];

const method = (
  channel: string,
  channel_name: string,
  type: string,
  limits: [number, number],
): RecentDepositMethod => ({
  channel,
  channel_name,
  type,
  logo_url: logoOf(channel.toUpperCase()),
  minimum_amount: limits[0],
  maximum_amount: limits[1],
});

/**
 * Mandiri stands here twice, so the channel alone can't serve as a key; channel and type together
 * can.
 */
export const recentTopupBankData = [
  method('mandiri', 'Interbank', 'interbank', [4000, 10_000_000]),
  method('bca', 'Bank Central Asia (BCA)', 'va_number', [10_000, 300_000_000]),
  method('mandiri', 'Bank Mandiri', 'va_number', [4000, 10_000_000]),
  method('qris', 'QRIS', 'qris', [4000, 10_000_000]),
];
