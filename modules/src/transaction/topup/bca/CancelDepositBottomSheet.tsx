/*
 * Asks whether to cancel the deposit and leaves the cancelling to the handler it is given. While
 * that runs, the first button shows that it is loading and the second is disabled.
 */
import { SheetMessage } from 'packages/components/SheetMessage';
import { useTranslation } from 'packages/i18n';
import { Button } from 'packages/tessel-ui';
import { useState } from 'react';

type Props = { close: () => void; handleCancelDeposit: (close: () => void) => Promise<void> };

export function CancelDepositBottomSheet({ close, handleCancelDeposit }: Props) {
  const { t } = useTranslation();
  // Isn't set back here: the handler receives close and ends the sheet once it has an answer.
  const [isBusy, setIsBusy] = useState(false);
  return (
    <SheetMessage
      title={t('deposit.bank_transfer.cancel.bottom_sheet.title')}
      text={t('deposit.bank_transfer.cancel.bottom_sheet.desc')}
    >
      <Button
        variant="danger"
        loading={isBusy}
        onPress={() => {
          setIsBusy(true);
          void handleCancelDeposit(close);
        }}
      >
        {t('deposit.bank_transfer.cancel.cta')}
      </Button>
      <Button variant="tertiary" disabled={isBusy} onPress={close}>
        {t('deposit.bank_transfer.cancel.bottom_sheet.cta2')}
      </Button>
    </SheetMessage>
  );
}
