/*
 * Serves interest on coins: the offers, a customer's balances, flexible deposits and withdrawals,
 * locked positions, and the entries that tell of them. The rules and the moving of coins sit in
 * the exchange's earn object; the handlers here find the customer and the coin, call it and shape
 * the result. Balances come from two wallets in the ledger, 'earn' for flexible and 'locked' for
 * fixed periods. Amounts stay bigint units while they are added and compared, and become text with
 * the coin's decimals on the way out. Offers and balance overviews answer guests too, while
 * entries, positions and moves need a signed-in or verified customer.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { fields, Refusal, signedIn, tokenOf, v2, v3, verified } from '../answers.ts';
import type { Exchange } from '../exchange.ts';
import { toText, toUnits } from '../rules/amounts.ts';
import type { Position, RollOver } from '../rules/earn.ts';
import { earnProducts, earnProductTypes, earnTerms, stakingLevels } from '../rules/earnTerms.ts';

/**
 * The most entries that one answer of a list holds; the app asks again from the last one for more.
 */
const PAGE = 20;
const HOUR = 3_600_000;
/**
 * The product types with a fixed period, which is all of them but the flexible 'earn'.
 */
const locked = earnProductTypes.filter((type) => type !== 'earn');
const flexible = ['earn_deposit', 'earn_withdraw'];
/**
 * The types in the general history that belong to earn. Flexible interest is absent, as it comes
 * from a list of its own.
 */
const kinds = [...flexible, 'locked_earn_deposit', 'locked_earn_disburse', 'locked_earn_interest'];

