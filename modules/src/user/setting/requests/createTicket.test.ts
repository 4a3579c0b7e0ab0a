/*
 * Sends tickets through the relay of a running sandbox, whose address comes from SANDBOX_URL, and
 * checks both outcomes. An accepted ticket must arrive with its category and the same photo bytes;
 * a refused one must end in a plain Error.
 */
import { inspect } from 'node:util';
import { axios } from 'packages/network/outsideClient';
import { createTicket } from './createTicket';

const jpeg = `data:image/jpeg;base64,${btoa('\xff\xd8\xff\xe0photo')}`;
const input = { attachment: jpeg, description: '<p>Halo</p>', email: 'tiket@dovra.test', subject: 'Ganti nomor' };
const category = { category2: 'Change Phone Number', category3: 'Validation Process' };
const relay = `${process.env.SANDBOX_URL}/outside/help-desk`;

test('a ticket says what it is about and carries the photo', async () => {
  await createTicket(input, category, relay);
  const { data: tickets } = await axios.get(`${process.env.SANDBOX_URL}/sandbox/tickets`);
  // Found by its email, so other tickets in the sandbox do not matter.
  const ticket = tickets.find(({ fields }: { fields: { email: string } }) => fields.email === input.email);
  expect(ticket.fields['custom_fields[cf_new_category_2]']).toBe('Change Phone Number');
  const photo = await axios.get(`${process.env.SANDBOX_URL}${ticket.attachments[0]}`, { responseType: 'arraybuffer' });
  // Latin1 maps each byte to one character, so the comparison is byte for byte.
  expect(Buffer.from(photo.data).toString('latin1')).toBe('\xff\xd8\xff\xe0photo');
});

test('a refusal is told without the letter and the photo', async () => {
  // The empty subject is the only difference from the ticket above. Were it accepted, error would
  // hold the answer and the next check would fail.
  const error = await createTicket({ ...input, subject: '' }, category, relay).catch((reason) => reason);
  expect(error).toBeInstanceOf(Error);
  // Without a depth limit and with hidden properties, nested objects and non-enumerable fields
  // such as the stack are searched too.
  const known = inspect(error, { depth: null, showHidden: true });
  for (const secret of [input.description, input.email, btoa('photo')]) expect(known).not.toContain(secret);
});
