/*
 * Pins down how stored data becomes form answers and how answers become a payload. The tests chain
 * the real functions, mostly merging record and draft with latestOf, filling the form with
 * answersOf and reading it back through payloadOf, so a mismatch between the directions shows up.
 * The option list is a small stand-alone lookup, and no component is rendered.
 */
import type { PerpsKYCRecord } from '../kyc/record';
import { type Answers, answersOf, cleanPhone, latestOf, openFields, payloadOf } from './answers';
import type { Find } from './choices';

const option = (id: string, need_detail = false) => ({ id, name: id, need_detail });
const married = option('KAWIN', true);
/**
 * Ignores the field and compares ids without regard to case, so the stored "kawin" finds "KAWIN".
 * Anything not in the list gives undefined, as an open choice does.
 */
const find: Find = (_field, text) =>
  [married, option('BELUM KAWIN'), option('Ya'), option('Tidak'), option('Petani'), option('Guru', true)].find(
    ({ id }) => id.toLowerCase() === text?.toLowerCase(),
  );
/**
 * Rejected on purpose: that status strips the bank account but keeps the other answers. The yes/no
 * values differ from what the form would assume by itself, so the test notices if a stored value
 * is lost.
 */
const record: PerpsKYCRecord = {
  kyc_data: { current_zip: '40132', marital_status: 'kawin', dob: '1990-03-05', current_occupation: 'Petani' },
  kyc_futures: {
    status: 'rejected',
    bank_name: 'BCA',
    bank_code: 'bca',
    bank_id: '7',
    bank_account_number: '123',
    emergency_phone_number: '+6281234567890',
    spouse_name: 'Budi',
    investment_experience: false,
    gov_related_member: true,
    have_bankrupt_before: false,
  },
};

test('a rejected form comes back with every answer but the bank account, and all fields are sent', () => {
  const answers = answersOf(latestOf(record, undefined), find);
  const { kyc_data, kyc_futures } = payloadOf(answers, 'pending');
  expect([...Object.values(kyc_data), ...Object.values(kyc_futures)]).not.toContain(undefined);
  // Fifteen fields in each part, with `status` counted among them. An open field must be present
  // as an empty text, not left out.
  expect(Object.keys({ ...kyc_data, ...kyc_futures })).toHaveLength(30);
  // The stored date is turned from 1990-03-05 into 05-03-1990, and the missing `pob` becomes an
  // empty text.
  expect(kyc_data).toMatchObject({ dob: '05-03-1990', marital_status: 'KAWIN', pob: '', current_zip: '40132' });
  expect(kyc_futures).toMatchObject({
    bank_name: '',
    bank_code: '',
    bank_id: '',
    bank_account_number: '',
    emergency_phone_number: '+6281234567890',
    spouse_name: 'Budi',
    investment_experience: false,
    gov_related_member: true,
  });
});

test('a draft lies over what the exchange knows, and keeps the new bank account', () => {
  // The empty zip in the draft must not wipe the known 40132. As the draft has no address part at
  // all, the known address stays. The old account number is gone because the record is rejected.
  const draft = payloadOf(
    { current_zip: '', have_bankrupt_before: option('ya'), bank: { name: 'BNI', bank_id: 'bni' } },
    'drafted',
  );
  const answers = answersOf(latestOf(record, draft), find);
  expect(answers).toMatchObject({ current_zip: '40132', bank: { bank_id: 'bni' }, bank_account_number: '' });
  expect(answers.have_bankrupt_before?.id).toBe('Ya');
});

test('an address of the draft is whole, without parts of the known one', () => {
  const jakarta = { current_country: 'Indonesia', current_district: 'Menteng', current_address: 'Jalan 1' };
  const known = { ...record, kyc_data: { ...record.kyc_data, ...jakarta } };
  const singapore = { current_country: 'Singapore', current_address: '1 Orchard Road' };
  const latest = latestOf(known, payloadOf(singapore, 'drafted'));
  // The draft names no zip or district, yet the known 40132 and Menteng must not fill in under the
  // address in Singapore. The birth date isn't part of the address and survives.
  expect(answersOf(latest, find)).toMatchObject({
    ...singapore,
    current_district: '',
    current_zip: '',
    dob: '05-03-1990',
  });
  expect(answersOf(latestOf(known, payloadOf({}, 'drafted')), find)).toMatchObject(jakarta);
});

test('details count only for the choice that asks for them', () => {
  const answers: Partial<Answers> = { marital_status: married, current_occupation: option('Guru', true) };
  expect([...openFields(answers)]).toEqual(
    expect.arrayContaining(['spouse_name', 'current_occupation_company_name', 'current_occupation_company_address']),
  );
  // The spouse's name is still in the form after the switch to unmarried. It is neither demanded
  // nor sent.
  const single = { ...answers, marital_status: option('BELUM KAWIN'), spouse_name: 'Budi' };
  expect(openFields(single)).not.toContain('spouse_name');
  expect(payloadOf(single, 'pending').kyc_futures.spouse_name).toBe('');
});

// The third column tells whether the form accepts the result. The +82 number keeps its spaces, as
// it is left untouched, and then fails the rule.
test.each([
  ['0812-3456-7890', '81234567890', true],
  ['+62 812 3456 7890', '81234567890', true],
  ['0', '', false],
  ['+82 10 2345 6789', '+82 10 2345 6789', false],
])('the phone number %s stands as "%s" behind +62', (typed, shown, isRight) => {
  expect(cleanPhone(typed)).toBe(shown);
  expect(openFields({ emergency_phone_number: cleanPhone(typed) }).has('emergency_phone_number')).toBe(!isRight);
});
