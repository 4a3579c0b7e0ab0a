/*
 * Shows the first step of a deposit as a radio list: the recent methods of a signed-in customer,
 * or a fixed list for guests. `choicesOf` turns those methods into rows that carry their own state
 * and their own way to the next page. The screen itself keeps only the id of the tapped row and
 * works out from it which row is current. A tap on a row only selects; navigation waits for the
 * footer button, which calls `open` of the current row.
 */
import { ReceiveWalletSection } from 'modules/pro/shared/public';
import { RowShapes } from 'modules/shared/rows/RowShapes';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { useAuth } from 'packages/auth';
import { Section } from 'packages/components/states/Section';
import { navigationService } from 'packages/navigation';
import { Box, Button, Text, withSnackbar } from 'packages/tessel-ui';
import { useState } from 'react';
import { ChannelErrorCard } from '../channels/ChannelErrorCard';
import { recentTopupBankData } from '../channels/guestChannels';
import { useQueryRecentDepositBank, useQueryTopupInterbankBank } from '../channels/queries';
import { ChannelRow } from './ChannelRow';
import { type Choice, choicesOf } from './choices';
import { MethodsPage } from './MethodsPage';
import { useDepositMaintenance } from './useDepositMaintenance';

/** Where a deposit begins: the ways that this customer takes, and the wallet that the money goes to. */
export default withSnackbar(function TopupRecentScreen() {
  const { route, t } = useCommonProps<'TopupRecentScreen'>();
  const { isLoggedIn } = useAuth();
  const { isOff } = useDepositMaintenance();
  const recent = useQueryRecentDepositBank();
  const { data: interbank } = useQueryTopupInterbankBank();
  const [chosen, choose] = useState<string>();

  // While the recent methods of a signed-in customer are unknown, `methods` and `choices` both
  // stay undefined, so that a list still on its way isn't passed on as an empty one.
  const methods = isLoggedIn ? recent.data : recentTopupBankData;
  const choices = methods && choicesOf(methods, { interbank: isLoggedIn ? interbank : undefined, isOff });
  const isOpen = ({ state }: Choice) => state === 'open';
  // The first one that works, until the customer takes another.
  const current = choices?.find((choice) => choice.id === chosen && isOpen(choice)) ?? choices?.find(isOpen);

  const error = <ChannelErrorCard flow={route.params?.flow} />;
  return (
    <MethodsPage
      above={
        <>
          <Box bg="canvasStain" p="m" mb="m">
            <ReceiveWalletSection />
          </Box>
          <Text variant="label16" fontFamily="Inter-SemiBold" accessibilityRole="header" px="m" py="xs">
            {t('pro.deposit.v2.select_method.label')}
          </Text>
        </>
      }
      footer={
        <Box px="m" py="xs">
          <Button disabled={!current} onPress={() => current?.open()} testID="btn-continue">
            {t('general.cta.continue')}
          </Button>
        </Box>
      }
    >
      <Section
        of={{ ...recent, data: choices }}
        loading={
          <Box px="m">
            <RowShapes length={3} />
          </Box>
        }
        empty={error}
        failed={() => error}
      >
        {(rows) => (
          <Box accessibilityRole="radiogroup">
            {rows.map(({ id, open: _, ...row }) => (
              <ChannelRow
                key={id}
                {...row}
                name={row.name || t('deposit.card_button.transfer_bank')}
                checked={id === current?.id}
                onPress={() => choose(id)}
              />
            ))}
          </Box>
        )}
      </Section>
      <Button variant="tertiary" m="xs" onPress={() => void navigationService.push('TopupMethodsScreen')}>
        {t('pro.deposit.v2.show_all.label')}
      </Button>
    </MethodsPage>
  );
});
