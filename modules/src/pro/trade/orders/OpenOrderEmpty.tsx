/*
 * Shows an icon and one line of text, chosen by the kind of order that is missing; without a kind
 * it speaks of open orders in general.
 */
import { useTranslation } from 'packages/i18n';
import { Document } from 'packages/icons/Document';
import { Box, Text, useTheme } from 'packages/tessel-ui';

/**
 * The keys are also the type of selectedTab, so a new kind needs only a new entry here.
 */
const texts = {
  ALL: 'pro.trade.no_open_order.title',
  ORDERS: 'pro.trade.no_limit_order.title',
  TRIGGERS: 'pro.trade.no_trigger_order.title',
};

/** In place of open orders where there are none of that kind. */
export function OpenOrderEmpty({ selectedTab = 'ALL' }: { selectedTab?: keyof typeof texts }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  return (
    <Box alignItems="center" gap="xs" py="xxl" px="m">
      <Document width={32} height={32} color={colors.inkSecondary} aria-hidden />
      <Text fontFamily="Inter-SemiBold" color="inkSecondary" textAlign="center">
        {t(texts[selectedTab])}
      </Text>
    </Box>
  );
}
