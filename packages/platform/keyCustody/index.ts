import { requireOptionalNativeModule } from 'expo';
import type { KeyCustody } from './types';

export type { KeyCustody } from './types';

/** The service gives its kit to its clients only. A build without it has no web3 wallet, and says so. */
export const keyCustody = requireOptionalNativeModule<KeyCustody>('DovraKeyCustody') ?? undefined;
