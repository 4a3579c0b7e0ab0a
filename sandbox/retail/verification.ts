/*
 * Takes photos of identity cards and faces, and the identity data sent with them, for new
 * customers, renewals and repeated checks. A selfie earns a one-time proof that the newer
 * application must present, and a newly photographed card is remembered until the renewal uses it
 * up. Applications and repeated checks then wait on the account, and approveSoon may approve them
 * later by the exchange's clock. Photos, proofs and counts of tries are kept in memory.
 */
import { randomUUID } from 'node:crypto';
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { payload, Refusal, signedIn, v2, v3 } from '../answers.ts';
import type { Account, Exchange } from '../exchange.ts';
import { photoIn, takeForms } from '../photos.ts';

/** Tries with a face in a day. */
const FACES = 5;
const DAY = 86_400_000;
/**
 * One minute between sending the data and the automatic decision.
 */
const DECIDED_AFTER_MS = 60_000;

/** A new customer's card, as a machine reads it. */
const cardOf = ({ id }: Account) => ({
  nik: `32730145089${id.replace(/\D/g, '').padStart(5, '0')}`,
  full_name: 'SARI LESTARI',
  pob: 'BANDUNG',
  dob: '05-08-1990',
  gender: 'PEREMPUAN',
  address: 'JL. MELATI NO. 8',
  rt_rw: '003/007',
  village: 'SUKALUYU',
  district: 'CIBEUNYING KALER',
  city: 'KOTA BANDUNG',
  province: 'JAWA BARAT',
  religion: 'ISLAM',
  marital_status: 'BELUM KAWIN',
  occupation: 'KARYAWAN SWASTA',
});

/**
 * Names just the part of the stored data that says what a renewal has to bring anew.
 */
type KYCRecord = { additional_rule?: { renewal_rule?: { scopes?: string[] } } };

const unreadable = () => new Refusal(422, 'err_no_photo', { en: 'We need a photo.', id: 'Kami butuh foto.' });

