/*
 * Brings together the list of tax reports, the chosen year and the two ways to get a report, by
 * download or by email. One report is worked out on each render from the query and the chosen
 * year, and the list, the download and the email button all use it. Both actions pass through
 * withYear, which stops at a year without data and explains that instead.
 */
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { EmptyState } from 'modules/shared/states/EmptyState';
import { RefreshControl, ScreenContainer } from 'packages/components';
import { StyledScrollView } from 'packages/components/screen/themedLists';
import { Section } from 'packages/components/states/Section';
import { BottomSheetService, Box, Button, MarkedText, SnackbarService, Text } from 'packages/tessel-ui';
import { useState } from 'react';
import { isInPreparation, type TaxReport } from './api';
import { useMutateSendTaxEmail, useQueryTaxList } from './queries';
import { EmailSendLimitReachedBottomsheet, EmptyTaxDataBottomsheet } from './sheets';
import { TaxList } from './TaxList';
import { useDownloadTaxData } from './useDownloadTaxData';

/**
 * Tells the customer that the chosen year holds no data.
 */
const tellEmpty = () =>
  void BottomSheetService.show({ renderContent: ({ close }) => <EmptyTaxDataBottomsheet closeSheet={close} /> });
/**
 * Tells the customer that no more emails can be sent for now.
 */
const tellLimit = () =>
  void BottomSheetService.show({
    renderContent: ({ close }) => <EmailSendLimitReachedBottomsheet closeSheet={close} />,
  });

/** What the customer needs for the tax office: a report of each year, to keep or by email. */
export default function TaxReportScreen() {
  const { t } = useCommonProps();
  const reports = useQueryTaxList();
  // Keeps the year and not the report, so that after a refresh the report comes from the new list.
  // It stays undefined until the customer chooses.
  const [year, setYear] = useState<TaxReport['year']>();
  const download = useDownloadTaxData();
  const email = useMutateSendTaxEmail();
  // The customer's year comes first, then the first report that is ready, then the first of all.
  // If 2025 is in preparation and 2024 is ready, the screen opens on 2024. Any list with entries
  // yields a report, and report! below relies on that.
  const report =
    reports.data?.find((one) => one.year === year) ??
    reports.data?.find((one) => !isInPreparation(one)) ??
    reports.data?.[0];

  // Wraps an action into a press handler. The report is looked at when the button is pressed, and
  // the year is passed on as a number.
  const withYear = (act: (year: number) => void) => () => {
    if (!report) return;
    if (report.status === 'NO_DATA') tellEmpty();
    else act(Number(report.year));
  };
  // A request that succeeds does not yet mean an email was sent, since a reached limit also
  // arrives here as a status. The success message is therefore tied to 'OK'.
  const send = (year: number) =>
    email.mutate(year, {
      onSuccess: (status) => {
        if (status === 'SEND_LIMIT_REACHED') tellLimit();
        if (status === 'OK')
          SnackbarService.show({ type: 'success', description: t('account.tax.send_report.snackbar') });
      },
    });
  // Pulling down fetches the list again. The email button stands outside the scroll view, so it
  // remains in sight, and it is disabled while there is no report or the chosen one is in
  // preparation.
  return (
    <ScreenContainer safeAreaTop={false}>
      <StyledScrollView
        contentContainerStyle={{ padding: 16, gap: 24 }}
        refreshControl={<RefreshControl refreshing={reports.isFetching} onRefresh={() => void reports.refetch()} />}
      >
        <Box gap="xs">
          <Text variant="h1" accessibilityRole="header">
            {t('account.tax.landing.title')}
          </Text>
          <MarkedText color="inkSecondary" i18nKey="account.tax.pro.landing.desc" marks={['plain', 'strong']} />
        </Box>
        <Section
          of={reports}
          empty={<EmptyState title={t('account.tax.no_report.title')} text={t('account.tax.no_report.desc')} />}
        >
          {(data) => (
            <TaxList
              data={data}
              chosen={report!}
              onChoose={(chosen) => setYear(chosen.year)}
              isDownloading={download.isPending}
              onPressDownload={withYear((year) => download.mutate(year))}
            />
          )}
        </Section>
      </StyledScrollView>
      <Button
        mx="m"
        my="s"
        loading={email.isPending}
        disabled={!report || isInPreparation(report)}
        onPress={withYear(send)}
      >
        {t('account.tax.landing.send.cta')}
      </Button>
    </ScreenContainer>
  );
}
