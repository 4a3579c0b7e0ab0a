/*
 * Keeps the campaigns, who has claimed them and who wants a reminder, all in memory for as long as
 * the exchange lives. A campaign's state is not stored but worked out from the clock, its dates
 * and the claims each time it is asked for, and claiming relies on that same answer. Openings
 * still ahead are put on the clock, which later sends a push message to those with a reminder. The
 * constructor does this at once, so the exchange needs its clock before it creates this object.
 */
import { randomBytes } from 'node:crypto';
import { Refusal } from '../answers.ts';
import { type Campaign, standardCampaigns } from '../content/campaigns.ts';
import type { Account, Exchange } from '../exchange.ts';

export type CampaignState = 'available' | 'locked' | 'upcoming' | 'redeemed' | 'expired';
type Claim = { account: string; campaign: Campaign; codes: string[] };

const refuse = (en: string, id: string) => new Refusal(400, 'err_campaign', { en, id });

/** Gifts that customers claim as long as some are left. */
export class Campaigns {
  private readonly exchange: Exchange;
  private readonly campaigns: Campaign[];
  /** The newest first. */
  private readonly claims: Claim[] = [];
  private readonly reminders = new Set<string>();

  constructor(exchange: Exchange) {
    this.exchange = exchange;
    this.campaigns = standardCampaigns(exchange);
    for (const campaign of this.campaigns) this.announce(campaign);
  }

  find(id: unknown): Campaign {
    const campaign = this.campaigns.find((campaign) => campaign.id === id);
    if (campaign) return campaign;
    throw new Refusal(404, 'err_not_found', { en: 'This reward is gone.', id: 'Reward ini sudah tidak ada.' });
  }

  /** For a test: another stock, or another moment to begin. */
  change(id: string, changes: Partial<Campaign>): Campaign {
    // Changed in place, because claims hold this very object and are found by comparing it.
    const campaign = Object.assign(this.find(id), changes);
    if (changes.opensAt) this.announce(campaign);
    return campaign;
  }

  /** How it stands for a customer; nobody knows what a guest is entitled to. */
  stateOf(campaign: Campaign, account?: Account): CampaignState {
    const now = this.exchange.clock.now();
    // A claim is looked at first: a claimed reward stays redeemed after claimUntil has passed, and
    // expires by validUntil alone.
    if (account && this.claimOf(campaign, account)) return campaign.validUntil < now ? 'expired' : 'redeemed';
    if (campaign.claimUntil < now) return 'expired';
    if (campaign.opensAt > now) return 'upcoming';
    // Without a condition even a guest sees it as available; with one, a guest always finds it
    // locked. Stock plays no part here, so a reward that has run out still counts as available
    // until somebody tries to claim it.
    return campaign.condition && !(account && campaign.condition.isMetBy(account)) ? 'locked' : 'available';
  }

  /** Those that a customer can claim, soon or never; what they have claimed already is on a list of its own. */
  in(state: CampaignState, account?: Account): Campaign[] {
    // A guest has no id that matches a claim and gets an empty list.
    if (state === 'redeemed') {
      return this.claims.filter((claim) => claim.account === account?.id).map(({ campaign }) => campaign);
    }
    return this.campaigns.filter((campaign) => this.stateOf(campaign, account) === state);
  }

  claimOf = (campaign: Campaign, { id }: Account): Claim | undefined =>
    this.claims.find((claim) => claim.campaign === campaign && claim.account === id);

  hasReminder = (campaign: Campaign, { id }: Account): boolean => this.reminders.has(`${campaign.id} ${id}`);

  remind(campaign: Campaign, { id }: Account, isOn: boolean): void {
    this.reminders[isOn ? 'add' : 'delete'](`${campaign.id} ${id}`);
  }

  claim(campaign: Campaign, account: Account): void {
    const state = this.stateOf(campaign, account);
    if (state === 'redeemed') throw refuse('You have claimed this reward.', 'Reward ini sudah kamu klaim.');
    if (state !== 'available') throw refuse("You can't claim this reward.", 'Reward ini belum bisa kamu klaim.');
    if (campaign.stock < 1) throw refuse('All of these rewards are taken.', 'Reward ini sudah habis.');
    // All refusals come before this line, and nothing is awaited in between, so two customers
    // cannot both take the last one. A claim takes one from the stock however many codes it
    // brings.
    campaign.stock -= 1;
    const codes = Array.from({ length: campaign.codes ?? 1 }, () =>
      `${campaign.id.slice(0, 5)}-${randomBytes(3).toString('hex')}`.toUpperCase(),
    );
    const { gift } = campaign;
    // Each code becomes a voucher that only this account object can use. Without a gift the codes
    // are merely kept with the claim.
    if (gift)
      for (const code of codes) this.exchange.vouchers.issue(code, { ...gift, isFor: (one) => one === account });
    this.claims.unshift({ account: account.id, campaign, codes });
  }

  /** Tells those who want to know when it begins. */
  private announce(campaign: Campaign): void {
    const { opensAt, title } = campaign;
    if (opensAt <= this.exchange.clock.now()) return;
    this.exchange.clock.at(opensAt, () => {
      // A job on the clock stays there when the opening is moved. If it goes from 10:00 to 12:00,
      // the job of 10:00 finds another time here and stops, and that of 12:00 sends the messages.
      if (campaign.opensAt !== opensAt) return;
      for (const account of this.exchange.accounts.values()) {
        if (!this.hasReminder(campaign, account)) continue;
        const isIndonesian = account.preference_language === 'id';
        const text = isIndonesian ? `${title.id} sudah bisa diklaim.` : `You can claim ${title.en} now.`;
        this.exchange.send({ to: account.email, channel: 'push', text });
      }
    });
  }
}
