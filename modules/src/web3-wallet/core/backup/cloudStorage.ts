import { isAxiosError } from 'axios';
import { currentSignIn } from 'packages/network/call/signIn';
import { instance } from 'packages/network/outsideClient';
import { type DriveSession, googleDrive } from 'packages/platform/googleDrive';
import { iCloud } from 'packages/platform/iCloud';

/** As the exchange keeps them. */
export const CloudService = { iCloud: 'iCloud', gDrive: 'gDrive' } as const;
export type CloudService = (typeof CloudService)[keyof typeof CloudService];

/** Where this phone keeps the backup. */
export const K_CLOUD_SERVICE: CloudService = iCloud ? CloudService.iCloud : CloudService.gDrive;
/** Much is said, and done, in another way there. */
export const isICloudUsed = K_CLOUD_SERVICE === CloudService.iCloud;

export const CloudStorageErrorCode = {
  appNotAuthorizedToFile: 'appNotAuthorizedToFile',
  customerLeft: 'customerLeft',
  invalidCredentials: 'invalidCredentials',
  others: 'others',
  permissionNotGranted: 'permissionNotGranted',
  /** The place that may have the one passphrase that opens the keys can't be looked into. */
  savedElsewhere: 'savedElsewhere',
  signInCanceled: 'signInCanceled',
  storageQuotaExceeded: 'storageQuotaExceeded',
} as const;
export type CloudStorageErrorCode = keyof typeof CloudStorageErrorCode;

/** Why a cloud has failed. It says nothing else: an error of a request would hold the account's token and the file. */
export class CloudError extends Error {
  readonly code: CloudStorageErrorCode;
  /** Where the backup is, if it is elsewhere. */
  readonly place?: string;

  constructor(code: CloudStorageErrorCode, place?: string) {
    super(code);
    this.code = code;
    this.place = place;
  }
}

/**
 * Files that the customer's cloud keeps for the app. All of it rejects with a `CloudError`, and with "customerLeft" as soon
 * as whoever has opened the folder has left: what is theirs must not go on to anybody's cloud.
 */
export type CloudFolder = {
  service: CloudService;
  /** The account's address; iCloud doesn't tell it. */
  email: string;
  read(name: string): Promise<string | undefined>;
  /** Replaces what is there, and resolves when the cloud has it. */
  write(name: string, text: string): Promise<void>;
  remove(name: string): Promise<void>;
};

type CloudStorage = {
  /** Whether the app may use the customer's account; asks them nothing. */
  hasAllowedCloudAccess(): Promise<boolean>;
  /** May ask for an account and its permission; with a new session the customer chooses the account again. */
  requestSession(forceNewSession?: boolean): Promise<CloudFolder>;
};

const REASONS: Record<string, CloudStorageErrorCode | undefined> = {
  appNotAuthorizedToFile: 'appNotAuthorizedToFile',
  authError: 'invalidCredentials',
  domainPolicy: 'permissionNotGranted',
  insufficientFilePermissions: 'appNotAuthorizedToFile',
  storageQuotaExceeded: 'storageQuotaExceeded',
};

function toCloudError(error: unknown): CloudError {
  if (error instanceof CloudError) return error;
  const reason = isAxiosError(error) ? error.response?.data?.error?.errors?.[0]?.reason : undefined;
  const { code } = error as { code?: string };
  const known = code && code in CloudStorageErrorCode ? (code as CloudStorageErrorCode) : undefined;
  return new CloudError(REASONS[reason] ?? known ?? 'others');
}

const asCloud = async <Result>(action: () => Promise<Result>): Promise<Result> => {
  try {
    return await action();
  } catch (error) {
    throw toCloudError(error);
  }
};

/** For as long as the customer is here. */
function whileHere() {
  const signIn = currentSignIn();
  return () => {
    if (signIn.isOver()) throw new CloudError('customerLeft');
  };
}

const TIMEOUT_MS = 3000;
const TYPE = 'text/plain';
const BORDER = 'dovra-backup';

