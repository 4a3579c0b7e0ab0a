import { useTranslation } from 'packages/i18n';

const cards = ['KTP', 'SIM'];

/** Whether a paper fits into a purse; all others are as large as a passport. */
export const isPurseCard = (type: string): boolean => cards.includes(type);

/** How a sentence calls a paper: cards go by their short names in every language. */
export function usePaperWord() {
  const { t } = useTranslation();
  return (type: string): string => (isPurseCard(type) ? type : t('kyc.paper.passport'));
}
