/*
 * Stands between a deposit and the earn terms. A flag in the device's store answers at once if the
 * terms were accepted before; otherwise a sheet asks, and its accept button answers true. Leaving
 * the sheet in another way gives no answer, which the caller gets as false.
 */
import { SimpleCheckbox } from 'modules/shared/controls/SimpleCheckbox';
import { openWebViewScreen } from 'packages/components';
import { SheetMessage } from 'packages/components/SheetMessage';
import { K_LINK_EARN_TNC } from 'packages/config/constants';
import { useTranslation } from 'packages/i18n';
import { defaultKVStore } from 'packages/storage';
import { BottomSheetService, Box, Button, MarkedText } from 'packages/tessel-ui';
import { useState } from 'react';

/** Kept for the device: it stays when the customer leaves. */
const K_EARN_TNC_SEEN = '_earn_tnc_seen';

/** Fulfilled once the sheet has gone: true when the terms were accepted, now or before. */
export async function acceptsEarnTerms(): Promise<boolean> {
  if (defaultKVStore.getString(K_EARN_TNC_SEEN)) return true;
  const isAccepted = await BottomSheetService.ask<boolean>({
    renderContent: ({ close, answer }) => <EarnTermConditionBottomSheet close={close} onAccept={() => answer(true)} />,
  });
  // Only a yes is stored, so a customer who cancels is asked again at the next deposit.
  if (isAccepted) defaultKVStore.set(K_EARN_TNC_SEEN, 'true');
  return isAccepted ?? false;
}

function EarnTermConditionBottomSheet({ close, onAccept }: { close: () => void; onAccept: () => void }) {
  const { t, i18n } = useTranslation();
  // Lives in the sheet, so each opening starts unticked and with the accept button disabled.
  const [isTicked, setIsTicked] = useState(false);
  // Opening the terms closes the sheet without an answer. The waiting deposit therefore ends, and
  // the customer has to submit the amount again after reading.
  const openTerms = () => {
    close();
    void openWebViewScreen(K_LINK_EARN_TNC[i18n.language], t('earn.tnc.title'));
  };
  return (
    <SheetMessage
      title={t('earn.tnc.title')}
      detail={
        <Box mt="s" gap="m">
          <MarkedText i18nKey="earn.tnc.desc" marks={['plain', openTerms]} textAlign="center" color="inkSecondary" />
          <SimpleCheckbox
            value={isTicked}
            onChange={setIsTicked}
            label={<MarkedText i18nKey="earn.tnc.check_box" marks={['plain', openTerms]} />}
            testID="btn-tnc"
          />
        </Box>
      }
    >
      <Button disabled={!isTicked} onPress={onAccept} testID="btn-accept">
        {t('kyc.verification.button.continue')}
      </Button>
      <Button variant="tertiary" onPress={close}>
        {t('general.button.cancel')}
      </Button>
    </SheetMessage>
  );
}
