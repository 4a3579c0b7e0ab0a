export const K_OVERVIEW_TAB_KEY = 'overview';
export const K_NEWS_TAB_KEY = 'news';
export const K_CALENDAR_TAB_KEY = 'calendar';
export const K_ACADEMY_TAB_KEY = 'academy';

/** A tab's place is its name in links and on the first tab. */
export const K_DISCOVER_TAB_ROUTES = [
  { key: K_OVERVIEW_TAB_KEY, testID: 'btn-overview', title: 'discover.header.overview' },
  { key: K_NEWS_TAB_KEY, testID: 'btn-news', title: 'discover.header.news' },
  { key: K_CALENDAR_TAB_KEY, testID: 'btn-calendar', title: 'discover.header.events' },
  { key: K_ACADEMY_TAB_KEY, testID: 'btn-academy', title: 'discover.header.academy' },
];
export const NEWS = 1;
export const CALENDAR = 2;
export const ACADEMY = 3;

/** The place that a link names, which may be any text; the first tab where it names none. */
export function tabOf(tabIndex: number | string | undefined): number {
  const place = Math.trunc(Number(tabIndex ?? 0));
  return Number.isNaN(place) ? 0 : Math.min(Math.max(place, 0), K_DISCOVER_TAB_ROUTES.length - 1);
}

/** The feeds that the exchange gathers, in the order in which customers see them; their names are the server's. */
export const K_NEWS_SOURCES = [
  { key: 'Latest', testID: 'btn-news-source-all-sources', title: 'discover.news.source.title.all' },
  {
    key: 'Dovra News',
    testID: 'btn-news-source-dovra-news',
    title: 'discover.news.source.title.dovra',
    desc: 'discover.news.source.desc.dovra',
    isRecommended: true,
  },
  {
    key: 'Indonesia',
    testID: 'btn-news-source-indonesian',
    title: 'discover.news.source.title.indo',
    desc: 'discover.news.source.desc.indo',
  },
  {
    key: 'English',
    testID: 'btn-news-source-international',
    title: 'discover.news.source.title.inter',
    desc: 'discover.news.source.desc.inter',
  },
];
