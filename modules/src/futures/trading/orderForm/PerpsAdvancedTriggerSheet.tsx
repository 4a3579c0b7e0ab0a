/*
 * Opens a bottom sheet in which side, size, take profit and stop loss are edited on a copy of the
 * order's entry. Each change stays in the sheet's own state, and the triggers are measured again
 * when the side turns. Confirming checks the size and looks for limits without a trigger price,
 * then closes the sheet and hands the result to onConfirm. A sheet that is closed in another way
 * leaves the caller's entry as it was.
 */
import { ProPopupService } from 'modules/pro/core/public';
import { OrderSideSwitcher } from 'modules/pro/trade/public';
import { useTranslation } from 'packages/i18n';
import { BottomSheetService, Box, Button, Text } from 'packages/tessel-ui';
import type { Decimal } from 'packages/utils/bn';
import { useState } from 'react';
import { PerpsAmountInput } from '../controls/PerpsAmountInput';
import { type Assets, findMissingTrigger, findSizeProblem } from './checks';
import {
  noTriggers,
  type PerpsEntry,
  type PerpsSide,
  type Rules,
  sizeDecimalsOf,
  type Trigger,
  type Triggers,
  typeSize,
} from './entry';
import { sizeAt } from './estimate';
import { type Guard, guardNames } from './family';
import { PerpsInputTrigger } from './PerpsInputTrigger';
import { PERPS_FORM_TEST_LABELS as ids } from './testIds';
import { measure, type TriggerEntry } from './triggerEntry';

type Options = {
  entry: PerpsEntry;
  /** What the order costs, by which triggers are measured. */
  entryPrice: Decimal;
  /** The side that was chosen here last. */
  side: PerpsSide;
  rules: Rules;
  assets: Assets;
  /**
   * Called once the checks have passed and the sheet is closed. Of the copied entry only the size
   * comes back, beside the triggers and the side, so the caller has to merge them into its own
   * entry.
   */
  onConfirm: (side: PerpsSide, changes: Triggers & Pick<PerpsEntry, 'size'>) => void;
};

/** Writes a take profit and a stop loss with all that they can have. */
export const openAdvancedTriggers = (options: Options): void =>
  void BottomSheetService.show({ renderContent: ({ close }) => <AdvancedTriggers {...options} close={close} /> });

/**
 * What differs between the two triggers. The type goes into measuring and validating, where the
 * same price can be right for one and wrong for the other.
 */
const kinds = {
  takeProfit: {
    type: 'TP',
    rateLabel: 'pro.futures.tpsl.profit_rate.label',
    testIDs: { price: ids.ET_TP, rate: ids.ET_TP_RATE, hasLimit: ids.CB_TP_LIMIT, limit: ids.ET_TP_LIMIT },
  },
  stopLoss: {
    type: 'SL',
    rateLabel: 'pro.futures.tpsl.loss_rate.label',
    testIDs: { price: ids.ET_SL, rate: ids.ET_SL_RATE, hasLimit: ids.CB_SL_LIMIT, limit: ids.ET_SL_LIMIT },
  },
} as const;
/**
 * The box starts ticked when a limit was written earlier: a price of 110 with a limit of 109 opens
 * with its limit field shown.
 */
const withLimitBox = (trigger: Trigger): TriggerEntry => ({ ...trigger, hasLimit: Boolean(trigger.limit) });
/**
 * Takes away what only the sheet's fields need, such as the tick and the percentage, so that none
 * of it gets into the order's entry.
 */
const plain = ({ price, limit, basis }: TriggerEntry): Trigger => ({ price, limit, basis });

