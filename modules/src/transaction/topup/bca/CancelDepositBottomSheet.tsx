import { useTranslation } from 'packages/i18n';
import { Box, Button, Text } from 'packages/tessel-ui';
import { useState } from 'react';

type Props = { close: () => void; handleCancelDeposit: (close: () => void) => Promise<void> };

export function CancelDepositBottomSheet({ close, handleCancelDeposit }: Props) {
  const { t } = useTranslation();
  const [isBusy, setIsBusy] = useState(false);
  return (
    <Box px="m" pb="m" gap="s">
      <Text variant="h3" textAlign="center" accessibilityRole="header">
        {t('deposit.bank_transfer.cancel.bottom_sheet.title')}
      </Text>
      <Text variant="label14" color="inkSecondary" textAlign="center" mb="m">
        {t('deposit.bank_transfer.cancel.bottom_sheet.desc')}
      </Text>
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
    </Box>
  );
}
