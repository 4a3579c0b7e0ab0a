import { useQueryWidget } from 'modules/announcements/public';
import { useTranslation } from 'packages/i18n';
import { BottomSheetService } from 'packages/tessel-ui';
import { getMonthName } from 'packages/utils/dates';
import { lazy, Suspense } from 'react';
import { useQueryNeedUpdateKYC } from './queries';
import type { ReVerifyContext } from './sheetTexts';

const BottomSheetReVerification = lazy(() => import('./BottomSheetReVerification'));

type SheetOptions = {
  /** Runs when the sheet has closed, whatever closed it. */
  onClose?: () => void;
  /** Runs when the customer puts it off. */
  onDismiss?: () => void;
};

/** Whether a verified customer has to verify once more, until when, and the sheet that says so. */
export function useReVerifyKYC(context: ReVerifyContext) {
  const { i18n } = useTranslation();
  const { data, isLoading } = useQueryNeedUpdateKYC();
  const setting = useQueryWidget({ name: 'kyc_sim_update' });
  const dueDate = new Date(setting.data?.widgets[0]?.widgetprops[0]?.value?.trim() ?? '');

  // A date that nobody can read has not passed.
  const isPastDueDate = Date.now() > dueDate.getTime();
  const month = getMonthName(dueDate.getMonth(), i18n.language, true);
  /** Absent while the exchange names none. */
  const formattedDueDate = Number.isNaN(dueDate.getTime())
    ? undefined
    : `${dueDate.getDate()} ${month} ${dueDate.getFullYear()}`;

  return {
    formattedDueDate,
    isPastDueDate,
    isLoading: isLoading || setting.isLoading,
    status: data?.status,
    showReVerifyKYCBottomSheet: ({ onClose, onDismiss }: SheetOptions = {}) =>
      BottomSheetService.show({
        onCancelCallback: onClose,
        renderContent: ({ close }) => (
          <Suspense>
            <BottomSheetReVerification
              close={close}
              context={context}
              dueDateString={formattedDueDate}
              isPastDueDate={isPastDueDate}
              onDismiss={onDismiss}
              rejectReason={data?.rejectReason}
              status={data?.status}
            />
          </Suspense>
        ),
      }),
  };
}
