export type Language = 'en' | 'id';
export type JourneyOptions = { language: Language };

const languages: Language[] = ['id', 'en'];
const themes = ['light', 'dark'] as const;

/** What a customer's phone may be set to. */
export const looks = languages.flatMap((language) =>
  themes.map((theme) => ({ name: `${language}-${theme}`, language, theme })),
);
