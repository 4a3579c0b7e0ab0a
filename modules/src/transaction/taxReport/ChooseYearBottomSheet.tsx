/*
 * Lets the customer pick the year of a tax report from a bottom sheet, and supplies the note for
 * years still in preparation.
 */
import { useTranslation } from 'packages/i18n';
import { Box, RadioButton, Separator, Text } from 'packages/tessel-ui';
import { isInPreparation, type TaxReport } from './api';

/**
 * The choice lives with the caller; the sheet only reports it through onChoose. Reports are told
 * apart by year, so a year may occur only once in data.
 */
type Props = { close: () => void; data: TaxReport[]; chosen: TaxReport; onChoose: (report: TaxReport) => void };

export function ChooseYearBottomSheet({ close, data, chosen, onChoose }: Props) {
  const { t } = useTranslation();
  return (
    <Box pb="m">
      <Text variant="h3" textAlign="center" accessibilityRole="header" mb="s">
        {t('account.tax.landing.year.label')}
      </Text>
      {data.map((report) => (
        <Box key={report.year}>
          <RadioButton.Item
            status={report.year === chosen.year ? 'CHECKED' : 'UNCHECKED'}
            disabled={isInPreparation(report)}
            borderRadius="none"
            onPress={() => {
              // Hands over the report first, then closes the sheet.
              onChoose(report);
              close();
            }}
          >
            <Text>{report.year}</Text>
            <PreparationNote report={report} />
          </RadioButton.Item>
          <Separator />
        </Box>
      ))}
    </Box>
  );
}

/** Says why a year has no report yet. */
export function PreparationNote({ report }: { report: TaxReport }) {
  const { t } = useTranslation();
  // Returns nothing for a finished report, so callers can place the note without checking first.
  if (!isInPreparation(report)) return null;
  return (
    <Text variant="label12" color="inkTertiary">
      {t('account.tax.preparation.desc', { year: report.year })}
    </Text>
  );
}
