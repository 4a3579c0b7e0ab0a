import { GuardedTouchable } from 'modules/identity/public';
import { useFundManagement, useIsFeatureEntryAllowed } from 'modules/pro/core/public';
import { DisabledArea } from 'modules/shared/controls/DisabledArea';
import { useTranslation } from 'packages/i18n';
import { Deposit } from 'packages/icons/Deposit';
import { Document } from 'packages/icons/Document';
import { Switch } from 'packages/icons/Switch';
import { BottomSheetService, Box, Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import type { IconComponent } from 'packages/tessel-ui/iconComponent';
import { Surface } from 'packages/tessel-ui/surface/Surface';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { MARKET_HEADER_HEIGHT } from '../page/MarketHeader';
import { TRADE_FEES_TEST_LABEL, TRADE_RECEIVE_TEST_LABEL, TRADE_TRANSFER_TEST_LABEL } from '../testIds';
import { TradingFeeRules } from './TradingFeeRules';

type Props = { isOpen: boolean; baseCurrency: string; symbol: string; close: () => void };

/** What else can be done about a market. It lies below the page's head, above all the rest. */
export function TradeSettings({ isOpen, baseCurrency, symbol, close }: Props) {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  const isAllowed = useIsFeatureEntryAllowed();
  const { navigateToProReceiveAsset, navigateToTransferAsset } = useFundManagement();
  const showFees = () => {
    close();
    void BottomSheetService.show({
      renderContent: (sheet) => <TradingFeeRules close={sheet.close} symbol={symbol} />,
    });
  };
  return (
    <Surface
      isVisible={isOpen}
      motion="fade"
      onBackButtonPress={close}
      onBackdropPress={close}
      label={t('pro.trade.menu.label')}
      style={{ top: top + MARKET_HEADER_HEIGHT, bottom: 'auto' }}
    >
      <Box flexDirection="row" bg="canvasPrimary" borderTopWidth={1} borderColor="canvasOutline">
        <DisabledArea flex={1} disabled={!isAllowed('receive', { token: baseCurrency })}>
          <GuardedTouchable
            {...button}
            preCallback={close}
            onPress={() => navigateToProReceiveAsset({ symbol: baseCurrency })}
            testID={TRADE_RECEIVE_TEST_LABEL}
          >
            <Content Icon={Deposit} label={t('pro.deposit.account.cta')} />
          </GuardedTouchable>
        </DisabledArea>
        <GuardedTouchable
          {...button}
          flex={1}
          preCallback={close}
          onPress={() => navigateToTransferAsset({ symbol: baseCurrency })}
          testID={TRADE_TRANSFER_TEST_LABEL}
        >
          <Content Icon={Switch} label={t('trade.transfer.label')} />
        </GuardedTouchable>
        <TouchableOpacity {...button} flex={1} onPress={showFees} testID={TRADE_FEES_TEST_LABEL}>
          <Content Icon={Document} label={t('trade.fees_rules.title')} />
        </TouchableOpacity>
      </Box>
    </Surface>
  );
}

const button = { alignItems: 'center', justifyContent: 'center', gap: 'xxs', minHeight: 64, py: 'xs' } as const;

function Content({ Icon, label }: { Icon: IconComponent; label: string }) {
  const { colors } = useTheme();
  return (
    <>
      <Icon width={24} height={24} color={colors.inkPrimary} aria-hidden />
      <Text variant="label12" textAlign="center">
        {label}
      </Text>
    </>
  );
}
