/*
 * Serves staking campaigns and a computed series of monthly burns. Both follow the exchange's
 * clock, so moving it ends campaigns and turns the upcoming burn into a past one.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';
import type { Exchange } from '../exchange.ts';
import { pictureOf } from '../retail/catalogue.ts';

const DAY = 86_400_000;
/** How many burns the service remembers. */
const MONTHS = 25;

type Query = Record<string, string | undefined>;

/** What goes on around the exchange's own token: campaigns for those who stake it, and how much of it was burned. */
export function stakingNews(server: FastifyInstance, { clock, market }: Exchange) {
  // The UTC day as `YYYY-MM-DD`, a form in which comparing texts also compares dates.
  const dayOf = (time: number) => new Date(time).toISOString().slice(0, 10);
  // `end` counts days from now; without it a campaign has no end.
  const campaigns = [
    { id: 'double-interest', rank: 1, end: 20, url: 'dovra://earn' },
    { id: 'invite-and-stake', rank: 2, url: 'dovra://referral' },
    { id: 'last-year', rank: 3, end: -300, url: 'dovra://dvq' },
  ];
  server.get('/staking-campaigns', async (request) => {
    // The filter's whole name is one flat key here. A day sent by the app comes before the
    // clock's.
    const today = (request.query as Query)['_where[1][_or][1][end_datetime_gte]'] ?? dayOf(clock.now());
    return campaigns
      .map(({ end, ...campaign }) => ({
        ...campaign,
        start_datetime: null,
        end_datetime: end === undefined ? null : dayOf(clock.now() + end * DAY),
        banner: { url: pictureOf(request, `covers/${campaign.id}`) },
      }))
      .filter(({ end_datetime }) => end_datetime === null || end_datetime >= today);
  });

  /** On the fifth of each month; the next one is known, but not yet what it will burn. */
  const burns = (request: FastifyRequest) => {
    const now = new Date(clock.now());
    // Newest first, starting next month. In December the month number 12 rolls over into January.
    const times = Array.from({ length: MONTHS }, (_, place) =>
      Date.UTC(now.getUTCFullYear(), now.getUTCMonth() + 1 - place, 5, 3),
    );
    // The last future time in a falling list is the nearest. On 3 March that is 5 March, and the
    // filter below drops 5 April.
    const next = times.findLast((time) => time > clock.now())!;
    return times
      .filter((time) => time <= next)
      .map((time, place) => {
        // Varies without chance: place 1 gives 7919 % 90 = 89, so 489,000.
        const amount = 400_000 + ((place * 7919) % 90) * 1000;
        const isOver = time < next;
        return {
          Date: new Date(time).toISOString(),
          amount_in_dvq: isOver ? String(amount) : '',
          amount_in_idr: isOver ? String(Math.round(amount * market.price('DVQ', time))) : null,
          link: place % 2 ? '' : `http://${request.host}/site/en/buy-and-burn`,
        };
      });
  };
  server.get('/buy-and-burn-transactions', async (request) => {
    const { _limit = '100', _start = '0', amount_in_idr_null } = request.query as Query;
    // `true` leaves just the upcoming burn; otherwise the past ones remain.
    const wanted = burns(request).filter(
      ({ amount_in_idr }) => (amount_in_idr === null) === (amount_in_idr_null === 'true'),
    );
    return wanted.slice(Number(_start), Number(_start) + Number(_limit));
  });
}