/** Photos of papers and faces, and the data that somebody then looks at. */
export function verification(server: FastifyInstance, exchange: Exchange) {
  const photos = new Map<string, Buffer>();
  const faces = new Map<Account, { count: number; since: number }>();
  /** Each proof of a living face is good for one verification. */
  const proofs = new Map<string, Account>();
  /** Whose card has been photographed anew. */
  const newCards = new Set<Account>();
  takeForms(server);

  async function takePhoto(request: FastifyRequest) {
    const { account } = signedIn(exchange, request);
    const photo = await photoIn((request.body as FormData).get('file'));
    if (!photo) throw unreadable();
    // The whole path is the key, with the /retail prefix, because the photo route below looks up
    // by request.url. A query added to the address would therefore miss the photo.
    const address = `/retail/photos/${randomUUID()}`;
    photos.set(address, photo);
    return { account, url: `http://${request.host}${address}` };
  }
  server.get('/photos/*', async (request, reply) => reply.type('image/jpeg').send(photos.get(request.url)));

  /** The exchange keeps one photo of each kind. */
  async function keepPhoto(request: FastifyRequest) {
    const { account, url } = await takePhoto(request);
    // The kind comes from the query. A new photo replaces the one of its kind and leaves the
    // others; PATCH /v2/kyc later looks for KYC_IMAGE_ID and KYC_IMAGE_SELFIE here.
    account.identityPhotos = { ...account.identityPhotos, [(request.query as { type: string }).type]: url };
    return v2({ url });
  }
  server.post('/v1/kyc/upload-photo', keepPhoto);
  server.patch('/v2/kyc/upload-photo/update', keepPhoto);
  server.post('/v3/user/kyc/id-image', async (request) => {
    const { account } = await takePhoto(request);
    // The made-up card steps in only while the switch is undefined. A null, which stands for an
    // unreadable card, is passed on as the result.
    const { cardText = cardOf(account) } = exchange.switches;
    return v3({ ocr_result: cardText });
  });
  server.post('/v3/user/kyc-renewal/id-image', async (request) => {
    const { account } = await takePhoto(request);
    const { cardText } = exchange.switches;
    const readAgain = { en: 'Take the photo again.', id: 'Ambil lagi fotonya.' };
    // Null means the card can't be read, undefined that nothing is simulated and the photo is
    // accepted. A simulated card must bear the number already on the account.
    if (cardText === null) throw new Refusal(422, 'err_unreadable_card', readAgain);
    if (cardText && cardText.nik !== account.kyc.data?.id_number) throw new Refusal(417, 'err_other_card', readAgain);
    newCards.add(account);
    return v3({});
  });
  server.post('/v3/user/kyc-renewal', async (request) => {
    const { account } = signedIn(exchange, request);
    const { kyc_data } = payload(request) as { kyc_data: Record<string, unknown> };
    const { scopes = [] } = (account.kyc.data as KYCRecord | null)?.additional_rule?.renewal_rule ?? {};
    // The identity number is compared first, so a wrong one doesn't use up the new photo. With
    // "ktp" among the scopes, delete both checks for that photo and spends it; without it no photo
    // is asked for.
    if (kyc_data.id_number !== account.kyc.data?.id_number || (scopes.includes('ktp') && !newCards.delete(account))) {
      throw new Refusal(400, 'err_renewal', { en: 'Take the photo again.', id: 'Ambil lagi fotonya.' });
    }
    // The data is replaced as a whole, while the status and the rest of the record stay.
    account.kyc = { ...account.kyc, data: kyc_data };
    return v3({});
  });

  server.post('/v3/user/kyc/selfie-image', async (request) => {
    const { account } = await takePhoto(request);
    const now = exchange.clock.now();
    const last = faces.get(account);
    // The day runs from the first try and not from midnight. Five tries within the first hour
    // block a sixth at hour 23; at hour 24 the count starts again from zero.
    const tries = last && now - last.since < DAY ? last : { count: 0, since: now };
    if (tries.count >= FACES) {
      throw new Refusal(429, 'err_liveness_limit', {
        en: 'You have used all tries for today. Try again tomorrow.',
        id: 'Kesempatan hari ini sudah habis. Coba lagi besok.',
      });
    }
    // Counted before the outcome is known, so failed and successful faces both use up a try. The
    // spread keeps the start of the day unchanged.
    faces.set(account, { ...tries, count: tries.count + 1 });
    // With facesToFail at 2, the next two selfies fail, whichever customer sends them, and the
    // third earns a proof.
    if (exchange.switches.facesToFail > 0) {
      exchange.switches.facesToFail -= 1;
      return v3({ liveness_result: { hash: '' } });
    }
    const hash = randomUUID();
    proofs.set(hash, account);
    return v3({ liveness_result: { hash } });
  });

  /** Unless somebody has decided before. */
  function approveSoon(isWaiting: () => boolean, approve: () => void) {
    // Both conditions are read when the minute is over, so turning the switch off or changing the
    // record before then still prevents the approval.
    exchange.clock.at(exchange.clock.now() + DECIDED_AFTER_MS, () => {
      if (exchange.switches.areIdentitiesApproved && isWaiting()) approve();
    });
  }

  /** The data wait until somebody decides. */
  function takeData(account: Account, data: Record<string, unknown>) {
    // A number is taken while an application with it is pending or approved, the customer's own
    // included. Any other status, such as a rejection, frees it again.
    const owner = [...exchange.accounts.values()].find(
      ({ kyc }) => ['pending', 'approved'].includes(kyc.status ?? '') && kyc.data?.id_number === data.id_number,
    );
    if (owner) {
      throw new Refusal(400, 'err_duplicate_id_number', {
        en: 'This identity number is already in use.',
        id: 'Nomor identitas ini sudah dipakai.',
      });
    }
    const sent = { status: 'pending' as const, reason: '', data };
    account.kyc = sent;
    // The comparison is by object and not by content: once anything else has put a new record on
    // the account, this approval no longer applies.
    approveSoon(
      () => account.kyc === sent,
      () => {
        account.kyc = { ...sent, status: 'approved' };
      },
    );
  }
  server.post('/v3/user/kyc', async (request) => {
    const { account } = signedIn(exchange, request);
    const { kyc_data, liveness_result } = payload(request) as Record<string, Record<string, unknown>>;
    // A missing hash turns into the text "undefined", which is no key in the map, so it is refused
    // like a proof that belongs to another account.
    const proof = String(liveness_result?.hash);
    if (proofs.get(proof) !== account) {
      throw new Refusal(400, 'err_liveness', { en: 'Take the photo again.', id: 'Ambil lagi fotonya.' });
    }
    // Spent before the data is looked at, so an application refused for a duplicate number needs a
    // new selfie as well.
    proofs.delete(proof);
    takeData(account, { ...kyc_data });
    return v3({});
  });
  server.post('/v1/kyc', async (request) => {
    const { fullname, dob_str, ...data } = (payload(request).kyc_data ?? {}) as Record<string, unknown>;
    // Turns the day around into the order the card uses: "1990-08-05T00:00" is cut to "1990-08-05"
    // and becomes "05-08-1990".
    const day = String(dob_str).slice(0, 10).split('-').reverse().join('-');
    takeData(signedIn(exchange, request).account, { ...data, full_name: fullname, dob: day });
    return v2({});
  });
  server.patch('/v2/kyc', async (request) => {
    const { account } = signedIn(exchange, request);
    const { KYC_IMAGE_ID, KYC_IMAGE_SELFIE } = account.identityPhotos ?? {};
    // Only accounts asked to update, or rejected, may send again. One that is waiting for approval
    // or has no open check is refused.
    if (!['need_update', 'rejected'].includes(account.reverification?.status ?? '')) {
      throw new Refusal(400, 'err_up_to_date', {
        en: 'Your identity is verified already.',
        id: 'Identitas kamu sudah terverifikasi.',
      });
    }
    // Both photos must have been uploaded beforehand, as this request carries only the data.
    if (!KYC_IMAGE_ID || !KYC_IMAGE_SELFIE) throw unreadable();
    const sent = { status: 'waiting_approval' as const, data: payload(request) };
    account.reverification = sent;
    approveSoon(
      () => account.reverification === sent,
      () => {
        // Approval simply clears the open check; the verified data in account.kyc is not touched.
        account.reverification = undefined;
      },
    );
    return v2({});
  });
}