/** Interest on coins: what is offered, what customers have there, and how it moves. */
export function earn(server: FastifyInstance, exchange: Exchange) {
  const { earn, ledger, history, clock } = exchange;
  /** Guests read the offers as well. */
  const customerOf = (request: FastifyRequest) => exchange.sessions.get(tokenOf(request))?.account;
  const coinOf = (request: FastifyRequest) => exchange.coin((request.params as { code: string }).code);
  // Gives the offers of each product type for one staking level, with the changes that the earn
  // object holds taken into account.
  const productsAt = (level: number) =>
    earnProductTypes.map((type) => ({
      type,
      period: earnProducts[type].period,
      currencies: earnTerms(type, level, earn.changes),
    }));
  // Text that is no number counts as level 0, and a level beyond the last is lowered to the last:
  // with four levels, "9" becomes 3.
  const levelIn = (text: unknown) => Math.min(Number(text) || 0, stakingLevels.length - 1);

  server.get('/v3/earn/tokens/:level', async (request) =>
    v3(productsAt(levelIn((request.params as { level: string }).level))),
  );
  server.get('/v2/earn/tokens', async (request) =>
    v2({ data: earnTerms('earn', levelIn((request.query as { stakingLevel?: string }).stakingLevel), earn.changes) }),
  );
  // The place of a level in the list is its tier number, so the order of stakingLevels matters to
  // the app.
  server.get('/v3/earn/all-tokens', async () =>
    v3({
      types: earnProductTypes.map((type) => ({ type })),
      data: stakingLevels.map((_, tier) => ({ tier, configs: productsAt(tier) })),
    }),
  );
  server.get('/v3/earn/max-yield', async () => {
    // Only the highest level is searched. Percentages are texts, so they are turned into numbers
    // before the largest is taken.
    const rates = productsAt(stakingLevels.length - 1).flatMap(({ currencies }) => currencies);
    return v3({ percentage: Math.max(...rates.map(({ percentage }) => Number(percentage))) });
  });

  /** Interest that somebody has had from a coin so far. */
  const interestOf = (account: string, code: string) => ({
    flexible: earn.interests
      .filter((interest) => interest.account === account && interest.code === code)
      .reduce((sum, { units }) => sum + units, 0n),
    locked: history
      .of(account)
      .filter(({ type, received }) => type === 'locked_earn_interest' && received?.currency === code)
      .reduce((sum, { received }) => sum + received!.units, 0n),
  });

  server.get('/v3/earn/balances', async (request) => {
    // A guest gets an empty list and no refusal, so the app can show the same page before log-in.
    const account = customerOf(request);
    if (!account) return v3({ assets: [] });
    // The ledger may list coins with nothing left in them; these are dropped.
    const inEarn = [...ledger.balances(account.id, ['earn', 'locked'])].filter(([, units]) => units > 0n);
    return v3({
      assets: inEarn.map(([code, units]) => {
        // Each coin has its own number of decimals, so they are looked up per row.
        const { decimals } = exchange.coin(code);
        const interest = interestOf(account.id, code);
        return {
          asset_name: code,
          balances: toText(units, decimals),
          total_interests: toText(interest.flexible + interest.locked, decimals),
          types: [
            ...(ledger.balance(account.id, code, 'earn') ? ['earn'] : []),
            ...(ledger.balance(account.id, code, 'locked') ? ['locked'] : []),
          ],
        };
      }),
    });
  });

  server.get('/v3/earn/:code/balances', async (request) => {
    const { code, decimals } = coinOf(request);
    // Guests may ask here too and still see the offers; the terms are looked up with or without an
    // account.
    const account = customerOf(request);
    const id = account?.id ?? '';
    const own = (wallet: 'earn' | 'locked') => ledger.balance(id, code, wallet);
    const interest = interestOf(id, code);
    const offer = earn.termsOf('earn', code, account);
    // Without a flexible offer the limit is zero, but then data_flexible is left out as a whole.
    // With a limit of 5 and a balance of 7, above_limit shows 2; a balance of 3 shows 0.
    const limit = toUnits(offer?.max_allowed_balance ?? '0', decimals);
    const details = locked.flatMap((type) => {
      const terms = earn.termsOf(type, code, account);
      // An empty array vanishes in flatMap, so a type that isn't offered for this coin gets no
      // row.
      if (!terms) return [];
      const { percentage, max_allowed_balance, is_promo } = terms;
      const balance = toText(earn.lockedIn(id, code, type), decimals);
      return [{ type, balance, max_allowed_balance, percentage, is_promo }];
    });
    // The smallest and largest are taken only when there are rows, because Math.min of nothing is
    // Infinity. Without rows data_locked is undefined and drops out of the JSON.
    const rates = details.map(({ percentage }) => Number(percentage));
    return v3({
      total_balance: toText(own('earn') + own('locked'), decimals),
      data_flexible: offer && {
        balance: toText(own('earn'), decimals),
        total_interest: toText(interest.flexible, decimals),
        percentage: offer.percentage,
        is_promo: offer.is_promo,
        pre_promo: { above_limit: { balance: toText(own('earn') > limit ? own('earn') - limit : 0n, decimals) } },
      },
      data_locked: details.length
        ? {
            balance: toText(own('locked'), decimals),
            total_interest: toText(interest.locked, decimals),
            min_percentage: String(Math.min(...rates)),
            max_percentage: String(Math.max(...rates)),
            details,
          }
        : undefined,
    });
  });

  server.get('/v2/earn/:code/balance', async (request) => {
    const { code, decimals } = coinOf(request);
    const { id } = signedIn(exchange, request).account;
    // Counts the flexible wallet alone; locked coins are not part of this figure.
    return v2({ balance: toText(ledger.balance(id, code, 'earn'), decimals) });
  });

  server.post('/v2/earn/:code/deposit', async (request) => {
    // The amount is handed on as it came, so reading and refusing it is up to earn.deposit.
    const { id } = earn.deposit(verified(exchange, request), coinOf(request).code, fields(request).amount);
    return v2({ transaction_id: id });
  });
  server.post('/v2/earn/:code/withdraw', async (request) => {
    const { id } = earn.withdraw(verified(exchange, request), coinOf(request).code, fields(request).amount);
    return v2({ transaction_id: id });
  });

  /** Newest first, strictly older than the last one that the app has. */
  const entriesOf = (request: FastifyRequest, wanted: (type: string) => boolean) => {
    const { code, decimals } = coinOf(request);
    const { id: account } = signedIn(exchange, request).account;
    // Without a timestamp the bound is Infinity, which lets everything through and gives the first
    // page.
    const { endTimestamp = Infinity } = request.query as { endTimestamp?: string };
    // Gives history records and interest payments the same shape, so that they can be sorted and
    // cut as one list. Both id fields hold the same id.
    const entry = (id: string, type: string, status: string, time: number, units: bigint) => ({
      earn_transaction_id: id,
      transaction_id: id,
      type,
      status,
      time,
      date: new Date(time).toISOString(),
      currency: code,
      amount: toText(units, decimals),
    });
    // A record counts for the coin of its paid side, and of its received side only if nothing was
    // paid. The same side supplies the amount, so coin and amount stay together.
    const moves = history
      .of(account)
      .filter(({ type, paid, received }) => kinds.includes(type) && (paid ?? received)?.currency === code)
      .map(({ id, type, status, time, paid, received }) => entry(id, type, status, time, (paid ?? received)!.units));
    // Flexible interest is merged in from the earn object under the type 'earn_interest', with the
    // yearly rate added.
    const interests = earn.interests
      .filter((interest) => interest.account === account && interest.code === code)
      .map(({ id, time, units, apy }) => ({
        ...entry(id, 'earn_interest', 'success', time, units),
        interest_metadata: { apy },
      }));
    // Sorting comes after merging, as the two sources are separate lists. With entries at 300, 200
    // and 100, an endTimestamp of 200 leaves only the one at 100. Callers cut the result to a page
    // themselves.
    return [...moves, ...interests]
      .filter(({ type, time }) => wanted(type) && time < Number(endTimestamp))
      .sort((one, other) => other.time - one.time);
  };

  server.get('/v2/earn/:code/transactions', async (request) => {
    // The brackets are part of the parameter's name. Given once it arrives as a text, given
    // several times as an array.
    const asked = (request.query as Record<string, string | string[] | undefined>)['types[]'];
    // Wrapping and flattening makes one list of all three cases: absent, one or several. The word
    // 'earn' stands for both flexible moves, so ['earn', 'earn_interest'] becomes earn_deposit,
    // earn_withdraw and earn_interest.
    const types = [asked ?? []].flat().flatMap((type) => (type === 'earn' ? flexible : type));
    // An empty list of types means no filter, not an empty answer.
    const entries = entriesOf(request, (type) => types.length === 0 || types.includes(type));
    return v2({ earn_transactions: entries.slice(0, PAGE) });
  });
  // Shows flexible interest alone; interest on locked coins has the type 'locked_earn_interest'
  // and is found in the full list.
  server.get('/v2/earn/:code/transactions/interest', async (request) =>
    v2({ earn_transactions: entriesOf(request, (type) => type === 'earn_interest').slice(0, PAGE) }),
  );
  server.get('/v2/earn/:code/transactions/interest/:id', async (request) => {
    const { id } = request.params as { id: string };
    // Searches the whole list before any cut to a page, and in all types, so the id of a deposit
    // or withdrawal is found as well.
    const found = entriesOf(request, () => true).find(({ earn_transaction_id }) => earn_transaction_id === id);
    if (found) return v2({ earn_transaction: found });
    throw notFound();
  });

  server.get('/v3/earn/:code/transactions/interest/on-progress', async (request) => {
    const { code, decimals } = coinOf(request);
    const hours = earn.hoursOf(signedIn(exchange, request).account.id, code);
    // With no hours counted there is nothing due, so the answer is empty and names no date.
    if (!hours.length) return v3({});
    // Fine amounts carry eight more decimals than the coin, so that an hour's interest below the
    // coin's smallest unit isn't lost. For a coin with 2 decimals, 1,000,000,000 fine units stand
    // for 0.1.
    const exact = (fine: bigint) => toText(fine, decimals + 8);
    // Both bigints are taken out of each hour before the rest is spread, because JSON can't hold a
    // bigint. The total is added up in fine units and turned to text once.
    return v3({
      due_date: new Date(earn.nextPayment()).toISOString(),
      total_interest_amount: exact(hours.reduce((sum, { fine }) => sum + fine, 0n)),
      interest_metadata: hours.map(({ fine, principal, ...hour }) => ({
        ...hour,
        principal: toText(principal, decimals),
        interest_amount: exact(fine),
      })),
    });
  });

  // The one shape in which a locked position goes out, shared by listing, detail, locking and the
  // change of rollover. Here earn_transaction_id is the id of the position, and transaction_id
  // that of its first transaction.
  const positionRecord = (position: Position) => {
    const { id, code, type, period, percentage, units, start, due, rollOver, transactions } = position;
    const { decimals } = exchange.coin(code);
    const interest = earn.interestOf(position);
    // Held at the full period, so a position past its due date shows no negative hours and no more
    // than the expected interest.
    const passed = Math.min(clock.now() - start, due - start);
    // Begun hours count as whole: 683.5 hours left show as 684. Running interest grows evenly with
    // time and is multiplied before it is divided, because bigint division drops the fraction and
    // passed over the period would be 0 until the end. An interest of 900 units shows 300 after a
    // third of the period.
    return {
      earn_transaction_id: id,
      transaction_id: transactions[0],
      asset_name: code,
      type,
      period,
      remaining_hours: Math.ceil((due - start - passed) / HOUR),
      percentage,
      asset_amount: toText(units, decimals),
      running_interest: toText((interest * BigInt(passed)) / BigInt(due - start), decimals),
      expected_interest: toText(interest, decimals),
      start_date_at: new Date(start).toISOString(),
      due_date_at: new Date(due).toISOString(),
      raw_due_date: new Date(due).toISOString(),
      is_show_hour: true,
      rollover_options: rollOver,
      rollover_options_types: ['all', 'principal', 'none'],
    };
  };

  server.get('/v3/earn/:code/transactions/locked', async (request) => {
    const { account } = signedIn(exchange, request);
    // The due date of the last position that the app has; without it the list starts from the
    // beginning.
    const { last_due_date = 0 } = request.query as { last_due_date?: string };
    const { code } = coinOf(request);
    // Soonest due first. The filter has to agree with this order: the next page begins after the
    // last due date of the one before.
    const positions = earn
      .lockedOf(account.id, code)
      .filter(({ due }) => due > Number(last_due_date))
      .sort((one, other) => one.due - other.due)
      .slice(0, PAGE);
    // The limit in the label comes from today's terms for the position's type, and is absent if
    // that type is no longer offered.
    return v3({
      transactions: positions.map((position) => ({
        ...positionRecord(position),
        label: {
          is_show: earn.isTooLargeToGrow(account, position),
          label_type: 'max_limit',
          detail: { max_limit: earn.termsOf(position.type, code, account)?.max_allowed_balance },
        },
      })),
    });
  });

  server.get('/v3/earn/locked/transactions/detail/:id', async (request) => {
    const { account } = signedIn(exchange, request);
    const { id } = request.params as { id: string };
    // Matches any transaction of the position, so each entry that belongs to it leads to the same
    // detail. Positions that are over are found too.
    const position = earn.positions.find((one) => one.account === account.id && one.transactions.includes(id));
    if (position) return v3(positionRecord(position));
    // Some customers bring records along of what has ended long ago.
    const record = exchange.history.of(account.id).find((one) => one.id === id);
    if (!record) throw notFound();
    // Only the coin is taken from the record; period and percentage are the same for each such
    // answer.
    return v3({ asset_name: (record.paid ?? record.received)!.currency, period: 30, percentage: '4.5' });
  });

  server.get('/v3/earn/locked/:code/deposit', async (request) => {
    const { asset_amount, period } = request.query as Record<string, string>;
    // Takes the same customer and coin as the POST on this path, but reads its values from the
    // query and asks for a preview instead of locking.
    return v3(earn.preview(verified(exchange, request), coinOf(request).code, asset_amount, period));
  });
  // The new position is answered in the same shape as in the list, so the app can add it without
  // asking again.
  server.post('/v3/earn/locked/:code/deposit', async (request) =>
    v3(positionRecord(earn.lock(verified(exchange, request), coinOf(request).code, fields(request)))),
  );
  server.patch('/v3/earn/locked/rollover', async (request) => {
    const account = verified(exchange, request);
    const { earn_transaction_id, rollover_options } = fields(request);
    // Here the id is that of the position itself, not of one of its transactions, and a position
    // that is over can't be changed any more.
    const position = earn.positions.find(({ id, isOver }) => id === earn_transaction_id && !isOver);
    // Somebody else's position gets the same refusal as one that doesn't exist, so the answer
    // doesn't tell them apart.
    if (position?.account !== account.id) throw notFound();
    // The position found is the object that earn holds, so this assignment is the whole change.
    position.rollOver = rollover_options as RollOver;
    return v3(positionRecord(position));
  });
}

/**
 * Stands below its users, which works because the handlers call it only on a request, after the
 * module has loaded. Each call makes a new refusal.
 */
const notFound = () =>
  new Refusal(404, 'err_not_found', { en: "We couldn't find this deposit.", id: 'Deposit ini tidak ditemukan.' });
