/**
 * The wording of the message that offers the app's settings page.
 */
export type SettingsOffer = { title: string; text: string; openLabel: string; cancelLabel: string };
