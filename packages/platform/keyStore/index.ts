import { requireNativeModule } from 'expo';
import type { KeyStore } from './types';

/** Its code lies in `android` and `ios` beside this file. */
export const keyStore = requireNativeModule<KeyStore>('DovraKeyStore');
