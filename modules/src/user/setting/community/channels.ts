/*
 * Holds the table of community channels and the function that opens one. CommunityView draws a
 * card for each `Channel` and passes its `url` back to `openChannel`, which accepts a single
 * address or a pair to try in turn. Account names and some addresses come from `K_COMMUNITY`; the
 * other addresses are built here from those names.
 */
import { K_COMMUNITY } from 'packages/config/constants';
import { DiscordColored, Facebook, Instagram, Telegram, XFormerlyTwitter, Youtube } from 'packages/icons';
import { openAddress } from 'packages/platform/addresses';
import {
  K_TRACKING_DOVRA_PAGE_COMMUNITY_CLICK_DISCORD,
  K_TRACKING_DOVRA_PAGE_COMMUNITY_CLICK_FACEBOOK,
  K_TRACKING_DOVRA_PAGE_COMMUNITY_CLICK_INSTAGRAM,
  K_TRACKING_DOVRA_PAGE_COMMUNITY_CLICK_TELEGRAM,
  K_TRACKING_DOVRA_PAGE_COMMUNITY_CLICK_TWITTER,
  K_TRACKING_DOVRA_PAGE_COMMUNITY_CLICK_YOUTUBE,
} from 'packages/tracking/events';
import type { ComponentType } from 'react';
import type { SvgProps } from 'react-native-svg';

export type Channel = {
  title: string;
  /** The name that we have there. */
  subtitle?: string;
  Icon: ComponentType<SvgProps>;
  trackingEvent: string;
  /** One address, or one for the channel's own app and one for who does not have that. */
  url: string | { default: string; fallback: string };
};

/**
 * Makes a failed opening end quietly: nothing is reported to the caller or the customer from here.
 */
const ignore = () => {};

/** Opens the channel's own app where there is one. */
export async function openChannel(url: Channel['url']): Promise<void> {
  // A pair is tried in order. For Facebook the `fb:` address goes first, and only if that is
  // rejected does the web page follow; a second rejection is ignored, so the returned promise
  // still resolves.
  if (typeof url === 'string') await openAddress(url).catch(ignore);
  else await openAddress(url.default).catch(() => openAddress(url.fallback).catch(ignore));
}

const { DISCORD_URL, FACEBOOK, FACEBOOK_ID, INSTAGRAM, TELEGRAM, X, YOUTUBE_URL } = K_COMMUNITY;
/**
 * Used twice below: inside the app's address and, unchanged, as the fallback. It is built from the
 * id, while the card shows the name in `FACEBOOK`.
 */
const FACEBOOK_PAGE = `https://www.facebook.com/${FACEBOOK_ID}`;

/**
 * Sections and channels appear in this order. Where a subtitle is written as `X && ...`, an empty
 * name stays empty instead of becoming a lone "@", and the card then leaves that line out.
 */
export const channels: { title: string; subtitle: string; data: Channel[] }[] = [
  {
    title: 'community.community_title',
    subtitle: 'community.community_subtitle',
    data: [
      {
        title: 'Discord',
        Icon: DiscordColored,
        trackingEvent: K_TRACKING_DOVRA_PAGE_COMMUNITY_CLICK_DISCORD,
        url: DISCORD_URL,
      },
      {
        title: 'Telegram Official',
        subtitle: TELEGRAM,
        Icon: Telegram,
        trackingEvent: K_TRACKING_DOVRA_PAGE_COMMUNITY_CLICK_TELEGRAM,
        url: `https://t.me/${TELEGRAM}`,
      },
    ],
  },
  {
    title: 'community.socmed_title',
    subtitle: 'community.socmed_subtitle',
    data: [
      {
        title: 'Instagram',
        subtitle: INSTAGRAM && `@${INSTAGRAM}`,
        Icon: Instagram,
        trackingEvent: K_TRACKING_DOVRA_PAGE_COMMUNITY_CLICK_INSTAGRAM,
        url: `https://www.instagram.com/${INSTAGRAM}`,
      },
      {
        title: 'Youtube',
        Icon: Youtube,
        trackingEvent: K_TRACKING_DOVRA_PAGE_COMMUNITY_CLICK_YOUTUBE,
        url: YOUTUBE_URL,
      },
      {
        title: 'Twitter',
        subtitle: X && `@${X}`,
        Icon: XFormerlyTwitter,
        trackingEvent: K_TRACKING_DOVRA_PAGE_COMMUNITY_CLICK_TWITTER,
        url: `https://x.com/${X}`,
      },
      {
        title: 'Facebook',
        subtitle: FACEBOOK,
        Icon: Facebook,
        trackingEvent: K_TRACKING_DOVRA_PAGE_COMMUNITY_CLICK_FACEBOOK,
        url: { default: `fb://facewebmodal/f?href=${FACEBOOK_PAGE}`, fallback: FACEBOOK_PAGE },
      },
    ],
  },
];
