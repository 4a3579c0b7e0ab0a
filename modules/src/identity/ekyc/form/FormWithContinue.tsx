import { useTranslation } from 'packages/i18n';
import { Button } from 'packages/tessel-ui';
import type { ComponentProps } from 'react';
import { IdentityScreenWrapper } from '../IdentityScreenWrapper';

/** What a page of the form shows around its fields. */
export type FormFrame = Omit<ComponentProps<typeof IdentityScreenWrapper>, 'children' | 'footer'>;

type Props = Pick<ComponentProps<typeof IdentityScreenWrapper>, 'children'> & {
  frame: FormFrame;
  onSubmit: () => void;
};

/** The fields of one page, and the way to the next one, which has the same place on each. */
export function FormWithContinue({ frame, children, onSubmit }: Props) {
  const { t } = useTranslation();
  return (
    <IdentityScreenWrapper
      {...frame}
      footer={
        <Button onPress={onSubmit} testID="btn-continue">
          {t('kyc.verification.button.continue')}
        </Button>
      }
    >
      {children}
    </IdentityScreenWrapper>
  );
}
