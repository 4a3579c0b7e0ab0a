import { RetailQueryKeys } from 'packages/network';
import { type Formed, maybe, or, text } from 'packages/network/form';
import { queryClient } from 'packages/network/query/queryClient';
import { sendWeb3, web3Request } from '../session/requests';
import type { CloudService } from './cloudStorage';

/**
 * Where a backup lies; for iCloud, which doesn't tell its account, without an address. The exchange may leave out what is
 * empty: a record that got lost for that could be the only one that opens the keys.
 */
const cloudRecord = { cloud_storage: text, email: or(text, '') };
export type CloudRecord = Formed<typeof cloudRecord>;

const URL = '/v3/web3wallet/cloud-storage';
export const getCloudStorages = () =>
  web3Request({ url: URL, answer: { data: { cloud_storages: maybe([cloudRecord]) } } });
const saveCloudStorage = (record: CloudRecord, isFirst: boolean) => ({
  url: URL,
  method: isFirst ? 'post' : 'put',
  data: { payload: record },
});

/** Where the customer's backups were last saved, one place for each cloud. */
export const readRecords = async (): Promise<CloudRecord[]> =>
  (await sendWeb3(getCloudStorages)).data.data.cloud_storages;

/** Tells the exchange where the backup lies, so that another phone can say where to look for it. */
export async function writeRecord(record: CloudRecord, known: CloudRecord[]): Promise<void> {
  await sendWeb3(() => saveCloudStorage(record, !known.length));
  void queryClient.invalidateQueries({ queryKey: [RetailQueryKeys.WEB3WALLET_CLOUD_STORAGE] });
}

/** Where the customer last saved a backup in that cloud; empty if never. */
export const getLatestCloudStorage = (service: CloudService, records: CloudRecord[] = []): string =>
  records.find(({ cloud_storage }) => cloud_storage === service)?.email ?? '';
