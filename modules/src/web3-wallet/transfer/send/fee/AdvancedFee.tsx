/*
 * Lets the customer set each figure of an EVM fee, with the preset speeds as a starting point. It
 * keeps no state: the fields are filled from chosen on every render, and each edit or pill reports
 * a new choice through onChange. Which price fields appear depends on the fee type of the network,
 * while the gas limit is always there. A figure below that of the slowest speed brings a warning
 * but is still accepted.
 */
import { AmountCounter } from 'modules/shared/amount/AmountCounter';
import { AmountInput } from 'modules/shared/amount/AmountInput';
import { fromEntry } from 'modules/shared/amount/entryForm';
import {
  type GasFees,
  getTransferGasFeeName,
  K_BLOCKCHAIN_FEE_OPTIONS,
  K_W3W_TRANSACTION_TRANSFER_GAS_FEE_NETWORK_TYPE_LEGACY,
} from 'modules/web3-wallet/core/public';
import { SheetMessage } from 'packages/components/SheetMessage';
import { useTranslation } from 'packages/i18n';
import { HelpOutline } from 'packages/icons';
import { BottomSheetService, Box, Button, IconButton, Pills, Text, useTheme } from 'packages/tessel-ui';
import { bn } from 'packages/utils/bn';
import type { ReactNode } from 'react';
import { type CanPay, type Chosen, canChoose, GWEI_PLACES, type TypedFee, typedOf } from './choice';

type Props = { fees: GasFees; chosen: Chosen; onChange: (chosen: Chosen) => void; canPay: CanPay };

/** For whoever knows what gas costs: every figure of the fee by hand. Whatever is typed stays. */
export function AdvancedFee({ fees, chosen, onChange, canPay }: Props) {
  const { t } = useTranslation();
  // Gives the figures behind the current choice, so that the fields start from the chosen speed
  // and not empty.
  const typed = typedOf(chosen, fees);
  const least = typedOf({ level: 'low' }, fees);
  // A legacy network has one gas price; the others take a maximum fee and a tip for the miner.
  const isPlain = fees.fee_type === K_W3W_TRANSACTION_TRANSFER_GAS_FEE_NETWORK_TYPE_LEGACY;

  // Called as a plain function and not used as a component: a component created during render
  // would be a new one each time, and React would remount the input, which loses the focus while
  // typing.
  const field = (name: keyof TypedFee, title: string, help: string) => {
    const edit = {
      value: typed[name],
      // Any edit makes the choice an advanced one and copies the other figures: from a speed with
      // 30 and a tip of 2, typing 35 gives 35 with the tip still 2.
      onChange: (entry: string) => onChange({ level: 'advanced', typed: { ...typed, [name]: entry } }),
    };
    const testID = `field-${name}`;
    const label = t(title);
    // Compares numbers and not texts, in which "9" would come after "10". Only less than the
    // slowest speed counts as too low: with a least of 20, 19.9 warns and 20 doesn't.
    return (
      <Field label={label} help={t(help)} isTooLow={bn(fromEntry(typed[name])).lt(fromEntry(least[name]))}>
        {name === 'limit' ? (
          <AmountInput
            currencySymbol=""
            accessibilityLabel={label}
            keyboardType="number-pad"
            decimals={0}
            {...edit}
            testID={testID}
          />
        ) : (
          <AmountCounter
            label={label}
            unit="GWEI"
            decimals={GWEI_PLACES}
            {...edit}
            testIDs={{ field: testID, less: `${testID}-less`, more: `${testID}-more` }}
          />
        )}
      </Field>
    );
  };

  // A speed that can't be chosen is disabled, but the custom pill never is. Pressing a speed
  // reports the level alone, so figures typed before are dropped.
  return (
    <Box gap="m" px="m">
      <Box flexDirection="row" flexWrap="wrap" gap="xs">
        {K_BLOCKCHAIN_FEE_OPTIONS.map((level) => (
          <Pills
            key={level}
            selected={chosen.level === level}
            disabled={!canChoose(level, fees, canPay)}
            onPress={() => onChange({ level })}
            testID={`pill-fee-${level}`}
          >
            {t(getTransferGasFeeName(level))}
          </Pills>
        ))}
        <Pills
          selected={chosen.level === 'advanced'}
          onPress={() => onChange({ level: 'advanced', typed })}
          testID="pill-fee-advanced"
        >
          {t('web3.send.custom.label')}
        </Pills>
      </Box>
      {isPlain ? (
        field('price', 'web3.send.speed_up.max_gas.label', 'web3.send.max_gas.helper.desc')
      ) : (
        <>
          {field('max_fee_per_gas', 'web3.send.speed_up.max_gas.label', 'web3.send.max_gas.helper.desc')}
          {field('max_priority_fee_per_gas', 'web3.send.speed_up.miner_tip.label', 'web3.send.miner_tip.helper.desc')}
        </>
      )}
      {field('limit', 'web3.send.speed_up.gas_limit.label', 'web3.send.gas_limit.helper.desc')}
    </Box>
  );
}

type FieldProps = { label: string; help: string; isTooLow: boolean; children: ReactNode };

function Field({ label, help, isTooLow, children }: FieldProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // The label serves as the sheet's title, and help arrives here already translated.
  const explain = () =>
    void BottomSheetService.show({
      renderContent: ({ close }) => (
        <SheetMessage title={label} text={help}>
          <Button onPress={close}>OK</Button>
        </SheetMessage>
      ),
    });
  // The role of alert has screen readers announce the warning when it appears during typing.
  return (
    <Box gap="xxs">
      <Box flexDirection="row" alignItems="center" gap="xxs">
        <Text variant="label14">{label}</Text>
        <IconButton variant="icon-20" onPress={explain} accessibilityLabel={t('web3.send.fee.help.label', { label })}>
          <HelpOutline width={18} height={18} color={colors.inkTertiary} />
        </IconButton>
      </Box>
      {children}
      {isTooLow && (
        <Text variant="label12" color="inkDanger" role="alert">
          {t('web3.send.speed_up.too_low.label')}
        </Text>
      )}
    </Box>
  );
}
