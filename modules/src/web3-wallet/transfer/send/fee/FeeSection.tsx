/*
 * Offers the fee in two views, a list of speeds or the fields of AdvancedFee, and switches between
 * them. The choice itself belongs to the caller, and both views change it through the same
 * onChange; only which view is open is kept here. The notice about too little coin stands below
 * either of them.
 */
import { type GasFees, getTotalGasFee, K_BLOCKCHAIN_FEE_OPTIONS } from 'modules/web3-wallet/core/public';
import { SpeedItem } from 'modules/web3-wallet/parts/public';
import { useTranslation } from 'packages/i18n';
import { Box, SnackbarService, Text } from 'packages/tessel-ui';
import { useState } from 'react';
import { AdvancedFee } from './AdvancedFee';
import { type CanPay, type Chosen, canChoose } from './choice';
import { Notice } from './Notice';

/**
 * Keyed by level, so each speed in K_BLOCKCHAIN_FEE_OPTIONS needs its text here.
 */
const refusals = {
  high: 'web3.send.insufficient_gas_fee.fast_speed.snackbar',
  medium: 'web3.send.insufficient_gas_fee.med_speed.snackbar',
  low: 'web3.send.insufficient_gas_fee.slow_speed.snackbar',
};

type Props = {
  fees: GasFees;
  symbol: string;
  chosen: Chosen;
  onChange: (chosen: Chosen) => void;
  canPay: CanPay;
  /** Whether what is chosen can be paid. */
  isShort: boolean;
};

/** How fast the network shall be, and what that costs: one of three speeds, or every figure by hand. */
export function FeeSection({ fees, symbol, chosen, onChange, canPay, isShort }: Props) {
  const { t } = useTranslation();
  // Read from chosen on the first render only. Switching the view later doesn't touch the choice:
  // figures set by hand still apply in the list of speeds, where no row is then marked.
  const [isAdvanced, setAdvanced] = useState(chosen.level === 'advanced');
  return (
    <Box gap="xs">
      <Box flexDirection="row" alignItems="center" justifyContent="space-between" gap="m" px="m" minHeight={44}>
        <Text variant="label14">{t('web3.send.summary.fee.label')}</Text>
        <Text
          variant="label14"
          fontFamily="Inter-SemiBold"
          color="productPrimary"
          accessibilityRole="button"
          onPress={() => setAdvanced(!isAdvanced)}
          testID="btn-fee-mode"
        >
          {t(isAdvanced ? 'web3.send.summary.basic_settings.button_text' : 'web3.send.summary.manual_fee.button_text')}
        </Text>
      </Box>
      {isAdvanced ? (
        <AdvancedFee {...{ fees, chosen, onChange, canPay }} />
      ) : (
        <Speeds {...{ fees, symbol, chosen, onChange, canPay }} />
      )}
      {isShort && (
        <Notice
          title={t('web3.send.insufficient_fee.notice.title', { native_token: symbol })}
          text={t('web3.send.insufficient_fee.notice.desc', { native_token: symbol })}
        />
      )}
    </Box>
  );
}

function Speeds({ fees, symbol, chosen, onChange, canPay }: Omit<Props, 'isShort'>) {
  const { t } = useTranslation();
  return (
    <Box accessibilityRole="radiogroup">
      {K_BLOCKCHAIN_FEE_OPTIONS.map((level) => {
        // Decided for each speed on its own, so the slow one can be open while the fast one costs
        // too much.
        const isOpen = canChoose(level, fees, canPay);
        // A press on what can't be paid says so, and doesn't leave anybody guessing.
        const tellWhyNot = () =>
          void SnackbarService.show({
            description: t(refusals[level], { currency: symbol }),
            actionText: 'OK',
            offset: 100,
          });
        // A speed that can't be paid stays pressable, and only its onPress differs. The cost is
        // worked out per row, so the customer can compare all of them before choosing.
        return (
          <SpeedItem
            key={level}
            level={level}
            symbol={symbol}
            cost={getTotalGasFee({ level, transactionFees: fees })}
            isChosen={chosen.level === level}
            isOpen={isOpen}
            onPress={isOpen ? () => onChange({ level }) : tellWhyNot}
            testID={`radio-fee-${level}`}
          />
        );
      })}
    </Box>
  );
}
