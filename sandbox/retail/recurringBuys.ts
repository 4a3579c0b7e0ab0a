/*
 * Lets customers preview, create, change, follow and remove plans that buy coins on a schedule.
 * The rules and the stored plans live in exchange.recurringBuys; the routes here turn requests
 * into terms with plans.read and turn plans into records with planRecord. Schedules depend on the
 * caller's UTC offset, so routes that read or show one pass the request through offsetOf first.
 * Amounts are whole rupiah as bigint until rupiah formats them, while taxes and levies arrive in
 * hundredths and are rounded in the preview.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { languageOf, payload, Refusal, signedIn, v3, verified } from '../answers.ts';
import type { Exchange } from '../exchange.ts';
import { toText } from '../rules/amounts.ts';
import { type BuyPlan, type PlanTerms, type Share, shareOut } from '../rules/recurringBuys.ts';
import { scheduleIn } from '../rules/schedules.ts';
import { pictureOf } from './catalogue.ts';

/** Hours ahead of UTC, on the clock of whoever asks. */
function offsetOf(request: FastifyRequest): number {
  // A missing header becomes NaN, which fails the comparison below and is refused like an offset
  // beyond 14 hours. Negative offsets, west of UTC, pass.
  const offset = Number(request.headers['x-timezone-offset']);
  if (Math.abs(offset) <= 14) return offset;
  throw new Refusal(400, 'err_timezone', { en: 'Check the clock of your device.', id: 'Cek jam di perangkat kamu.' });
}

/** Amounts of plans come with decimals, though they never have any. */
const rupiah = (amount: bigint) => `${amount}.00`;
/**
 * The 0n start makes an empty list add up to 0n; without it reduce would throw.
 */
const sum = (amounts: bigint[]) => amounts.reduce((total, amount) => total + amount, 0n);

