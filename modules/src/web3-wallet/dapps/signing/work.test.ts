/*
 * Builds the work for an EVM and a Solana message and checks that the site named in the `signed`
 * text is told apart from the dapp's host.
 */
import { toBase64, toHex } from '../bytes';
import { otherSiteIn } from '../who/dapp';
import { workFor } from './work';

test('warnings see a log-in at another site also where its message is no clean text', () => {
  const dapp = { name: 'Hadiah', icon: '', url: '', host: 'hadiah.example', trust: 'known' } as const;
  // 0xff never occurs in UTF-8; the decoder in `workFor` puts a replacement character there and
  // keeps the words before it.
  const bytes = Buffer.from([...Buffer.from('bank.example wants you to sign in with your account'), 0xff]);
  const wanted = [
    { kind: 'messageEVM', message: toHex(bytes), network: '1', method: 'personal_sign' },
    { kind: 'messageSolana', message: toBase64(bytes) },
  ] as const;
  for (const each of wanted) {
    const work = workFor(dapp, each);
    expect(work && 'signed' in work && otherSiteIn(work.signed, dapp.host)).toBe('bank.example');
  }
});
