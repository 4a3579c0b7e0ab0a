import { useTranslation } from 'packages/i18n';
import { Button } from 'packages/tessel-ui';
import type { ReactNode } from 'react';

/** The fields of one page, and the way to the next one. */
export function FormWithContinue({ children, onSubmit }: { children: ReactNode; onSubmit: () => void }) {
  const { t } = useTranslation();
  return (
    <>
      {children}
      <Button mt="m" onPress={onSubmit} testID="btn-continue">
        {t('kyc.verification.button.continue')}
      </Button>
    </>
  );
}