function AdvancedTriggers({
  entry,
  entryPrice,
  side: startSide,
  rules,
  assets,
  onConfirm,
  close,
}: Options & { close: () => void }) {
  const { t } = useTranslation();
  // The entry price is the one given at opening. It doesn't follow the market while the sheet is
  // open, so the percentages don't move under the customer's hands.
  const sideOf = (kind: Guard, side: PerpsSide) => ({ type: kinds[kind].type, isLong: side === 'BUY', entryPrice });
  const measured = (triggers: Record<Guard, TriggerEntry>, side: PerpsSide) => ({
    takeProfit: measure(triggers.takeProfit, sideOf('takeProfit', side)),
    stopLoss: measure(triggers.stopLoss, sideOf('stopLoss', side)),
  });
  // Used for opening and for the reset button. A reset empties both triggers but keeps the chosen
  // side and the typed size.
  const start = ({ takeProfit, stopLoss }: Triggers, side: PerpsSide) =>
    measured({ takeProfit: withLimitBox(takeProfit), stopLoss: withLimitBox(stopLoss) }, side);

  const [side, setSide] = useState(startSide);
  const [sized, setSized] = useState(entry);
  const [triggers, setTriggers] = useState(() => start(entry, startSide));

  // The prices stay and are measured anew, for a trigger at 110 with an entry at 100 is a gain for
  // a long and a loss for a short. The chosen side is handed on by argument, because the state
  // still holds the old one until the next draw.
  const turnTo = (chosen: PerpsSide) => {
    setSide(chosen);
    setTriggers((last) => measured(last, chosen));
  };
  const confirm = () => {
    // The size is converted to the base asset at the entry price first, as the limits of the rules
    // are compared in that unit. Only the first problem is told. The messages below the trigger
    // fields are not asked here.
    const problem =
      findSizeProblem(sizeAt(sized, entryPrice, rules).sizeBase, rules, assets) ?? findMissingTrigger(triggers);
    // Leaves before close, so the sheet stays open with all that was typed.
    if (problem) return ProPopupService.show({ text: problem, iconType: 'warning', withPortal: true });
    close();
    onConfirm(side, {
      size: sized.size,
      takeProfit: plain(triggers.takeProfit),
      stopLoss: plain(triggers.stopLoss),
    });
  };

  return (
    <Box px="m" pb="m" gap="s">
      <Text variant="h3" textAlign="center" accessibilityRole="header">
        {t('pro.futures.tpsl.bottomsheet.title')}
      </Text>
      <OrderSideSwitcher
        value={side}
        onPress={turnTo}
        labels={{ BUY: t('pro.futures.badge.long'), SELL: t('pro.futures.badge.short') }}
      />
      <PerpsAmountInput
        label={t('pro.futures.size.label')}
        placeholder={t('pro.futures.size.placeholder.text')}
        value={sized.size}
        onChangeText={(typed) => setSized((last) => typeSize(last, typed, rules))}
        decimals={sizeDecimalsOf(sized, rules)}
        testID="et-size"
        RightDecorator={
          <Text variant="label12" color="inkTertiary" px="xs">
            {assets[sized.sizeIn]}
          </Text>
        }
      />
      {(['takeProfit', 'stopLoss'] as const).map((kind) => (
        <PerpsInputTrigger
          key={kind}
          label={t(guardNames[kind])}
          rateLabel={t(kinds[kind].rateLabel)}
          testIDs={kinds[kind].testIDs}
          side={sideOf(kind, side)}
          value={triggers[kind]}
          onChange={(change) => setTriggers((last) => ({ ...last, [kind]: change(last[kind]) }))}
          rules={rules}
          settlementAsset={assets.quote}
        />
      ))}
      <Box flexDirection="row" gap="xs" mt="xs">
        <Button
          containerProps={{ flex: 1 }}
          variant="secondary"
          onPress={() => setTriggers(start(noTriggers, side))}
          testID="btn-reset"
        >
          {t('pro.futures.tpsl.reset.cta')}
        </Button>
        <Button containerProps={{ flex: 1 }} onPress={confirm} testID="btn-confirm">
          {t('pro.futures.tpsl.confirm.cta')}
        </Button>
      </Box>
    </Box>
  );
}
