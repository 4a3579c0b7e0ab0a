/*
 * Changes the phone number of an account in two requests to one route. The first comes without a
 * code, has one sent and is refused with its destination; the second brings the code and stores
 * number and channel.
 */
import type { FastifyInstance } from 'fastify';
import { payload, Refusal, signedIn, v2 } from '../answers.ts';
import type { Account, Exchange } from '../exchange.ts';
import { codeDestination, sendCode, takeCode } from '../rules/codes.ts';

/** A number belongs to an account once a code has proved it. */
export function phoneNumbers(server: FastifyInstance, exchange: Exchange) {
  server.post('/v1/phone-number', async (request) => {
    const { account } = signedIn(exchange, request);
    const {
      channel,
      phone_number,
      otp = (request.body as { otp?: string }).otp,
    } = payload(request) as Record<string, string>;
    // Stored numbers are stripped to their digits, so +62 812-3 is compared as 628123. The
    // customer's own number doesn't count as taken.
    const isTaken = [...exchange.accounts.values()].some(
      (other) => other !== account && other.phone_number.replace(/\D/g, '') === phone_number,
    );
    if (isTaken) {
      throw new Refusal(400, 'err_phone_number_used', {
        en: 'Another account uses this number. Enter another one.',
        id: 'Nomor ini sudah dipakai akun lain. Masukkan nomor lain.',
      });
    }
    // A copy with the new number, so the code goes there while the account itself stays unchanged
    // until the code is accepted.
    const owner = { ...account, phone_number: `+${phone_number}`, channel: channel as Account['channel'] };
    if (!takeCode(exchange, account, otp, 'phone')) {
      // A wrong code is refused without sending another one.
      if (!otp) sendCode(exchange, owner, 'phone');
      throw new Refusal(
        403,
        'err_need_otp',
        { en: 'Enter the code that we sent you.', id: 'Masukkan kode yang kami kirim.' },
        { payload: codeDestination(owner) },
      );
    }
    Object.assign(account, { phone_number: owner.phone_number, channel: owner.channel });
    return v2({});
  });
}
