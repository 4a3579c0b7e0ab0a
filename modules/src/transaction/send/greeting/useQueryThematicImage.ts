/*
 * Asks the content service for the themes in ascending order and turns its records, whose fields
 * may be missing, into plain title and image pairs in the app's language.
 */
import { useQuery } from '@tanstack/react-query';
import { useTranslation } from 'packages/i18n';
import { RetailQueryKeys } from 'packages/network';
import { contentList } from 'packages/network/content/contentService';
import { type Formed, maybe, text } from 'packages/network/form';

const theme = { title: text, image: maybe(text) };
export type GreetingCardTheme = Formed<typeof theme>;

const form = { name: maybe(text), name_EN: maybe(text), image: maybe({ url: text }) };

/** The pictures for a greeting card, and at the end a card without one. */
export function useQueryThematicImage() {
  // Titles are picked while fetching, so the language is part of the query key: a switch gets an
  // entry of its own.
  const { language } = useTranslation().i18n;
  return useQuery({
    queryKey: [RetailQueryKeys.SEND_THEMATIC_SEND_QUERY_KEY, language],
    queryFn: async (): Promise<GreetingCardTheme[]> => {
      const themes = await contentList('thematic-sends', form, { _sort: 'order:ASC' });
      // English takes name_EN, other languages name; a missing one gives '' and not the other
      // language's title.
      const titleOf = ({ name, name_EN }: (typeof themes)[number]) => (language === 'en' ? name_EN : name) ?? '';
      return [...themes.map((theme) => ({ title: titleOf(theme), image: theme.image?.url })), { title: '' }];
    },
    meta: { persist: [theme] },
  });
}
