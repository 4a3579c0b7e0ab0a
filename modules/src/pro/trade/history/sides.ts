import { K_HISTORY_FILTER_ALL } from './filters';
import { HISTORY_FILTER_TEST_LABELS } from './testIds';

/** Bought, sold or both, as pills. */
export const sides = [
  {
    id: K_HISTORY_FILTER_ALL,
    title: 'pro.\u200bhistory.\u200bfilter.\u200border_type.all.pill',
    testID: HISTORY_FILTER_TEST_LABELS.BTN_ALL,
  },
  { id: 'BUY', title: 'pro.history.filter.\u200bbuy.pill', testID: HISTORY_FILTER_TEST_LABELS.BTN_BUY },
  { id: 'SELL', title: 'pro.\u200bhistory.\u200bfilter.\u200bsell.pill', testID: HISTORY_FILTER_TEST_LABELS.BTN_SELL },
];
