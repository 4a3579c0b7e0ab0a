/*
 * Hands fixed tokens to the decoder and compares the result with payloads written out by hand,
 * then checks that it throws where no whole JSON can be read. The signature may be wrong or
 * absent, as the decoder looks at the middle part alone.
 */
import { decodeJWT } from './decodeJWT';

/**
 * Varies the payload between a fixed header and a signature that a case may replace.
 */
const token = (payload: string, signature = 'c2lnbmF0dXJl') => `eyJhbGciOiJSUzI1NiJ9.${payload}.${signature}`;

// The texts are fixed, so that a fault in the decoder cannot hide in an encoder that makes the same one.
test.each([
  ['without padding, two characters short', token('eyJzdWIiOiIxMjMifQ'), { sub: '123' }],
  ['of full groups', token('eyJzdWIiOiIxMiJ9'), { sub: '12' }],
  ['with the signs that only web tokens have', token('eyJhIjoiw7_Dvn5-w78ifQ'), { a: 'ÿþ~~ÿ' }],
  ['with the signs of plain base64', token('eyJhIjoiw7/Dvn5+w78ifQ'), { a: 'ÿþ~~ÿ' }],
  [
    'with accents and signs outside the alphabet',
    token('eyJuYW1lIjoiU2l0aSBOdXJow6FsaXphIPCfmYIifQ'),
    { name: 'Siti Nurháliza 🙂' },
  ],
  ['without a signature', 'eyJhbGciOiJub25lIn0.eyJzdWIiOiIxMiJ9', { sub: '12' }],
  ['with a wrong signature', token('eyJzdWIiOiIxMiJ9', '???'), { sub: '12' }],
  ['without padding, one character short', token('WzEsMl0'), [1, 2]],
])('a token %s is read', (_, given, payload) => {
  expect(decodeJWT(given)).toEqual(payload);
});

// The decoder has no check of its own for these: the error comes out of the decoding or
// `JSON.parse`.
test.each([
  ['that is missing', undefined],
  ['that is empty', ''],
  ['without a payload', 'eyJzdWIiOiIxMiJ9'],
  ['with an empty payload', 'eyJhbGciOiJub25lIn0..c2lnbmF0dXJl'],
  ['that holds no JSON', token('aGVsbG8')],
  ['that was cut', token('eyJzdWIiOiIx')],
])('a token %s is refused', (_, given) => {
  expect(() => decodeJWT(given)).toThrow();
});
