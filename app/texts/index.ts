import { startTranslations } from 'packages/i18n';
import { loadFirstTexts, loadTexts } from './load';

/** To be called once, before anything renders; in the browser rendering waits for the returned promise. */
export const startTexts = () => startTranslations(loadTexts, loadFirstTexts);
