/*
 * Shared by the success screens of earn: a result page whose single button resets navigation to
 * the coin's earn detail on the given tab, and the way their titles write an amount.
 */
import { RatingTracker } from 'modules/shared/controls/RatingTracker';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { ResultScreen } from 'packages/components/screen/ResultScreen';
import { K_MAX_DP_WALLET } from 'packages/config/constants';
import { Button } from 'packages/tessel-ui';
import { formatNumber } from 'packages/utils/formatAmount';
import { useEffect } from 'react';

type Props = { title: string; currencyGroup: string; initialTab: 'earn' | 'locked_earn' };

/** Leads on to what the coin earns. */
export function EarnSuccess({ title, currencyGroup, initialTab }: Props) {
  const { navigationService, t } = useCommonProps();
  // The empty dependency list ties this to the mount, so a re-render doesn't report a second
  // positive event.
  useEffect(() => RatingTracker.handlePositiveEvent(), []);
  return (
    <ResultScreen title={title}>
      <Button
        buttonColor="staticLight"
        textColor="staticDark"
        onPress={() =>
          void navigationService.resetWithHomeScreen('EarnWalletDetailScreenV2', { currencyGroup, initialTab })
        }
        testID="btn-ok"
      >
        {t('account.phone_change.submitted.cta')}
      </Button>
    </ResultScreen>
  );
}

/**
 * Takes the amount as the text that came through the route and limits it by the wallet's
 * K_MAX_DP_WALLET.
 */
export const writeAmount = (amount: string) => formatNumber(amount, K_MAX_DP_WALLET);
