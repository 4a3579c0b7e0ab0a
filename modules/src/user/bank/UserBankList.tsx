/*
 * Lists the customer's accounts as cards that can be pressed, or swiped to be deleted, with the
 * notice on bank hours and the announcements above them. Section chooses between placeholder rows,
 * the empty state and the list, by the state of the payouts query. What a press on a card or on
 * the button for a new account leads to is left to the caller.
 */
import { InAppAnnouncementList, K_APP_ANNOUNCEMENT_WITHDRAWAL_SCREEN } from 'modules/announcements/public';
import { SwipeableRow } from 'modules/shared/controls/SwipeableRow';
import { RowShapes } from 'modules/shared/rows/RowShapes';
import { EmptyState } from 'modules/shared/states/EmptyState';
import { openWebViewScreen, RefreshControl } from 'packages/components';
import { StyledScrollView } from 'packages/components/screen/themedLists';
import { Section } from 'packages/components/states/Section';
import { K_LINK_WEB } from 'packages/config/constants';
import { useTranslation } from 'packages/i18n';
import { useGroupQuery } from 'packages/network';
import { Box, MarkedText, Text } from 'packages/tessel-ui';
import { useState } from 'react';
import type { Payout } from './api';
import { isOutsideBankHours } from './openingHours';
import { PayoutCard } from './PayoutCard';
import { useQueryPayouts } from './queries';
import { UserBankAddBankButton } from './UserBankAddBankButton';
import { useDeletePayout } from './useDeletePayout';

const K_LINK_FAQ_WITHDRAWAL = {
  en: `${K_LINK_WEB}/en/faq/when-do-banks-carry-out-withdrawals`,
  id: `${K_LINK_WEB}/faq/kapan-bank-memproses-penarikan`,
};

type Props = {
  headerText: string;
  /** Where announcements are meant for. */
  additionalInfo: string;
  /**
   * Left out where accounts are only looked after. PayoutCard then answers a press only for an
   * account that is pending or rejected.
   */
  onItemPress?: (payout: Payout) => void;
  onNavigateToAddUserBankScreen: () => void;
};

/** The accounts that rupiah can be withdrawn to. */
export function UserBankList({ headerText, additionalInfo, onItemPress, onNavigateToAddUserBankScreen }: Props) {
  const { t } = useTranslation();
  const { isRefresh, refetchAll } = useGroupQuery();
  // The cards below are drawn without isOnlyNamed, so each one asks for the maintenance of its own
  // provider, and is dimmed and can't be chosen while there is any.
  const payouts = useQueryPayouts();
  const remove = useDeletePayout();
  // The button for a new account stands outside Section, so it is there while the accounts load
  // and when there are none yet.
  return (
    <StyledScrollView
      flex={1}
      contentContainerStyle={{ paddingBottom: 24 }}
      refreshControl={<RefreshControl refreshing={isRefresh} onRefresh={refetchAll} />}
    >
      <Section
        of={payouts}
        isWide
        loading={
          <Box p="m">
            <RowShapes length={4} />
          </Box>
        }
        empty={
          <EmptyState title={t('withdraw.destination_notadded.title')} text={t('withdraw.destination_notadded.desc')} />
        }
      >
        {(list) => (
          <>
            <Text variant="h3" px="m" pt="m" pb="xs" accessibilityRole="header" testID="lbl-your-bank-accounts">
              {headerText}
            </Text>
            <Box px="m">
              <OpeningHours />
            </Box>
            <InAppAnnouncementList screen={K_APP_ANNOUNCEMENT_WITHDRAWAL_SCREEN} additionalInfo={additionalInfo} />
            {list.map((payout, index) => (
              <SwipeableRow
                key={payout.id}
                label={t('withdraw.delete_destination.button')}
                isShown={index === 0}
                onPress={(close) => remove(payout, close)}
              >
                <PayoutCard payout={payout} onPress={onItemPress} />
              </SwipeableRow>
            ))}
          </>
        )}
      </Section>
      <UserBankAddBankButton onPress={onNavigateToAddUserBankScreen} />
    </StyledScrollView>
  );
}

/**
 * Drawn inside the list that Section shows, so a customer without accounts doesn't get this
 * notice.
 */
function OpeningHours() {
  const { t, i18n } = useTranslation();
  // The function itself is handed over, not its result: useState calls it on the first render and
  // keeps the answer. So the notice neither appears nor vanishes under the customer's finger when
  // the hours change while the list is open.
  const [isClosed] = useState(isOutsideBankHours);
  if (!isClosed) return null;
  // Any language but 'en' leads to the Indonesian page.
  const link = i18n.language === 'en' ? K_LINK_FAQ_WITHDRAWAL.en : K_LINK_FAQ_WITHDRAWAL.id;
  return (
    <Box bg="canvasStain" borderRadius="s" p="s" mb="xs">
      <MarkedText
        i18nKey="withdraw.bank_operating_hours.desc"
        marks={['plain', () => void openWebViewScreen(link, t('withdraw.bank_info.header'))]}
        variant="label12"
      />
    </Box>
  );
}
