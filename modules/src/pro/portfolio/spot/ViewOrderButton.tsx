/*
 * A link to the order screen that carries the number of open orders. The feed hook is called for
 * its effect alone, while the number is the length of the list that useOpenOrders holds.
 */
import { GuardedTouchable } from 'modules/identity/public';
import { PRO_WALLET_TEST_IDS as ids } from 'modules/pro/shared/public';
import { useOpenOrders, useOpenOrdersFeed } from 'modules/pro/trade/orders/public';
import { useVerified } from 'packages/account/useVerified';
import { useTranslation } from 'packages/i18n';
import { ChevronRight } from 'packages/icons/ChevronRight';
import { OrderList } from 'packages/icons/OrderList';
import { navigationService } from 'packages/navigation';
import { Text, useTheme } from 'packages/tessel-ui';

/** Leads to the customer's spot orders, and says how many are open once that is known. */
export function ViewOrderButton() {
  const { t } = useTranslation();
  const { colors } = useTheme();
  useOpenOrdersFeed();
  // Undefined while there is no list, and then the title stands alone. An empty list is a known
  // answer: with 0 orders the title ends in (0), which a plain test for truth would drop.
  const count = useOpenOrders().data?.length;
  // Only the flag is used here; a verified customer passes without the KYC guard.
  const { isVerified } = useVerified(null);
  return (
    <GuardedTouchable
      flexDirection="row"
      alignItems="center"
      alignSelf="center"
      gap="xs"
      minHeight={44}
      mt="xs"
      px="m"
      // Whoever is being verified again still has their orders.
      withKYCGuard={!isVerified}
      onPress={() => void navigationService.push('OrderScreen')}
      testID={ids.btnViewOrders}
    >
      <OrderList width={20} height={20} color={colors.productPrimary} aria-hidden />
      <Text fontFamily="Inter-SemiBold" color="productPrimary" testID={ids.lblViewOrdersOpen}>
        {count === undefined ? t('pro.wallet.order.cta') : `${t('pro.wallet.order.cta')} (${count})`}
      </Text>
      <ChevronRight width={16} height={16} color={colors.productPrimary} aria-hidden />
    </GuardedTouchable>
  );
}
