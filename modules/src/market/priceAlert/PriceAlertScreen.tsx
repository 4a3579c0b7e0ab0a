/*
 * Shows the customer's alerts and leads to creating, filtering and clearing them. Two pieces of
 * state steer it: the chosen coin and the switch for all coins. Together they give `currency`,
 * which filters the list and also limits what is cleared, so the customer deletes just the scope
 * on display. The button for a new alert follows the chosen coin alone, whatever the switch says.
 */
import { useNavigation } from '@react-navigation/native';
import { useQueryWallet } from 'modules/coins/public';
import { usePriceAlertInfoPopup } from 'modules/prices/chart/public';
import { Switch } from 'modules/shared/controls/Switch';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { PopupService, ScreenContainer } from 'packages/components';
import { useLoadingPopup } from 'packages/components/popup/useLoadingPopup';
import { ChevronDown, HelpOutline } from 'packages/icons';
import { navigationService } from 'packages/navigation';
import { Box, Button, Divider, IconButton, Text, TouchableOpacity, useNavigationHeader } from 'packages/tessel-ui';
import { useState } from 'react';
import { PriceAlertList } from './PriceAlertList';
import { useMutateDeletePriceAlerts } from './queries';
import { useReachedLimit, useTellLimit } from './useLeaveAtLimit';
import { useNeedNotifications } from './useNeedNotifications';

/** The customer's price alerts, and the way to a new one. */
export default function PriceAlertScreen() {
  const { t, colors, route } = useCommonProps<'PriceAlertScreen'>();
  // The route gives only the first value; later changes come from the coin selection through
  // `onSelect`.
  const [currencyGroup, setCurrencyGroup] = useState(route.params?.currencyGroup || 'BTC');
  const [isAll, setIsAll] = useState(true);
  const wallet = useQueryWallet({ currencyGroup });
  // Undefined stands for all coins, both in the list's query and in the deletion.
  const currency = isAll ? undefined : currencyGroup;
  // Counted for the chosen coin even while all coins are listed, since the limit applies to each
  // coin. It stays undefined while alerts or terms are loading.
  const limit = useReachedLimit(currencyGroup);
  const tellLimit = useTellLimit();
  const { mutate: clear, isPending } = useMutateDeletePriceAlerts();
  useLoadingPopup(isPending);
  useNeedNotifications();
  const { show: explainPrice } = usePriceAlertInfoPopup();

  // The selection calls `setCurrencyGroup` and then puts the form for a new alert in its own
  // place. This screen lies beneath with the new coin already set when the customer comes back.
  // The switch isn't touched, so a list of all coins stays one.
  const changeCoin = () =>
    void navigationService.navigate('PriceAlertTokenSelectionScreen', { onSelect: setCurrencyGroup });
  useNavigationHeader({
    navigation: useNavigation(),
    headerTitle: () => (
      <TouchableOpacity alignItems="center" hitSlop={8} onPress={changeCoin} testID="price_alert_coin">
        <Text variant="label12" color="inkTertiary" maxFontSizeMultiplier={1.3}>
          {t('home.feature.alert')}
        </Text>
        <Box flexDirection="row" alignItems="center" gap="xxxs">
          <Text fontFamily="Inter-SemiBold" numberOfLines={1} maxFontSizeMultiplier={1.3}>
            {wallet?.name ?? currencyGroup}
          </Text>
          <ChevronDown width={18} height={18} color={colors.inkPrimary} aria-hidden />
        </Box>
      </TouchableOpacity>
    ),
    headerRight: (
      <IconButton accessibilityLabel={t('midprice.popup.explanationtitle')} onPress={explainPrice}>
        <HelpOutline width={24} height={24} color={colors.inkPrimary} />
      </IconButton>
    ),
  });

  // The title names the scope, all coins or the chosen one, because the deletion follows the same
  // switch.
  const askToClear = () =>
    void PopupService.show({
      type: 'danger',
      title: isAll
        ? t('pricealert.clearalert.header.all')
        : t('pricealert.clearalert.header.crypto', { tokenName: currencyGroup }),
      description: t('pricealert.clearalert.label'),
      confirmText: t('pricealert.clearalert.confirmbutton'),
      cancelText: t('pricealert.clearalert.cancelbutton'),
      // Uses the `currency` of the render in which the question was asked, so title and deletion
      // speak of the same alerts.
      onConfirm: () => clear({ currency }),
    });
  // At the limit the customer is told here, instead of being sent to a form that would close
  // itself at once. While the limit is still unknown the form opens, and its own watch takes over.
  // The comparison with undefined matters: a limit of 0 is falsy but still a limit.
  const create = () =>
    limit === undefined
      ? void navigationService.navigate('CreatePriceAlertScreen', { currencyGroup })
      : tellLimit(limit);

  return (
    <ScreenContainer safeAreaTop={false} testID="price_alert_screen">
      <PriceAlertList
        currency={currency}
        ListHeaderComponent={
          <>
            <Box flexDirection="row" alignItems="center" gap="xs" px="m" py="xs">
              <Switch value={isAll} onChange={setIsAll} accessibilityLabel={t('pricealert.list.showall')} />
              <Text flex={1}>{t('pricealert.list.showall')}</Text>
              <Button variant="text-button" onPress={askToClear} testID="price_alert_clear_all">
                {t('pricealert.list.clearall')}
              </Button>
            </Box>
            <Divider />
          </>
        }
      />
      <Button mx="m" my="xs" onPress={create} testID="price_alert_create_new_button">
        {t('pricealert.list.createnew', { tokenSymbol: currencyGroup })}
      </Button>
    </ScreenContainer>
  );
}
