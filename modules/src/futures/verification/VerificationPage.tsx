import { IdentityScreenWrapper } from 'modules/identity/ekyc/form/public';
import { useFormWatch } from 'modules/shared/form/form';
import { useTranslation } from 'packages/i18n';
import { Button } from 'packages/tessel-ui';
import type { ReactNode } from 'react';
import { type Answers, openFields } from './answers';
import { type PerpsKYCPage, stepOf } from './steps';

export type PageProps = {
  page: PerpsKYCPage;
  /** Absent on the first page, from where back leaves. */
  onBack?: () => void;
  onNext: () => void;
};

type Props = PageProps & {
  children: ReactNode;
  /** Stands in place of the step's title. */
  title?: string;
  subtitle?: string;
  /** True where a choice on the page leads on by itself. */
  hasNoButton?: boolean;
};

/** The frame of each page of the form. It leads on once the page is complete. */
export function VerificationPage({ page, onBack, onNext, children, title, subtitle, hasNoButton = false }: Props) {
  const { t } = useTranslation();
  const { stepNumber, titleKey } = stepOf(page);
  return (
    <IdentityScreenWrapper
      headerTitleKey="pro.futures.kyc.tnc.header"
      customBackHandler={onBack}
      showCloseButton
      step={stepNumber}
      totalStep={4}
      title={title ?? t(titleKey)}
      subtitle={subtitle}
      testID="perps_kyc_main_screen"
      footer={hasNoButton ? undefined : <ContinueButton page={page} onPress={onNext} />}
    >
      {children}
    </IdentityScreenWrapper>
  );
}

function ContinueButton({ page, onPress }: { page: PerpsKYCPage; onPress: () => void }) {
  const { t } = useTranslation();
  const open = openFields(useFormWatch<Answers>() as Partial<Answers>);
  return (
    <Button disabled={stepOf(page).formFields.some((field) => open.has(field))} onPress={onPress} testID="btn-continue">
      {t('pro.futures.kyc.info.continue.cta')}
    </Button>
  );
}

/** A list that is there already, for fields that could wait for one. */
export const known = <Data,>(data: Data) => ({ data, isError: false });
