import type { FastifyInstance } from 'fastify';
import { payload, v3, verified } from '../answers.ts';
import type { Exchange } from '../exchange.ts';
import { openDeposit } from './eWallets.ts';

/** One field of the code: what it is, how long, and the value. */
const field = (id: string, value: string) => id + String(value.length).padStart(2, '0') + value;

/** The check digits at the end of each code (CRC-16/CCITT). */
function checksum(text: string): string {
  let rest = 0xffff;
  for (const byte of Buffer.from(text)) {
    rest ^= byte << 8;
    for (let bit = 0; bit < 8; bit += 1) rest = (rest & 0x8000 ? (rest << 1) ^ 0x1021 : rest << 1) & 0xffff;
  }
  return rest.toString(16).toUpperCase().padStart(4, '0');
}

/** What a payer's app reads: a merchant, an amount in rupiah, and the deposit that it is for. */
function codeOf(id: string, amount: number): string {
  const merchant = field('00', 'ID.CO.QRIS.WWW') + field('02', 'ID1026000000001') + field('03', 'UMI');
  const text = [
    field('00', '01'),
    field('01', '12'),
    field('51', merchant),
    field('52', '6051'),
    field('53', '360'),
    field('54', String(amount)),
    field('58', 'ID'),
    field('59', 'Dovra'),
    field('60', 'Jakarta'),
    field('62', field('05', id.slice(0, 25))),
    '6304',
  ].join('');
  return text + checksum(text);
}

/** Codes that any bank or e-wallet can pay. Each stays payable until its end, also when a newer one is there. */
export function qris(server: FastifyInstance, exchange: Exchange) {
  server.post('/v3/qris/deposit', async (request) => {
    const account = verified(exchange, request);
    const { id, amount, expires } = openDeposit(exchange, {
      account,
      channel: 'qris',
      amount: payload(request).amount,
    });
    return v3({
      user_qris: {
        qr_string: codeOf(id, amount),
        amount: String(amount),
        expired_at: new Date(expires).toISOString(),
      },
    });
  });
}
