import { startTranslations } from '../../packages/i18n/index';

// Tests read what customers read; in place of the app's start, the first import makes the texts speak.
startTranslations((language) => require(`../../app/texts/${language}`).default);

export * from '../../packages/i18n/index';
export { default } from '../../packages/i18n/index';
