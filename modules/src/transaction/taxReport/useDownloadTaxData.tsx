/*
 * Downloads a tax report in three steps: it asks the exchange for an address, checks the
 * permission to save files, then saves and shares the PDF. Each way this can go wrong inside save
 * ends in a sheet or a snackbar.
 */
import { useMutation } from '@tanstack/react-query';
import dayjs from 'dayjs';
import { useTranslation } from 'packages/i18n';
import { useFetch } from 'packages/network';
import { errorMonitor } from 'packages/platform/errorMonitor';
import { maySaveFiles, saveAndShareFile } from 'packages/platform/files';
import { BottomSheetService, SnackbarService } from 'packages/tessel-ui';
import { getTaxReportAddress } from './api';
import { PermissionDeniedBottomsheet } from './sheets';

/**
 * The time down to the second keeps two downloads of the same year apart, and dots replace the
 * slashes and colons that file names can't hold everywhere.
 */
const fileName = (year: number) => `Dovra Tax Report ${year} (${dayjs().format('DD.MM.YY HH.mm.ss')}).pdf`;

/** Saves the report of a year on the device and offers to share it. Only a file that is there counts as saved. */
export function useDownloadTaxData() {
  const { t } = useTranslation();
  const fetch = useFetch(getTaxReportAddress);

  const save = async (address: string, year: number) => {
    if (!(await maySaveFiles())) {
      return void BottomSheetService.show({
        renderContent: ({ close }) => <PermissionDeniedBottomsheet closeSheet={close} />,
      });
    }
    try {
      // False means no success message, but no error either.
      const isShared = await saveAndShareFile({ address, name: fileName(year), type: 'application/pdf' });
      if (isShared) SnackbarService.show({ type: 'success', description: t('account.tax.save_report.snackbar') });
    } catch (error) {
      errorMonitor.captureMessage(`Failed to share tax reports: ${(error as Error).message}`);
      SnackbarService.show({ type: 'danger', description: t('account.tax.save_failed.snackbar') });
    }
  };

  // A failure that save catches still resolves the mutation; a failed request for the address
  // rejects it.
  return useMutation({
    mutationFn: async (year: number) => {
      // A new one for each press: it expires.
      const { report_url } = (await fetch(year)).data.data;
      if (report_url) return save(report_url, year);
      SnackbarService.show({ type: 'danger', description: t('account.tax.save_failed.snackbar') });
    },
  });
}