/** Plans that buy crypto by themselves: which coins they can buy, on which terms, and what each has done. */
export function recurringBuys(server: FastifyInstance, exchange: Exchange) {
  const { recurringBuys: plans } = exchange;

  // Describes a plan by its first share, also when it buys several coins, so the list of shares
  // must not be empty.
  const assetFields = (request: FastifyRequest, [share]: Share[]) => {
    const { code, name, color } = plans.coinOf(share!.id);
    return {
      asset: code,
      asset_name: name,
      asset_img: pictureOf(request, `coins/${code}`),
      asset_img_color: color,
      payment_method: 'IDRT',
    };
  };
  const statusOf = ({ isPaused }: BuyPlan) => (isPaused ? 'paused' : 'active');
  // One coin that isn't open is enough to mark the whole plan.
  const isInMaintenance = ({ shares }: PlanTerms) => shares.some(({ id }) => !plans.isOpen(plans.coinOf(id)));
  const planRecord = (request: FastifyRequest, plan: BuyPlan) => ({
    id: plan.id,
    status: statusOf(plan),
    schedule: scheduleIn(plan.timetable, offsetOf(request)),
    amount: rupiah(plan.amount),
    title: plan.title,
    assets: plan.shares,
    is_under_maintenance: isInMaintenance(plan),
    ...assetFields(request, plan.shares),
  });

  server.get('/v3/transaction/dca/assets', async (request) => {
    const { name } = request.query as { name?: string };
    const coins = exchange.coins.filter((coin) => coin.code !== 'IDR' && !exchange.isUpcoming(coin));
    // Meme coins stay in the list but are marked as not enabled and get no intervals. The name has
    // to match the code exactly, including upper and lower case.
    return v3(
      coins
        .filter(({ code }) => !name || code === name)
        .map(({ code, category }) => ({
          asset: code,
          is_dca_enabled: category !== 'meme',
          intervals: category === 'meme' ? [] : [12, 24, 36, 60],
        })),
    );
  });

  server.get('/v3/transaction/dca/plans', async (request) =>
    v3(plans.of(signedIn(exchange, request).account).map((plan) => planRecord(request, plan))),
  );

  server.get('/v3/transaction/dca/plans/assets', async (request) => {
    const { account } = signedIn(exchange, request);
    const { id } = exchange.coin((request.query as { name?: string }).name);
    // A basket counts as soon as the coin is one of its shares.
    const own = plans.of(account).filter(({ shares }) => shares.some((share) => share.id === id));
    return v3({
      dca_plans: own.map((plan) => planRecord(request, plan)),
      payment_methods: [{ id: 'IDRT' }],
      plans: ['hourly', 'daily', 'weekly', 'monthly', 'end_of_month'],
    });
  });

  server.get('/v3/transaction/dca/quota', async (request) => {
    const { account } = signedIn(exchange, request);
    // Shows 0 if the quota left has gone below zero.
    return v3({ max_quota: plans.quotaOf(account), quota_left: Math.max(0, plans.quotaLeft(account)) });
  });

  server.post('/v3/transaction/dca/purchase-limits', async (request) => {
    signedIn(exchange, request);
    const { min, max } = plans.limitsOf(payload(request).assets as Share[]);
    return v3({ min_amount: min, max_amount: max });
  });

  // total_purchase counts orders in which at least one buy went through: 3 buys with 2 failed
  // count, 3 with 3 failed don't. The total amount adds up what was bought, not the amounts of the
  // orders.
  server.get('/v3/transaction/dca/summary/:id', async (request) => {
    const { account } = signedIn(exchange, request);
    const plan = plans.find(account, (request.params as { id: string }).id);
    // A share that hasn't been bought yet has no entry, so it is shown with zero amounts.
    const bought = (id: number) => plan.bought.get(id) ?? { rupiah: 0n, coins: 0n };
    return v3({
      title: plan.title,
      status: statusOf(plan),
      schedule: scheduleIn(plan.timetable, offsetOf(request)),
      purchase_amount: rupiah(plan.amount),
      assets: plan.shares.map((share) => ({
        ...share,
        amount: rupiah(bought(share.id).rupiah),
        amount_crypto: toText(bought(share.id).coins, plans.coinOf(share.id).decimals),
      })),
      is_maintenance: isInMaintenance(plan),
      orders: plan.orders.map(({ time, amount, status, count, failed }) => ({
        created_at: new Date(time).toISOString(),
        amount: rupiah(amount),
        status,
        total_order: count,
        failed_order: failed,
      })),
      total_purchase: plan.orders.filter(({ count, failed }) => failed < count).length,
      total_purchase_amount: rupiah(sum([...plan.bought.values()].map((one) => one.rupiah))),
    });
  });

  /** What one purchase would cost right now. All lines together are what is paid. */
  server.post('/v3/transaction/dca/plans/confirmation-detail', async (request) => {
    const account = verified(exchange, request);
    // plans.read gets the amount under the name amount, and action is kept apart from the terms.
    const { purchase_amount: amount, action, ...sent } = payload(request);
    const terms = plans.read({ ...sent, amount }, offsetOf(request));
    plans.checkEnd(terms);
    // Room for one more plan matters only when the preview is for a new one.
    if (action === 'create') plans.checkRoom(account, terms);
    const isIndonesian = languageOf(request) === 'id';
    const deals = plans.dealsOf(terms);
    // Adds up the hundredths first and rounds up once. Taxes of 150 and 120 make 270, and (270 +
    // 99) / 100 gives 3 rupiah; rounding each one first would give 4.
    const inWhole = (hundredths: bigint[]) => (sum(hundredths) + 99n) / 100n;
    const tax = inWhole(deals.map((deal) => deal.tax));
    const levy = inWhole(deals.map((deal) => deal.levy));
    // What is left after tax and levy goes to the coins, so the three together give the amount
    // paid: 100000 with a tax of 210 and a levy of 30 leaves 99760.
    const net = terms.amount - tax - levy;
    // The parts are matched to the shares by position, so both lists must keep the same order.
    const parts = shareOut(net, terms.shares);
    // A basket gets no line for the purchase amount, because its coins are listed with their own
    // amounts in assets.
    const isBasket = terms.shares.length > 1;
    return v3({
      ...assetFields(request, terms.shares),
      assets: terms.shares.map((share, place) => ({ ...share, amount: rupiah(parts[place]!) })),
      calculation_details: [
        ...(isBasket ? [] : [[isIndonesian ? 'Jumlah pembelian' : 'Purchase amount', net] as const]),
        [isIndonesian ? 'Pajak' : 'Tax', tax] as const,
        [isIndonesian ? 'Biaya bursa' : 'Bourse fee', levy] as const,
      ].map(([calculation_name, value]) => ({ calculation_name, calculation_amount: rupiah(value) })),
      purchase_amount: rupiah(terms.amount),
      title: terms.title,
    });
  });

  server.post('/v3/transaction/dca/plans', async (request) => {
    const account = verified(exchange, request);
    return v3(planRecord(request, plans.create(account, plans.read(payload(request), offsetOf(request)))));
  });

  server.put('/v3/transaction/dca/plans/:id', async (request) => {
    const account = verified(exchange, request);
    const sent = payload(request);
    const { id } = request.params as { id: string };
    const terms = plans.read(sent, offsetOf(request));
    // Only a literal true pauses the plan; a missing value or the text "true" is passed on as
    // false.
    return v3(planRecord(request, plans.change(account, id, terms, sent.is_paused === true)));
  });

  server.delete('/v3/transaction/dca/plans/:id', async (request) => {
    plans.remove(signedIn(exchange, request).account, (request.params as { id: string }).id);
    return v3({});
  });
}
