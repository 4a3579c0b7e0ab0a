/*
 * Shows reward campaigns to customers and guests, and handles reminders, claims and voucher codes.
 * The campaign and voucher rules live in the exchange; record turns a campaign into what the app
 * shows, with a state that depends on the account, or on its absence for guests. The main route
 * serves both lists and single campaigns, and tells them apart by comparing its key with lists.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { payload, signedIn, v3, verified } from '../answers.ts';
import type { Campaign } from '../content/campaigns.ts';
import type { Account, Exchange } from '../exchange.ts';
import type { CampaignState } from '../rules/campaigns.ts';
import { pictureOf } from './catalogue.ts';

/**
 * A key found here asks for a list and any other key is taken as a campaign id, so a campaign
 * can't have one of these names as its id.
 */
const lists = ['available', 'upcoming', 'locked', 'redeemed', 'guest-upcoming', 'guest-locked'];

/** Campaigns with their reminders and claims, and codes that are redeemed. */
export function rewards(server: FastifyInstance, exchange: Exchange) {
  const { campaigns, vouchers } = exchange;
  const termsOf = (request: FastifyRequest, language: string, id: string) =>
    `http://${request.host}/site/${language}/rewards/${id}`;

  function record(request: FastifyRequest, campaign: Campaign, account?: Account) {
    // Any language other than id falls back to English.
    const language = (request.query as { language?: string }).language === 'id' ? 'id' : 'en';
    const type = campaigns.stateOf(campaign, account);
    // A redeemed campaign still counts as available when its stock is 0, since the customer
    // already has the coupon. Guests and customers without a claim get an empty list of codes, and
    // guests have no reminder.
    return {
      campaign_id: campaign.id,
      type,
      title: campaign.title[language],
      desc: campaign.desc[language],
      image_url: pictureOf(request, `covers/${campaign.id}`),
      labels: campaign.coins.map((code) => ({ image: pictureOf(request, `coins/${code}`), text: code })),
      locked_label_text: type === 'locked' ? campaign.condition!.label[language] : '',
      campaign_start_date: new Date(campaign.opensAt).toISOString(),
      redeem_coupon_end_date: new Date(campaign.claimUntil).toISOString(),
      coupon_valid_end_date: new Date(campaign.validUntil).toISOString(),
      coupon_available: campaign.stock > 0 || type === 'redeemed',
      is_subscribe_reminder: account !== undefined && campaigns.hasReminder(campaign, account),
      is_raffle: campaign.isRaffle ?? false,
      codes: (account && campaigns.claimOf(campaign, account)?.codes) ?? [],
      tnc_link: termsOf(request, language, campaign.id),
    };
  }

  /** A list of one kind, or one campaign by its id. */
  server.get('/v3/benefit/campaigns/:key', async (request) => {
    const { key } = request.params as { key: string };
    const { limit = '10', page = '1' } = request.query as Record<string, string | undefined>;
    // Guest lists need no session. guest-locked is looked up as locked with no account.
    const isForGuests = key.startsWith('guest-');
    const account = isForGuests ? undefined : signedIn(exchange, request).account;
    if (!lists.includes(key)) return v3(record(request, campaigns.find(key), account));
    const all = campaigns.in(key.replace('guest-', '') as CampaignState, account);
    // Pages start at 1: page 2 with a limit of 10 takes places 10 to 19. A page past the end is
    // empty, while total_campaign still counts the whole list.
    const first = (Number(page) - 1) * Number(limit);
    return v3({
      data: all.slice(first, first + Number(limit)).map((campaign) => record(request, campaign, account)),
      total_campaign: all.length,
    });
  });
  server.get('/v3/benefit/guest-campaigns/:id', async (request) =>
    v3(record(request, campaigns.find((request.params as { id: string }).id))),
  );

  server.post('/v3/benefit/campaigns/remind', async (request) => {
    const { action, campaign_id } = payload(request);
    // Any action other than subscribe switches the reminder off.
    campaigns.remind(campaigns.find(campaign_id), signedIn(exchange, request).account, action === 'subscribe');
    return v3({});
  });
  server.patch('/v3/benefit/campaigns/claim', async (request) => {
    campaigns.claim(campaigns.find(payload(request).campaign_id), signedIn(exchange, request).account);
    return v3({});
  });

  server.post('/v3/benefit/coupon/redeem', async (request) => {
    const account = verified(exchange, request);
    // The link follows the language saved in the account, while campaign records follow the query.
    const terms = termsOf(request, account.preference_language, 'vouchers');
    const voucher = vouchers.redeem(account, String(payload(request).code), terms);
    const { asset, amount, wallet, header, message } = voucher;
    // The amount goes into one of two fields and the other says 0: a voucher of 50000 IDR fills
    // amount_in_idr and leaves amount_in_coin at 0.
    const isRupiah = asset === 'IDR';
    return v3({
      asset_type: asset,
      amount_in_coin: isRupiah ? '0' : amount,
      amount_in_idr: isRupiah ? amount : '0',
      wallet_type: wallet,
      header_en: header?.en,
      header_id: header?.id,
      message_en: message?.en,
      message_id: message?.id,
    });
  });
}
