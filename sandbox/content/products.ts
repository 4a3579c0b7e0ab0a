/*
 * Serves the product shortcuts of the home page from a fixed list. The handler picks the name by
 * language, builds the icon's address for the host asked, and fills in defaults that a product can
 * override through `more`.
 */
import type { FastifyInstance } from 'fastify';
import { pictureOf } from '../retail/catalogue.ts';

/**
 * `icon` is a picture's name under `products/`, which two products may share. `more` holds answer
 * fields under the names that the app reads, so they go out unchanged.
 */
type Product = { en: string; id: string; icon: string; link: string; more?: Record<string, unknown> };

const products: Product[] = [
  { en: 'Earn', id: 'Earn', icon: 'earn', link: 'dovra://earn' },
  { en: 'DVQ staking', id: 'Staking DVQ', icon: 'staking', link: 'dovra://dvq' },
  { en: 'Recurring buy', id: 'Beli rutin', icon: 'recurring', link: 'dovra://dca/buy' },
  { en: 'Referral', id: 'Referral', icon: 'friends', link: 'dovra://referral' },
  {
    en: 'Price alert',
    id: 'Price alert',
    icon: 'alert',
    link: 'dovra://price-alert',
    more: { badge_enabled: true, badge_text: '24/7' },
  },
  { en: 'Academy', id: 'Akademi', icon: 'academy', link: 'dovra://explore/3' },
  { en: 'Rewards', id: 'Reward', icon: 'reward', link: 'dovra://campaigns/available', more: { is_new: true } },
  { en: 'Futures', id: 'Futures', icon: 'futures', link: 'dovra://pro/futures/trade?type=LIMIT' },
  { en: 'History', id: 'Riwayat', icon: 'history', link: 'dovra://transactions' },
  { en: 'Community', id: 'Komunitas', icon: 'community', link: 'dovra://community' },
  { en: 'Market events', id: 'Event market', icon: 'events', link: 'dovra://explore/2' },
  { en: 'Address book', id: 'Buku alamat', icon: 'addressBook', link: 'dovra://settings/address-book' },
  { en: 'Support', id: 'Bantuan', icon: 'support', link: 'dovra://chat-support' },
  // Only later versions of the app show this one.
  { en: 'Cards', id: 'Kartu', icon: 'reward', link: 'dovra://cards', more: { min_version: '>=99' } },
];

/** The ways into the exchange's products, as the home shows them. */
export function homeFeatures(server: FastifyInstance) {
  server.get('/home-features', async (request) => {
    // Anything but `EN`, a missing language included, gives the Indonesian name.
    const { 'language.name': language } = request.query as Record<string, string>;
    // `more` is spread last so that it wins over the defaults. `Cards` thus goes out with `>=99`
    // in place of `>=3.0.0`, and `Rewards` with `is_new: true`.
    return products.map(({ en, id, icon, link, more }) => ({
      name: language === 'EN' ? en : id,
      deeplink_url: link,
      icon: { url: pictureOf(request, `products/${icon}`) },
      is_new: false,
      badge_enabled: false,
      min_version: '>=3.0.0',
      ...more,
    }));
  });
}
