/*
 * Asks for the invoice once a second until `nextStep` finds where it leads, then hands that step
 * to the parent or, for an app, opens it from here. In the app case the layer stays up with
 * another text until the payment is heard of or the customer cancels. The listener for payments
 * runs from the start, beside the polling, so `onPaid` doesn't depend on a step having been found.
 */
import { LoadingCircleDovraLogo } from 'packages/components/loaders';
import { useTranslation } from 'packages/i18n';
import { usePoll } from 'packages/network';
import { Layer } from 'packages/platform/layer';
import { openOtherApp } from 'packages/platform/otherApps';
import { Box, Button, Text } from 'packages/tessel-ui';
import { useEffect, useEffectEvent, useState } from 'react';
import { getNameByEWalletType } from '../../channels/channels';
import type { EWalletInvoice } from '../api';
import { useQueryTopupEWalletInvoice } from '../queries';
import { useListenEWalletPayment } from '../useListenEWalletPayment';
import { type NextStep, nextStep } from './nextStep';
import { showAppMissing } from './popups';

const EVERY_MS = 1000;
const LONG_MS = 30_000;

type Props = {
  invoiceId: string;
  type: string;
  /** The payment goes on elsewhere, or not at all. */
  onStep: (step: Exclude<NextStep, { is: 'app' }>, invoice: EWalletInvoice) => void;
  onFailed: () => void;
  onPaid: () => void;
};

/** Covers the app until it is known how a charge is to be paid, and as long as it is paid in another app. */
export function TopupViaEWalletInvoiceCheck({ invoiceId, type, onStep, onFailed, onPaid }: Props) {
  const { t } = useTranslation();
  const [isLong, setIsLong] = useState(false);
  const [isInApp, setIsInApp] = useState(false);
  const { data: invoice, refetch } = useQueryTopupEWalletInvoice({ id: invoiceId });
  // False both before the first answer and for an invoice that leads nowhere yet; either way the
  // polling goes on.
  const isReady = invoice !== undefined && nextStep(invoice) !== undefined;
  // A second question would call off the first: slow answers would never arrive.
  usePoll(() => refetch({ cancelRefetch: false }), !isReady && EVERY_MS);
  useListenEWalletPayment(onPaid);

  useEffect(() => {
    // The third argument is passed on to `setIsLong`. The time counts from mounting, and polls
    // don't restart it.
    const timer = setTimeout(setIsLong, LONG_MS, true);
    return () => clearTimeout(timer);
  }, []);

  // An effect event sees the latest invoice and callbacks without being a dependency. The step is
  // thus taken when `isReady` turns true, not again with each new invoice object or render.
  const goOn = useEffectEvent(async () => {
    const step = invoice && nextStep(invoice);
    if (!step) return;
    if (step.is !== 'app') return onStep(step, invoice);
    setIsInApp(true);
    // Once the app is open there is nothing more to do here: the layer keeps waiting.
    if (await openOtherApp(step.link)) return;
    onFailed();
    showAppMissing(type);
  });
  useEffect(() => {
    if (isReady) void goOn();
  }, [isReady]);

  const text = isInApp
    ? t('deposit.loading.in_app', { name: getNameByEWalletType(type) })
    : t(isLong ? 'deposit.loading.ongoing' : 'deposit.loading.error');
  return (
    <Layer label={text} onRequestClose={onFailed}>
      <Box flex={1} alignItems="center" justifyContent="center" p="xl" bg="canvasPrimary">
        <LoadingCircleDovraLogo />
        <Text variant="label14" textAlign="center" mt="xl" accessibilityLiveRegion="polite">
          {text}
        </Text>
        <Button variant="text-button" mt="xs" onPress={onFailed} testID="btn-cancel-waiting">
          {t('deposit.loading.error.cta')}
        </Button>
      </Box>
    </Layer>
  );
}
