/*
 * Shows the chosen year, opens the sheet to change it, and lists which kinds of report that year
 * has. It holds no state: the chosen report comes in from the parent and a new choice goes back
 * through onChoose, which changes the marks and the download button on the next render.
 */
import { useTranslation } from 'packages/i18n';
import { CheckCircleFilled, ChevronDown, Cross, Download } from 'packages/icons';
import { BottomSheetService, Box, IconButton, Text, TouchableHighlight, useTheme } from 'packages/tessel-ui';
import type { ReactNode } from 'react';
import type { TaxReport } from './api';
import { ChooseYearBottomSheet, PreparationNote } from './ChooseYearBottomSheet';

/**
 * chosen should be one of the entries in data, since the sheet marks it by comparing years.
 */
type Props = {
  data: TaxReport[];
  chosen: TaxReport;
  onChoose: (report: TaxReport) => void;
  isDownloading: boolean;
  onPressDownload: () => void;
};

/** The year, and which reports there are of it. */
export function TaxList({ data, chosen, onChoose, isDownloading, onPressDownload }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // Looks at the chosen year only. With available_reports of ['SPOT'], the first row is ticked and
  // the second is dimmed with a cross.
  const has = (kind: string) => chosen.available_reports.includes(kind);
  // The sheet is rendered by a service and not as a child of this list, so it is given the data,
  // the choice and the handler as they were when it opened.
  const chooseYear = () =>
    void BottomSheetService.show({
      renderContent: ({ close }) => <ChooseYearBottomSheet {...{ close, data, chosen, onChoose }} />,
    });
  // The download button belongs to the SPOT row alone. It is disabled while a download runs, so a
  // second press cannot start another, and also when that report does not exist.
  return (
    <Box gap="s">
      <Text fontFamily="Inter-SemiBold">{t('account.tax.landing.year.label')}</Text>
      <TouchableHighlight
        flexDirection="row"
        alignItems="center"
        justifyContent="space-between"
        minHeight={48}
        px="m"
        borderWidth={1}
        borderColor="outline"
        borderRadius="s"
        accessibilityLabel={`${t('account.tax.landing.year.label')}, ${chosen.year}`}
        onPress={chooseYear}
      >
        <Text>{chosen.year}</Text>
        <ChevronDown color={colors.inkTertiary} aria-hidden />
      </TouchableHighlight>
      <PreparationNote report={chosen} />
      <Text variant="label12" color="inkTertiary" mt="s">
        {t('account.tax.landing.available_reports.label')}
      </Text>
      <Report
        isAvailable={has('SPOT')}
        title={t('account.tax.landing.tax_report.label')}
        text={t('account.tax.landing.tax_report.desc')}
      >
        <IconButton
          accessibilityLabel={t('account.tax.landing.download.label')}
          disabled={!has('SPOT') || isDownloading}
          onPress={onPressDownload}
        >
          <Download color={colors.inkTertiary} />
        </IconButton>
      </Report>
      <Report
        isAvailable={has('FUTURES')}
        title={t('account.tax.landing.trx_report.label')}
        text={t('account.tax.landing.trx_report.desc')}
      />
    </Box>
  );
}

/**
 * children is the action at the end of the row; a row without one is information only.
 */
type ReportProps = { isAvailable: boolean; title: string; text: string; children?: ReactNode };

/**
 * The icon and the opacity both follow isAvailable, but an action passed as a child is not
 * disabled by it. The caller has to do that itself, as the download button does.
 */
const Report = ({ isAvailable, title, text, children }: ReportProps) => (
  <Box flexDirection="row" alignItems="center" gap="s" minHeight={48} opacity={isAvailable ? 1 : 0.5}>
    {isAvailable ? <CheckCircleFilled aria-hidden /> : <Cross width={24} height={20} aria-hidden />}
    <Box flex={1}>
      <Text fontFamily="Inter-SemiBold">{title}</Text>
      <Text variant="label12" color="inkSecondary">
        {text}
      </Text>
    </Box>
    {children}
  </Box>
);
