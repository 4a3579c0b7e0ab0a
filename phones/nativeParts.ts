import { generateKeyPairSync, type KeyObject, sign } from 'node:crypto';

// What the native parts of Expo's kits and of the app answer on a phone whose owner allows everything. Those that jest-expo
// puts there answer nothing at all, not even where kits go on with the answer.

const allowed = { granted: true, canAskAgain: true, status: 'granted', expires: 'never' };
const addListener = () => ({ remove() {} });

const secrets = new Map<string, string>();
const keys = new Map<string, KeyObject>();

export const nativeParts = {
  CalendarNext: {
    requestCalendarPermissions: async () => allowed,
    getCalendars: async () => [],
    ExpoCalendar: class {},
    ExpoCalendarAttendee: class {},
    ExpoCalendarEvent: class {},
    ExpoCalendarReminder: class {},
  },
  ExpoMediaLibraryNext: {
    getPermissionsAsync: async () => allowed,
    requestPermissionsAsync: async () => allowed,
    Album: class {},
    Asset: class {},
    Query: class {},
  },
  ExpoScreenCapture: { addListener },
  ExpoSecureStore: {
    getValueWithKeySync: (name: string) => secrets.get(name) ?? null,
    setValueWithKeySync: (value: string, name: string) => void secrets.set(name, value),
  },

  DovraApplication: { vendorId: 'phone' },
  DovraWebData: { deleteAll: async () => {} },
  DovraKeyStore: {
    async createKey(tag: string) {
      const { publicKey, privateKey } = generateKeyPairSync('rsa', { modulusLength: 2048 });
      keys.set(tag, privateKey);
      return publicKey.export({ type: 'spki', format: 'der' }).toString('base64');
    },
    sign: async (tag: string, text: string) => sign('sha256', Buffer.from(text), keys.get(tag)!).toString('base64'),
    deleteKey: async (tag: string) => keys.delete(tag),
  },
};
