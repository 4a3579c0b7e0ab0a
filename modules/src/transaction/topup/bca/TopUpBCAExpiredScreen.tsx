/*
 * Tells the customer that a deposit by BCA has expired, with its logo and amount, and offers two
 * ways on. A retry gives way to the amount screen, and the card below opens the support chat for
 * money already sent. Nothing is fetched here: the amount and the logo come with the route.
 */
import { TouchableCard } from 'modules/shared/cards/TouchableCard';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { useGiveWay } from 'modules/shared/screen/useGiveWay';
import { ScreenContainer } from 'packages/components';
import { useTranslation } from 'packages/i18n';
import { ChevronRight } from 'packages/icons';
import { navigationService } from 'packages/navigation';
import { Box, Image, Text, useTheme } from 'packages/tessel-ui';
import { memo } from 'react';
import { ScrollView } from 'react-native';
import { ExpiredView } from '../channels/ExpiredView';
import { useDepositHeader } from '../useDepositHeader';

/** The time for a deposit by BCA is over: a new one, or somebody who looks for money that was sent. */
export default function TopUpBCAExpiredScreen() {
  const { route, t } = useCommonProps<'TopUpBCAExpiredScreen'>();
  useDepositHeader();
  const giveWay = useGiveWay();
  // Read without a default, so whoever opens this screen must pass params. The amount arrives
  // already formatted and is shown as it is; an empty logoUrl leaves the picture out.
  const { amountFormatted, logoUrl } = route.params;
  // The retry passes the logo on, since the amount screen takes it from its own route. The amount
  // isn't passed, so the customer enters it anew.
  return (
    <ScreenContainer safeAreaTop={false}>
      <ScrollView contentContainerStyle={{ padding: 16, gap: 16 }}>
        <Box alignItems="center" gap="xs" py="l">
          {logoUrl ? <Image source={logoUrl} width={70} height={50} contentFit="contain" /> : null}
          <Text variant="label14" color="inkSecondary" testID="lbl-expired-deposit">
            {t('ovo_deposit.label.failed_deposit')}
          </Text>
          <Text variant="h1">{amountFormatted}</Text>
        </Box>
        <ExpiredView handleNavigateRetryDeposit={() => giveWay('TopupViaBCAScreen', { logoUrl })} />
        <NotReceivedDepositCard />
      </ScrollView>
    </ScreenContainer>
  );
}

/**
 * Takes no props, so memo spares it the renders of the screen around it.
 */
const NotReceivedDepositCard = memo(function NotReceivedDepositCard() {
  const { t } = useTranslation();
  const { colors } = useTheme();
  return (
    <TouchableCard m="none" onPress={() => void navigationService.push('ChatSupportScreen')}>
      <Box flex={1} gap="xxxs">
        <Text variant="label14" fontFamily="Inter-SemiBold">
          {t('deposit.bank_transfer.not_received.cta')}
        </Text>
        <Text variant="label12" color="inkSecondary">
          {t('deposit.bank_transfer.not_received.cta.desc')}
        </Text>
      </Box>
      <ChevronRight width={20} height={20} color={colors.inkTertiary} aria-hidden />
    </TouchableCard>
  );
});
