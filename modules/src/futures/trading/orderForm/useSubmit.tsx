/*
 * Takes a press on buy or sell through its checks and questions to the placed order. The entry is
 * read once at the press, and the holdings, order book, estimate and cost are worked out for it in
 * turn. A failed check or a declined question ends the attempt before anything is sent. The refs
 * hold what must be current at once, between renders: whether a press is under way, and which
 * entry was sent last.
 */
import { useNavigation } from '@react-navigation/native';
import { useQueryClient } from '@tanstack/react-query';
import { K_KYC_RENEWAL_PERMISSION_TRADE, useEKYCRenewal } from 'modules/identity/public';
import {
  K_USDT_SYMBOL_PAIR,
  K_WARNING_MARGIN_THRESHOLD_PERCENT,
  ProPopupService,
  useFundManagement,
  usePerpsStore,
} from 'modules/pro/core/public';
import { leverageText } from 'modules/pro/markets/list/public';
import { readOrderbook } from 'modules/pro/trade/page/public';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { BottomSheetService } from 'packages/tessel-ui';
import { bn } from 'packages/utils/bn';
import { useIsOpen } from 'packages/utils/useIsOpen';
import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { findEmptyField, findProblem } from './checks';
import { confirmMarginUsage, confirmOrder, InsufficientMargin } from './confirmations';
import { afterPlacing, type PerpsSide } from './entry';
import { bestOf, estimateOrder } from './estimate';
import { familyOf } from './family';
import type { FormState } from './formState';
import { marginCostOf, readHoldings } from './orderMargin';
import { usePlacePerpsOrder } from './placing';
import { usePerpsConfirmationSettings, usePerpsShowMarginUsageWarning } from './questions';

const warn = (text: string) => ProPopupService.show({ text, iconType: 'warning' });

/** Who has no keys for futures yet gets them with the order, and then the exchange looks at what they have. */
const unknownHoldings = { total: { availableMargin: bn(Number.POSITIVE_INFINITY), marginRatio: 0 }, positions: [] };

/** What happens between a press and the placed order. */
export function useSubmit(form: FormState) {
  const { t } = useTranslation();
  const client = useQueryClient();
  const navigation = useNavigation();
  const isOpen = useIsOpen();
  const { isPermissionGranted } = useEKYCRenewal();
  const { navigateToTransferAssetFromPerps } = useFundManagement();
  const confirmations = usePerpsConfirmationSettings();
  const usageWarning = usePerpsShowMarginUsageWarning();
  // Kept beside the ref below for drawing: a state reaches the code with the next render only, too
  // late to stop a second press.
  const [pressedSide, setPressedSide] = useState<PerpsSide>();
  // The gate before it may take seconds, and let two presses through one after the other.
  const isPressed = useRef(false);
  // Starts with the entry of the first render and is overwritten right before each placing, so
  // `afterPlacing` can compare the form as it is by then with what was sent.
  const sent = useRef(form.entry.getState());
  const { place, isBusy } = usePlacePerpsOrder({
    onMoved: () => form.change((last) => afterPlacing(last, sent.current)),
  });

  // Both ways out start the navigation first and then close the sheet.
  const showInsufficientMargin = () =>
    BottomSheetService.show({
      renderContent: ({ close }) => (
        <InsufficientMargin
          onAddMargin={() => {
            navigateToTransferAssetFromPerps();
            close();
          }}
          onBuyUSDT={() => {
            void navigationService.navigate('ProTradeStack', {
              screen: 'ProTradeScreen',
              params: { symbol: K_USDT_SYMBOL_PAIR },
            });
            close();
          }}
        />
      ),
    });

  // The order of the steps matters: cheap checks come first, then the wait for the holdings, then
  // the checks that need them, and the questions last, so nobody confirms an order that would be
  // turned down here.
  const attempt = async (side: PerpsSide) => {
    if (!isPermissionGranted(K_KYC_RENEWAL_PERMISSION_TRADE)) return;
    const { rules, assets, instrument, fields } = form;
    // A snapshot: what is typed during the waits below doesn't change this order.
    const entry = form.entry.getState();
    const empty = findEmptyField(entry);
    // Returns before the keyboard is dismissed, as the customer has to type into the field that
    // gets the focus.
    if (empty) return fields[empty].current?.focus();
    Keyboard.dismiss();
    const isKnown = usePerpsStore.getState().auth.isLoggedInPerps;
    const holdings = isKnown ? await readHoldings(client) : unknownHoldings;
    // Nobody is asked about an order on another page, or on another market's.
    if (!isOpen.current || !navigation.isFocused()) return;
    // Holdings that couldn't be read stop the order, since neither the margin nor the cost could
    // be judged.
    if (!holdings) return warn(t('pro.futures.margin_unknown.error'));
    const { availableMargin, marginRatio } = holdings.total;

    const best = bestOf(readOrderbook(client, instrument.symbol));
    const estimate = estimateOrder(entry, best, rules);
    // Depends on the side and the positions: the same size can cost margin one way and nothing the
    // other, where it makes a position smaller.
    const cost = marginCostOf(side, estimate, { positions: holdings.positions, instrument, best });
    // What only makes a position smaller is open to those who have no margin left: they need it most.
    if (cost.gt(0) && availableMargin.lt(cost)) return void showInsufficientMargin();
    const problem = findProblem({ entry, estimate, side, best, rules, assets });
    if (problem) return warn(problem);

    const pressed = { entry, estimate, family: familyOf(entry, estimate, side, instrument.symbol) };
    // The ratio is a fraction and the threshold a percentage: 0.85 becomes 85.
    const usage = bn(marginRatio).times(100);
    // An order that only makes a position smaller brings the usage down.
    if (cost.gt(0) && usage.gte(K_WARNING_MARGIN_THRESHOLD_PERCENT) && usageWarning.isShow()) {
      if (!(await confirmMarginUsage(usage))) return;
    }
    if (confirmations.isShow()) {
      const leverage = leverageText(instrument);
      // No position in this market counts as 0 held.
      const held = holdings.positions.find(({ symbol }) => symbol === instrument.symbol)?.size ?? 0;
      if (!(await confirmOrder({ ...pressed, cost, availableMargin, held, leverage, assets }))) return;
    }
    // Set only now, after the last question, so a declined order leaves the previously sent entry
    // in place.
    sent.current = entry;
    await place(pressed);
  };

  // The entrance for both buttons. A press during another one is dropped, not queued.
  const submit = async (side: PerpsSide) => {
    if (isPressed.current) return;
    isPressed.current = true;
    setPressedSide(side);
    // `attempt` has many early returns and may throw; `finally` frees the buttons in each case.
    // Without it one failed check would block all further presses.
    try {
      await attempt(side);
    } finally {
      isPressed.current = false;
      setPressedSide(undefined);
    }
  };
  return { submit, pressedSide, isBusy };
}
