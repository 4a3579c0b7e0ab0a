/*
 * Shows an error card whose button opens the support chat for the given flow.
 */
import { useChatBot } from 'modules/user/support/public';
import { ErrorCard } from 'packages/components/states/ErrorCard';
import { useTranslation } from 'packages/i18n';
import { Support } from 'packages/icons';
import { useTheme } from 'packages/tessel-ui';
import type { ViewStyle } from 'react-native';

/**
 * A style that is passed replaces the default side margin of 16; the two aren't merged.
 */
type Props = { flow?: string; style?: ViewStyle };

/** The customer has no channel to pay into: support can tell why. */
export function ChannelErrorCard({ flow = 'retail', style = { marginHorizontal: 16 } }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // The chat hook is called within the JSX, so no early return may come before it.
  return (
    <ErrorCard
      title={t('deposit.error.va.title')}
      description={t('deposit.error.va.label')}
      ctaText={t('deposit.error.va.cta')}
      CtaIcon={<Support width={16} height={16} color={colors.productPrimary} />}
      ctaAction={useChatBot(flow)}
      style={style}
    />
  );
}
