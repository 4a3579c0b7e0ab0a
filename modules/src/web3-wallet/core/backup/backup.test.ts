/*
 * Runs the backup against a sandbox exchange that also plays Google Drive, so that each test can
 * look at the files and let a chosen request fail. The tests hold to one order: the keys are
 * locked with a passphrase before that passphrase replaces a different one in the cloud. They also
 * check that a phone without a passphrase looks for the old one before it makes another, and that
 * a folder stops working when its customer leaves.
 */
import axios from 'axios';
import { useAuthBoundStore } from 'packages/auth';
import { ConfigInit } from 'packages/config';
import { networkInit } from 'packages/network/networkInit';
import { openStore } from 'packages/platform/keyValueStore';
import { encryptedKVStore } from 'packages/storage';
import { signIn } from '../../../../../tools/jest/signIn';
import { custodySession } from '../session/custodySession';
import { checkBackup, readBackup, saveBackup } from './backup';
import { getPassphraseStorageKey } from './backupFile';
import { readRecords } from './cloudRecords';
import { CloudService, cloudStorage } from './cloudStorage';
import { secureKeys } from './passphrase';

const exchange = process.env.SANDBOX_URL;
const drive = cloudStorage(CloudService.gDrive);
/**
 * The account in this store when a session is requested decides whose Drive the folder belongs to.
 */
const google = openStore({ id: 'google-account' });
const account = { email: 'sari@mail.example', accessToken: 'google sari@mail.example' };

const files = async () =>
  (await axios.get<{ name: string; text: string }[]>(`${exchange}/sandbox/google-files`)).data.map(
    ({ name, text }) => `${name} ${text}`,
  );
/**
 * Replaces the whole list, so whatever `saveBackup` wrote before is gone.
 */
const putFile = (name: string, passphrase: string) =>
  axios.put(`${exchange}/sandbox/google-files`, [
    { id: '1', owner: 'sari@mail.example', name, text: JSON.stringify({ passphrase }) },
  ]);
const failOnce = (url: string, status = 503) => axios.post(`${exchange}/sandbox/plan`, { url, status });

beforeAll(() => {
  ConfigInit();
  networkInit({ showEKYCRenewalBottomSheet: () => {} });
  google.set('account', JSON.stringify(account));
});

/**
 * Gives each owner new ids, since passphrases stay in the encrypted store from one test to the
 * next.
 */
let count = 0;

/** A customer whose keys lie on this device, and a wallet that nothing has been saved of yet. */
async function newOwner() {
  count += 1;
  const userId = `user${count}@dovra.test`;
  await signIn(userId, { kyc: { status: 'approved' } });
  await custodySession.generateKeys();
  // All owners share one Google account, so files of the test before would be found here.
  await axios.put(`${exchange}/sandbox/google-files`, []);
  // Must follow the sign-in: a folder is bound to whoever is signed in when it is requested.
  return { owner: { userId, walletId: `wallet-${count}` }, folder: await drive.requestSession() };
}
type Owner = Awaited<ReturnType<typeof newOwner>>['owner'];
const saved = ({ userId, walletId }: Owner) => encryptedKVStore.getString(getPassphraseStorageKey(userId, walletId));

test('a passphrase reaches the cloud only when it really opens the keys', async () => {
  const { owner, folder } = await newOwner();
  await failOnce('/custody/backup');
  await expect(saveBackup(folder, owner)).rejects.toThrow();
  // `secureKeys` failed, so `writeBackup` was never reached.
  expect(await files()).toEqual([]);

  await saveBackup(folder, owner);
  const passphrase = saved(owner)!;
  expect(passphrase).toHaveLength(44);
  expect(await files()).toEqual([`${owner.walletId} {"passphrase":"${passphrase}"}`]);
  await expect(checkBackup(folder, owner)).resolves.toBe(true);
  await expect(custodySession.recoverKeyset(passphrase)).resolves.toBeUndefined();
});

test('the passphrase of another phone gives way only after the keys are locked with this one', async () => {
  const { owner, folder } = await newOwner();
  await saveBackup(folder, owner);
  await putFile(owner.walletId, 'of another phone');
  await expect(checkBackup(folder, owner)).resolves.toBe(false);

  await failOnce('/custody/backup');
  // The foreign passphrase makes `isAlone` false, so the keys have to be locked again before
  // anything is written. That request fails, and the file stays as it was.
  await expect(saveBackup(folder, owner)).rejects.toThrow();
  expect(await readBackup(folder, owner)).toBe('of another phone');
  // That has cast no doubt on what lies in other clouds.
  await putFile(owner.walletId, saved(owner)!);
  await expect(checkBackup(folder, owner)).resolves.toBe(true);
  await putFile(owner.walletId, 'of another phone');
  await saveBackup(folder, owner);
  expect(await readBackup(folder, owner)).toBe(saved(owner));

  // The same under the old name, beside a file that is no backup.
  await axios.put(`${exchange}/sandbox/google-files`, [
    { id: '1', owner: 'sari@mail.example', name: owner.walletId, text: 'no backup' },
    { id: '2', owner: 'sari@mail.example', name: `${owner.userId}-${owner.walletId}`, text: '{"passphrase":"older"}' },
  ]);
  // The file of the new name can't be parsed and counts as absent, so the old name decides, and
  // "older" isn't this phone's passphrase.
  await expect(checkBackup(folder, owner)).resolves.toBe(false);
  await failOnce('/custody/backup');
  // Rejects only because files of both names are compared: had the old one been overlooked, the
  // phone would have written without locking the keys.
  await expect(saveBackup(folder, owner)).rejects.toThrow();
  expect(await readBackup(folder, owner)).toBe('older');
});

