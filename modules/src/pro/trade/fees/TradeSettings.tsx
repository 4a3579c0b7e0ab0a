/*
 * Fills the menu of a spot market with three entries: receive the base currency, transfer it, or
 * read the fees and limits. The first two lead to other screens and go through GuardedTouchable,
 * while the fees open in a bottom sheet without a guard. Each entry closes the menu, whose open
 * state belongs to the parent.
 */
import { GuardedTouchable } from 'modules/identity/public';
import { useFundManagement, useIsFeatureEntryAllowed } from 'modules/pro/core/public';
import { DisabledArea } from 'modules/shared/controls/DisabledArea';
import { useTranslation } from 'packages/i18n';
import { Deposit } from 'packages/icons/Deposit';
import { Document } from 'packages/icons/Document';
import { Switch } from 'packages/icons/Switch';
import { BottomSheetService, TouchableOpacity } from 'packages/tessel-ui';
import { MarketMenu, MenuContent, menuButton } from '../page/MarketMenu';
import { TRADE_FEES_TEST_LABEL, TRADE_RECEIVE_TEST_LABEL, TRADE_TRANSFER_TEST_LABEL } from '../testIds';
import { TradingFeeRules } from './TradingFeeRules';

type Props = { isOpen: boolean; baseCurrency: string; symbol: string; close: () => void };

/** What else can be done about a spot market. */
export function TradeSettings({ isOpen, baseCurrency, symbol, close }: Props) {
  const { t } = useTranslation();
  // Asked for receiving alone, and per currency: the entry is disabled where the base currency may
  // not be received, while transfer and fees stay as they are.
  const isAllowed = useIsFeatureEntryAllowed();
  const { navigateToProReceiveAsset, navigateToTransferAsset } = useFundManagement();
  const showFees = () => {
    // The menu goes before the sheet comes, so the two don't lie over each other. The guarded
    // entries get the same `close` as their preCallback.
    close();
    void BottomSheetService.show({
      // The rules get the sheet's own `close`, not the menu's, because their link has to shut the
      // sheet.
      renderContent: (sheet) => <TradingFeeRules close={sheet.close} symbol={symbol} />,
    });
  };
  return (
    <MarketMenu isOpen={isOpen} close={close}>
      <DisabledArea flex={1} disabled={!isAllowed('receive', { token: baseCurrency })}>
        <GuardedTouchable
          {...menuButton}
          preCallback={close}
          onPress={() => navigateToProReceiveAsset({ symbol: baseCurrency })}
          testID={TRADE_RECEIVE_TEST_LABEL}
        >
          <MenuContent Icon={Deposit} label={t('pro.deposit.account.cta')} />
        </GuardedTouchable>
      </DisabledArea>
      <GuardedTouchable
        {...menuButton}
        flex={1}
        preCallback={close}
        onPress={() => navigateToTransferAsset({ symbol: baseCurrency })}
        testID={TRADE_TRANSFER_TEST_LABEL}
      >
        <MenuContent Icon={Switch} label={t('trade.transfer.label')} />
      </GuardedTouchable>
      <TouchableOpacity {...menuButton} flex={1} onPress={showFees} testID={TRADE_FEES_TEST_LABEL}>
        <MenuContent Icon={Document} label={t('trade.fees_rules.title')} />
      </TouchableOpacity>
    </MarketMenu>
  );
}
