/*
 * Lets the customer tick coins for a new plan and takes them to DCACreateScreen. The ticked
 * wallets are the one state here: the codes, the room left, the checkboxes and the text of the
 * button all follow from it. CoinChoice brings the list and its search, ItemView draws each row,
 * and useRoom tells when no further coin fits.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import type { SupportedCurrency } from 'modules/coins/public';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { KeyboardAvoidingView, ScreenContainer } from 'packages/components';
import { Box, Button, useNavigationHeader } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import { useState } from 'react';
import {
  K_TRACKING_DOVRA_PAGE_DCA_CHOOSE_ASSET,
  K_TRACKING_DOVRA_PAGE_DCA_CLICK_CONTINUE_WITH_ASSET,
  K_TRACKING_DOVRA_PAGE_DCA_CLICK_CONTINUE_WITH_MULTIPLE_ASSET,
} from '../events';
import type { DCAAsset } from '../records';
import { CoinChoice } from './CoinChoice';
import { ItemView } from './ItemView';
import { useRoom } from './useRoom';

const isOpen = ({ is_dca_enabled }: DCAAsset) => is_dca_enabled;

/** Chooses what a new plan buys: one coin, or a basket of several. */
export default function DCASelectAssetV2Screen() {
  const { navigationService, t } = useCommonProps();
  const { logEvent } = useTracking();
  useNavigationHeader({ navigation: useNavigation(), title: t('dca.select_asset.header') });
  // In the order in which they were ticked.
  const [selected, select] = useState<SupportedCurrency[]>([]);
  const codes = selected.map(({ currencyGroup }) => currencyGroup);
  // Being in focus is passed on because useRoom shows its snackbar only for a page in view, and
  // not while another one lies on top. Until the quota has loaded, the list stays in its loading
  // state.
  const { isFull, isLoading } = useRoom(selected.length, useIsFocused());

  const toggle = (wallet: SupportedCurrency) => {
    // Takes the coin out and compares the lengths: a shorter list means that it was ticked, and
    // this press unticks it. Otherwise it joins at the end. With BTC and ETH ticked, BTC leaves
    // ETH alone, while SOL gives BTC, ETH, SOL.
    const others = selected.filter(({ currencyGroup }) => currencyGroup !== wallet.currencyGroup);
    const next = others.length < selected.length ? others : [...selected, wallet];
    select(next);
    // Unticking the last coin logs nothing. Any other press logs the whole choice from next, as
    // selected still holds the old one during this render.
    if (!next.length) return;
    logEvent(K_TRACKING_DOVRA_PAGE_DCA_CHOOSE_ASSET, { tokenAsset: next.map(({ currencyGroup }) => currencyGroup) });
  };
  const goOn = () => {
    if (selected.length > 1) {
      logEvent(K_TRACKING_DOVRA_PAGE_DCA_CLICK_CONTINUE_WITH_MULTIPLE_ASSET, { tokenAsset: codes });
    } else {
      // A single code here, and a list of them above. The button is disabled while nothing is
      // ticked, so there is a first one.
      logEvent(K_TRACKING_DOVRA_PAGE_DCA_CLICK_CONTINUE_WITH_ASSET, { tokenAsset: codes[0] });
    }
    // A page that is loaded anew only knows its address, which has room for one asset.
    const currencyGroup = selected.length === 1 ? codes[0] : undefined;
    void navigationService.push('DCACreateScreen', { selectedAssets: selected, currencyGroup });
  };

  return (
    <ScreenContainer safeAreaTop={false}>
      <KeyboardAvoidingView flex={1}>
        <CoinChoice
          isOffered={isOpen}
          isLoading={isLoading}
          emptyText={t('dca.search.not_available.desc')}
          searchTestID="textbox-search-dca-asset"
          renderCoin={(wallet) => {
            // A ticked coin can still be pressed when the quota is full; otherwise nobody could
            // swap one coin for another.
            const checked = codes.includes(wallet.currencyGroup);
            return (
              <ItemView
                wallet={wallet}
                isCheckBox
                checked={checked}
                isDisabled={isFull && !checked}
                checkboxTestId={`lbl-${wallet.currencyGroup}`}
                onPress={() => toggle(wallet)}
              />
            );
          }}
        />
        <Box px="m" py="s" borderTopWidth={1} borderColor="outline">
          <Button disabled={!selected.length} onPress={goOn} testID="btn-continue">
            {selected.length > 1
              ? t('dca.continue_multiple_selected.cta', { amount: selected.length })
              : selected[0]
                ? t('dca.continue_selected.cta', { asset: selected[0].name })
                : t('dca.input.schedule.continue.cta')}
          </Button>
        </Box>
      </KeyboardAvoidingView>
    </ScreenContainer>
  );
}