test('a phone that has lost its passphrase takes that of the cloud, and other phones keep a good backup', async () => {
  const { owner, folder } = await newOwner();
  await saveBackup(folder, owner);
  const passphrase = saved(owner)!;
  encryptedKVStore.delete(getPassphraseStorageKey(owner.userId, owner.walletId));
  // It lies there, whoever has restored it.
  await expect(checkBackup(folder, owner)).resolves.toBe(true);
  // The exchange says where; in any other account nothing is made anew.
  const records = [{ cloud_storage: CloudService.gDrive, email: 'sari@mail.example' }];
  google.set('account', JSON.stringify({ email: 'family@mail.example', accessToken: 'google family@mail.example' }));
  const wrong = await drive.requestSession();
  // The open account isn't the one in the record, so `findIn` can't look there and names that
  // place instead of letting a new passphrase be made.
  await expect(saveBackup(wrong, owner, records)).rejects.toMatchObject({ place: 'Google Drive (sari@mail.example)' });
  google.set('account', JSON.stringify(account));
  await failOnce('/google/drive');
  // A Drive that fails must not pass for an empty one, or a new passphrase would take the place of
  // the good one.
  await expect(saveBackup(folder, owner, records)).rejects.toMatchObject({ code: 'others' });
  expect([saved(owner), await readBackup(folder, owner)]).toEqual([undefined, passphrase]);
  // Taken from there, it is as good as before, whatever comes of locking the keys with it.
  await failOnce('/custody/backup');
  await expect(saveBackup(folder, owner, records)).rejects.toThrow();
  await expect(checkBackup(folder, owner)).resolves.toBe(true);
  // From there it goes on to a second place.
  await saveBackup(wrong, owner, records);
  expect([saved(owner), await readBackup(wrong, owner)]).toEqual([passphrase, passphrase]);

  // What can be no passphrase is none.
  encryptedKVStore.delete(getPassphraseStorageKey(owner.userId, owner.walletId));
  await putFile(owner.walletId, 'broken');
  // Without records there is no other place to ask, so a new passphrase is made and replaces the
  // broken one.
  await saveBackup(folder, owner);
  expect(await readBackup(folder, owner)).toHaveLength(44);
});

/** Where backups lie, as the exchange tells it when it leaves out what is empty. */
async function recordsOf(data: object) {
  // Plans the answer itself, so `readRecords` has to fill in what is left out.
  await axios.post(`${exchange}/sandbox/plan`, { url: '/v3/web3wallet/cloud-storage', status: 200, body: { data } });
  return readRecords();
}
const appleRecord = { cloud_storage: CloudService.iCloud };

test.each([
  ['no list at all', {}],
  ['an iCloud without an address', { cloud_storages: [appleRecord] }],
])('a phone saves its keys, whatever the exchange leaves out: %s', async (_, data) => {
  const { owner, folder } = await newOwner();
  // The phone now has a passphrase of its own, so an iCloud that can't be opened doesn't stop it,
  // though the record still makes it lock the keys again.
  await secureKeys(owner);
  await saveBackup(folder, owner, await recordsOf(data));
  expect(await readBackup(folder, owner)).toBe(saved(owner));
});

test('a phone without a passphrase makes no new one while an iCloud without an address may have the good one', async () => {
  const { owner, folder } = await newOwner();
  const driveRecord = { cloud_storage: CloudService.gDrive, email: account.email };
  const records = await recordsOf({ cloud_storages: [appleRecord, driveRecord] });
  // The Drive record is this very folder and drops out; the iCloud one remains and can't be
  // opened. Its place has no address to show.
  await expect(saveBackup(folder, owner, records)).rejects.toMatchObject({ place: 'iCloud' });
  expect([saved(owner), await files()]).toEqual([undefined, []]);
});

test('a cloud that answers after a log-out gets nothing, and leaves the keys of the next customer alone', async () => {
  const { owner, folder } = await newOwner();
  await saveBackup(folder, owner);
  await axios.put(`${exchange}/sandbox/google-files`, []);
  useAuthBoundStore.getState().auth.setUser(undefined);
  // `saveBackup` reads the folder first, and that already rejects, before any keys are touched.
  await expect(saveBackup(folder, owner)).rejects.toMatchObject({ code: 'customerLeft' });
  expect(await files()).toEqual([]);
  const next = await newOwner();
  await saveBackup(next.folder, next.owner);
  // Somebody is signed in again, but not by the sign-in that opened this folder.
  await expect(saveBackup(folder, owner)).rejects.toMatchObject({ code: 'customerLeft' });
  await expect(custodySession.recoverKeyset(saved(next.owner)!)).resolves.toBeUndefined();
});

test('a file of the old name moves on to the new one; a Drive that fails has said nothing about it', async () => {
  const { owner, folder } = await newOwner();
  await saveBackup(folder, owner);
  await putFile(`${owner.userId}-${owner.walletId}`, saved(owner)!);
  await failOnce('/google/drive');
  // Rejects instead of answering false, which would mean that the backup is known not to fit.
  await expect(checkBackup(folder, owner)).rejects.toMatchObject({ code: 'others' });

  await expect(checkBackup(folder, owner)).resolves.toBe(true);
  // `checkBackup` would say true even if the move had failed; only the list shows that the new
  // file was written and the old one removed.
  expect(await files()).toEqual([`${owner.walletId} {"passphrase":"${saved(owner)}"}`]);
});
