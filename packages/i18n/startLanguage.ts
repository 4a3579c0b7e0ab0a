import { deviceLanguage } from 'packages/platform/locale';
import { defaultKVStore } from 'packages/storage';

export type Language = 'en' | 'id';

const K_USER_LANGUAGE = 'ASYNC_STORAGE_I18N_LANG_USER';
const K_SYSTEM_LANGUAGE = 'ASYNC_STORAGE_I18N_LANG_SYSTEM';

const isLanguage = (code: string | undefined): code is Language => code === 'en' || code === 'id';

/** What the customer chose; until then the device's language, or English when the app does not speak it. */
export function startLanguage(): Language {
  const chosen = defaultKVStore.getString(K_USER_LANGUAGE);
  if (isLanguage(chosen)) return chosen;
  const device = deviceLanguage();
  const system = isLanguage(device) ? device : 'en';
  if (defaultKVStore.getString(K_SYSTEM_LANGUAGE) !== system) defaultKVStore.set(K_SYSTEM_LANGUAGE, system);
  return system;
}

export const rememberLanguage = (code: string) => defaultKVStore.set(K_USER_LANGUAGE, code);
