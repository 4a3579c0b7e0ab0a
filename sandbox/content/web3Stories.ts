/*
 * Lists the web3 wallet's introductory stories with addresses of their icons and films, built from
 * the keys, titles and pages in `web3Stories`.
 */
import type { FastifyInstance } from 'fastify';
import { type StoryName, web3Stories } from '../files/web3Films.ts';

/** Short films that tell what the web3 wallet is. */
export function onboardingStories(server: FastifyInstance) {
  server.get('/web-3-onboarding-stories', async (request) => {
    const { 'language.name': name } = request.query as Record<string, string | undefined>;
    // Also part of the film's address, so title and film share a language; without `EN` it is
    // Indonesian.
    const language = name === 'EN' ? 'en' : 'id';
    const url = `http://${request.host}`;
    // Key order sets `id` and `order`; film pages count from 1.
    return (Object.keys(web3Stories) as StoryName[]).map((story, index) => ({
      id: index + 1,
      order: index + 1,
      title: web3Stories[story].title[language],
      icon: { id: index + 1, name: story, url: `${url}/pictures/web3/stories/${story}.svg` },
      contents: web3Stories[story].pages.map((_, page) => ({
        url: `${url}/files/web3-stories/${language}/${story}-${page + 1}.json`,
      })),
    }));
  });
}
