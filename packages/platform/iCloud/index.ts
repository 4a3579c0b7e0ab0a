import { requireOptionalNativeModule } from 'expo';
import type { ICloud } from './types';

/** Its code lies in `ios` beside this file; other phones have no iCloud. */
export const iCloud = requireOptionalNativeModule<ICloud>('DovraICloud') ?? undefined;