/** Names needn't be unique in a Drive: the newest file counts. */
function driveFolder({ email, accessToken }: DriveSession, mustBeHere: () => void): CloudFolder {
  const ask = async <Answer>(method: string, path: string, more: object = {}): Promise<Answer> => {
    const headers = { authorization: `Bearer ${accessToken}`, ...('headers' in more && (more.headers as object)) };
    const url = googleDrive.address + path;
    mustBeHere();
    try {
      return (await instance.request<Answer>({ method, url, timeout: TIMEOUT_MS, ...more, headers })).data;
    } catch (error) {
      if (isAxiosError(error) && error.response?.status === 401) await googleDrive.forgetToken(accessToken);
      throw error;
    }
  };
  const find = async (name: string): Promise<string | undefined> => {
    const quoted = name.replace(/[\\']/g, '\\$&');
    const params = {
      spaces: 'appDataFolder',
      q: `trashed = false and name = '${quoted}' and mimeType = '${TYPE}'`,
      orderBy: 'modifiedTime desc',
      fields: 'files(id)',
    };
    const { files } = await ask<{ files: { id: string }[] }>('GET', '/drive/v3/files', { params });
    return files[0]?.id;
  };

  return {
    service: CloudService.gDrive,
    email,
    read: (name) =>
      asCloud(async () => {
        const id = await find(name);
        // Without this the client would parse the file's JSON, and give an object in place of its text.
        const plain = { params: { alt: 'media' }, responseType: 'text', transformResponse: (text: string) => text };
        return id === undefined ? undefined : ask<string>('GET', `/drive/v3/files/${id}`, plain);
      }),
    write: (name, text) =>
      asCloud(async () => {
        const id = await find(name);
        const about = JSON.stringify(id ? { name } : { name, parents: ['appDataFolder'] });
        const parts = [`application/json; charset=UTF-8\r\n\r\n${about}`, `${TYPE}\r\n\r\n${text}`];
        const data = `${parts.map((part) => `--${BORDER}\r\nContent-Type: ${part}\r\n`).join('')}--${BORDER}--`;
        const headers = { 'content-type': `multipart/related; boundary=${BORDER}` };
        const path = `/upload/drive/v3/files${id ? `/${id}` : ''}`;
        const params = { uploadType: 'multipart' };
        const file = await ask<{ name?: string }>(id ? 'PATCH' : 'POST', path, { data, headers, params });
        if (file.name !== name) throw new CloudError('others');
      }),
    remove: (name) =>
      asCloud(async () => {
        const id = await find(name);
        if (id) await ask('DELETE', `/drive/v3/files/${id}`);
      }),
  };
}

const drive: CloudStorage = {
  hasAllowedCloudAccess: async () => (await googleDrive.currentEmail()) !== undefined,
  requestSession: (forceNewSession = false) =>
    asCloud(async () => {
      const mustBeHere = whileHere();
      const session = await googleDrive.open(forceNewSession);
      try {
        mustBeHere();
      } catch (error) {
        // The choice of accounts was still open when the customer left.
        await googleDrive.leave();
        throw error;
      }
      return driveFolder(session, mustBeHere);
    }),
};

const apple: CloudStorage = {
  hasAllowedCloudAccess: async () => (await iCloud?.isAvailable()) ?? false,
  requestSession: () =>
    asCloud(async () => {
      if (!iCloud || !(await iCloud.isAvailable())) throw new CloudError('permissionNotGranted');
      const folder = iCloud;
      const mustBeHere = whileHere();
      const has = async (name: string) => {
        const names = await folder.list();
        mustBeHere();
        return names.includes(name);
      };
      return {
        service: CloudService.iCloud,
        email: '',
        read: (name) => asCloud(async () => ((await has(name)) ? folder.read(name) : undefined)),
        write: (name, text) =>
          asCloud(async () => {
            mustBeHere();
            await folder.write(name, text);
          }),
        remove: (name) => asCloud(async () => void ((await has(name)) && (await folder.remove(name)))),
      };
    }),
};

export const cloudStorage = (service: CloudService): CloudStorage => (service === CloudService.iCloud ? apple : drive);
