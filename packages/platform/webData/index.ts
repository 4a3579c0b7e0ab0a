import { requireNativeModule } from 'expo';

/** Its code lies in `android` and `ios` beside this file. */
const webData = requireNativeModule<{ deleteAll: () => Promise<void> }>('DovraWebData');

/** Deletes what web pages have left on this device: their cookies, with which somebody is logged in, and their storage. */
export const deleteWebData = (): Promise<void> => webData.deleteAll();
