/*
 * Asks for consent before a stake, in a bottom sheet that `confirmStake` wraps into a promise. The
 * sheet shows the amount, the warnings and a checkbox for the terms, which unlocks the stake
 * button. Accepting answers true; closing gives no answer, which counts as false. The sheet sends
 * nothing itself: that is left to the caller.
 */
import { SimpleCheckbox } from 'modules/shared/controls/SimpleCheckbox';
import { Bullets } from 'modules/shared/rows/Bullets';
import { openWebViewScreen } from 'packages/components';
import { SheetMessage } from 'packages/components/SheetMessage';
import { CURRENCY_DVQ, K_LINK_STAKING_TNC } from 'packages/config/constants';
import { useTranslation } from 'packages/i18n';
import { BottomSheetService, Box, Button, MarkedText, Text } from 'packages/tessel-ui';
import { formatNumber } from 'packages/utils/formatAmount';
import { useState } from 'react';

type Stake = {
  /**
   * A plain decimal string, formatted only for display.
   */
  amount: string;
  /** How long it takes at most until staked tokens are back. */
  maxDurationDays: number;
};

/** Fulfilled once the sheet has gone: true when the customer wants to stake on these terms. */
export const confirmStake = async (stake: Stake): Promise<boolean> =>
  (await BottomSheetService.ask<boolean>({
    // `answer` is handed over for the stake button alone, so no other way out of the sheet can
    // pass for consent.
    renderContent: ({ close, answer }) => (
      <StakingConfirmationBottomSheet {...stake} close={close} onAccept={() => answer(true)} />
    ),
  })) ?? false;

type Props = Stake & { close: () => void; onAccept: () => void };

function StakingConfirmationBottomSheet({ amount, maxDurationDays, close, onAccept }: Props) {
  const { t, i18n } = useTranslation();
  // Starts unticked each time the sheet is opened, so consent to an earlier stake doesn't carry
  // over.
  const [isAccepted, setIsAccepted] = useState(false);
  const openTerms = () => {
    // The sheet makes way for the web page, which also ends the question without consent: after
    // reading, the customer has to start the stake again.
    close();
    void openWebViewScreen(K_LINK_STAKING_TNC[i18n.language], t('staking.terms.title'));
  };
  const warnings = [t('staking.confirmation_tray.warning_desc1')];
  // With 0 days there is no wait to warn of; with 7 a second warning names the 7 days.
  if (maxDurationDays > 0) {
    warnings.push(t('staking.confirmation_tray.warning_desc2', { count: maxDurationDays }));
  }
  return (
    <SheetMessage
      title={t('staking.confirmation_tray.title')}
      detail={
        <Box gap="m">
          <Text variant="h1" textAlign="center">
            {`${CURRENCY_DVQ} ${formatNumber(amount)}`}
          </Text>
          <Box bg="subduedWarning" borderRadius="s" p="s">
            <Text variant="label14" fontFamily="Inter-SemiBold">
              {t('staking.confirmation_tray.warning_title')}
            </Text>
            <Bullets of={warnings} />
          </Box>
          <SimpleCheckbox
            value={isAccepted}
            onChange={setIsAccepted}
            label={<MarkedText i18nKey="staking.confirmation_tray.checkbox" marks={['plain', openTerms]} />}
            testID="btn-staking-terms"
          />
        </Box>
      }
    >
      <Button disabled={!isAccepted} onPress={onAccept} testID="btn-stake">
        {t('staking.confirmation_tray.cta')}
      </Button>
      <Button variant="text-button" onPress={close}>
        {t('general.button.cancel')}
      </Button>
    </SheetMessage>
  );
}
