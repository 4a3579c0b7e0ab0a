/*
 * Lists the wallet's swap permissions in an endless list, with a heading above and an empty state
 * that leads back to the swap tab. The query result reaches the list twice: its rows as data, and
 * the whole query through useListOf, whose props are spread last and so win over any of the same
 * name set before them. Each row becomes a card that joins the token's symbol to the permitted
 * amount.
 */
import { useNavigation } from '@react-navigation/native';
import { EmptyState } from 'modules/shared/states/EmptyState';
import { TokenItemCard } from 'modules/web3-wallet/parts/public';
import { ScreenContainer } from 'packages/components';
import { StyledFlatList } from 'packages/components/screen/themedLists';
import { useListOf } from 'packages/components/states/useListOf';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { Box, Text, useNavigationHeader } from 'packages/tessel-ui';
import { allowance, keyOf, useInfiniteQueryApprovalList, type W3WTokenPermission } from './approvals';

/** Which tokens swaps may take out of the wallet, and how much of each. */
export default function W3WManageApprovalScreen() {
  const { t } = useTranslation();
  useNavigationHeader({ navigation: useNavigation() });
  const approvals = useInfiniteQueryApprovalList();
  return (
    <ScreenContainer safeAreaTop={false} safeAreaBottom={false}>
      <StyledFlatList
        data={approvals.data}
        keyExtractor={keyOf}
        renderItem={({ item }) => <Approval approval={item} />}
        ListHeaderComponent={approvals.data?.length ? <Head /> : undefined}
        {...useListOf(approvals, {
          empty: (
            <EmptyState
              title={t('web3.swap.approval.empty.title')}
              text={t('web3.swap.approval.empty.desc')}
              button={t('web3.swap.approval.empty.button')}
              onPress={() => void navigationService.reset('W3WMainScreen', { screen: 'W3WSwapTabScreen' })}
            />
          ),
        })}
      />
    </ScreenContainer>
  );
}

/**
 * Shown only when at least one permission is there, so the empty state has no heading about
 * spending above it.
 */
function Head() {
  const { t } = useTranslation();
  return (
    <Box px="m" pb="m" gap="xs">
      <Text variant="h2" accessibilityRole="header">
        {t('account.section.label.swap.spending')}
      </Text>
      <Text variant="label14" color="inkSecondary">
        {t('account.section.label.swap.spending.desc')}
      </Text>
    </Box>
  );
}

function Approval({ approval: { token, blockchain, amount, is_infinite } }: { approval: W3WTokenPermission }) {
  const { t } = useTranslation();
  // Only an undefined name falls back to the symbol. The name goes into the test id alone; the
  // title uses the symbol.
  const { symbol, name = symbol, image } = token;
  // The flag outranks the number: an infinite permission shows the label whatever amount came with
  // it.
  const permitted = is_infinite ? t('web3.approval.bottom_sheet.unlimited.label') : allowance(amount);
  return (
    <TokenItemCard
      tokenImageUrl={image}
      networkImageUrl={blockchain.image}
      title={`${symbol} ${permitted}`}
      description={t('web3.swap.spending_ticker.label')}
      testId={{ card: `item-token-allowance-${name}`, title: 'lbl-token-allowance', description: 'lbl-dapp' }}
    />
  );
}
