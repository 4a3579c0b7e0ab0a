import {
  K_TRACKING_DOVRA_PAGE_DCA_VIEW_BASKET_DCA_SCHEDULE,
  K_TRACKING_DOVRA_PAGE_DCA_VIEW_DCA_SINGLE_SCHEDULE,
  K_TRACKING_DOVRA_PAGE_DCA_VIEW_HOMEPAGE,
} from '../events';
import type { DCAPlan } from '../records';

export type DCABasketType = 'all' | 'single' | 'multiple';

type Basket = {
  key: DCABasketType;
  /** A translation key. */
  title: string;
  testID: string;
  /** Logged when the tab is chosen. */
  event: string;
  holds: (plan: DCAPlan) => boolean;
};

/** The tabs of the home, by how many assets a plan buys. */
export const baskets: Basket[] = [
  {
    key: 'all',
    title: 'dca.pill.all',
    testID: 'lbl-all-tab',
    event: K_TRACKING_DOVRA_PAGE_DCA_VIEW_HOMEPAGE,
    holds: () => true,
  },
  {
    key: 'single',
    title: 'dca.pill.single',
    testID: 'lbl-single-asset-tab',
    event: K_TRACKING_DOVRA_PAGE_DCA_VIEW_DCA_SINGLE_SCHEDULE,
    holds: ({ assets }) => assets.length === 1,
  },
  {
    key: 'multiple',
    title: 'dca.pill.multiple',
    testID: 'lbl-multi-asset-tab',
    event: K_TRACKING_DOVRA_PAGE_DCA_VIEW_BASKET_DCA_SCHEDULE,
    holds: ({ assets }) => assets.length > 1,
  },
];
