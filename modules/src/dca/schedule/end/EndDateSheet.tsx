import { useTranslation } from 'packages/i18n';
import { Box, Button } from 'packages/tessel-ui';
import { createTestProps } from 'packages/utils';
import type { ReactNode } from 'react';

type Props = { children: ReactNode; disabled?: boolean; onSave: () => void };

/** A choice of the day on which a plan ends, and the button that takes it. */
export function EndDateSheet({ children, disabled, onSave }: Props) {
  const { t } = useTranslation();
  return (
    <Box px="m" pb="m" gap="m">
      {children}
      <Button disabled={disabled} onPress={onSave} {...createTestProps('btn-save')}>
        {t('dca.choose_date_month.cta')}
      </Button>
    </Box>
  );
}
