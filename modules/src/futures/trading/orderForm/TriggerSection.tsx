/*
 * Draws the box for take profit and stop loss and, once it is ticked, either two price fields or a
 * summary. The fields write straight into the form's entry. The advanced sheet gets a snapshot of
 * the entry and returns its changes on confirming. Limits can be written only in that sheet, so as
 * soon as one exists the summary takes the place of the fields. Two refs remember what needs no
 * redraw: the side last confirmed in the sheet, and whether the customer has just ticked the box.
 */
import { useQueryClient } from '@tanstack/react-query';
import { K_PERPS_TPSL_LINK, ProPopupService } from 'modules/pro/core/public';
import { readOrderbook } from 'modules/pro/trade/page/public';
import { Checkbox } from 'modules/pro/trade/public';
import { toShown } from 'modules/shared/amount/entryForm';
import { useTranslation } from 'packages/i18n';
import { ChevronRight } from 'packages/icons/ChevronRight';
import { HelpOutline } from 'packages/icons/HelpOutline';
import { Box, Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import { type ComponentRef, memo, useEffect, useRef } from 'react';
import type { TextInput } from 'react-native';
import { explain } from '../controls/explain';
import { PerpsAmountInput, typeAmount } from '../controls/PerpsAmountInput';
import { findPriceProblem } from './checks';
import { mayHaveTriggers, type PerpsSide, type Trigger, tickTriggers } from './entry';
import { bestOf, estimateOrder } from './estimate';
import { type Guard, guardNames } from './family';
import { type FormState, useEntry } from './formState';
import { openAdvancedTriggers } from './PerpsAdvancedTriggerSheet';
import { TriggerBasisDropDown } from './TriggerBasisDropDown';
import { PERPS_FORM_TEST_LABELS as ids } from './testIds';

type Props = { form: FormState };

/** Prices at which the position is closed again, with a gain or before it loses more. */
export const TriggerSection = memo(function TriggerSection({ form }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // Lets the order book be read at the moment of a press. Following it here would redraw the
  // section with each price.
  const client = useQueryClient();
  // The form has two buttons and no chosen side, so the sheet's last choice is kept here. It
  // counts only while a trigger price is written; with both empty the sheet opens for BUY again.
  const side = useRef<PerpsSide>('BUY');
  const first = useRef<ComponentRef<typeof TextInput>>(null);
  const isPossible = useEntry(form, mayHaveTriggers);
  const hasTriggers = useEntry(form, (entry) => entry.hasTriggers);
  // Reduced to yes or no, so that typing another digit of a limit is no change for this component.
  const hasLimits = useEntry(form, ({ takeProfit, stopLoss }) => Boolean(takeProfit.limit || stopLoss.limit));

  // Tells a tick by hand from triggers that the sheet has switched on. Only the tick should move
  // the focus into the first field.
  const isTicked = useRef(false);
  const tick = (isOn: boolean) => {
    // Set before the change, because the effect that follows the change reads it.
    isTicked.current = isOn;
    form.change((last) => tickTriggers(last, isOn));
  };
  // At once: later it could take the keys away from the field that the customer has chosen meanwhile.
  useEffect(() => {
    // The field exists only after the draw with the box ticked, hence an effect. With limits the
    // summary is drawn instead and there is no field to focus. The flag is put back afterwards, or
    // a later confirmation in the sheet would count as a tick.
    if (hasTriggers && isTicked.current) first.current?.focus();
    isTicked.current = false;
  }, [hasTriggers]);
  const openAdvanced = () => {
    const { rules, assets, instrument } = form;
    // The entry as it is at the press; it is not followed while the sheet is open.
    const entry = form.entry.getState();
    const { price } = estimateOrder(entry, bestOf(readOrderbook(client, instrument.symbol)), rules);
    // The sheet measures triggers by the entry price, so a limit order whose price is below the
    // minimum gets the message for the price instead of the sheet.
    const problem = entry.type === 'LIMIT' && price.lt(rules.minPrice) && findPriceProblem(entry, price, rules, assets);
    if (problem) return ProPopupService.show({ text: problem, iconType: 'warning' });
    openAdvancedTriggers({
      entry,
      entryPrice: price,
      side: entry.takeProfit.price || entry.stopLoss.price ? side.current : 'BUY',
      rules,
      assets,
      onConfirm: (chosen, changes) => {
        side.current = chosen;
        const { takeProfit, stopLoss } = changes;
        // Merged into the entry as it is now, not into the snapshot, so fields outside the sheet
        // keep their latest values. The box follows the prices: a take profit at 110 alone ticks
        // it, and two empty prices untick it. Limits need not be asked, as the sheet refuses one
        // without its price.
        form.change((last) => ({ ...last, ...changes, hasTriggers: Boolean(takeProfit.price || stopLoss.price) }));
      },
    });
  };

  // Stands below the hooks, which have to run in each draw. The component stays mounted while it
  // shows nothing, so the remembered side survives a change to an order type without triggers and
  // back.
  if (!isPossible) return null;
  return (
    <Box gap="xs">
      <Box flexDirection="row" alignItems="center" justifyContent="space-between" flexWrap="wrap">
        <Box flexDirection="row" alignItems="center" gap="xxs">
          <Checkbox value={hasTriggers} onChange={tick} label={t('pro.futures.tpsl.label')} testID={ids.RB_TPSL} />
          <TouchableOpacity
            hitSlop={12}
            onPress={() =>
              explain({
                title: 'pro.futures.tpsl.bottomsheet.title',
                text: 'pro.futures.tpsl.bottomsheet.desc',
                article: { links: K_PERPS_TPSL_LINK },
              })
            }
            accessibilityLabel={`${t('pro.futures.tpsl.label')}: ${t('pro.order_form.help.label')}`}
          >
            <HelpOutline width={12} height={12} color={colors.inkSecondary} />
          </TouchableOpacity>
        </Box>
        <TouchableOpacity
          flexDirection="row"
          alignItems="center"
          minHeight={36}
          onPress={openAdvanced}
          testID={ids.BTN_TPSL_ADVANCE}
        >
          <Text variant="label12" color="productPrimary">
            {t('pro.futures.tpsl.advanced.label')}
          </Text>
          <ChevronRight width={12} height={12} color={colors.productPrimary} aria-hidden />
        </TouchableOpacity>
      </Box>
      {hasTriggers &&
        (hasLimits ? (
          <Summary form={form} />
        ) : (
          <>
            <TriggerField ref={first} kind="takeProfit" form={form} />
            <TriggerField kind="stopLoss" form={form} />
          </>
        ))}
    </Box>
  );
});

const testIDs = { takeProfit: ids.ET_SIMPLE_TP, stopLoss: ids.ET_SIMPLE_SL };

type FieldProps = Props & {
  kind: Guard;
  ref?: React.Ref<ComponentRef<typeof TextInput>>;
};

function TriggerField({ kind, form, ref }: FieldProps) {
  const { t } = useTranslation();
  const trigger = useEntry(form, (entry) => entry[kind]);
  // Replaces only the parts that are given: choosing another basis keeps a typed price of 110. The
  // part is worked out from the trigger in the last entry, which typeAmount needs as the text
  // before the change.
  const write = (part: (last: Trigger) => Partial<Trigger>) =>
    form.change((last) => ({ ...last, [kind]: { ...last[kind], ...part(last[kind]) } }));
  return (
    <PerpsAmountInput
      ref={ref}
      label={t(guardNames[kind])}
      placeholder={t('pro.futures.tpsl.enter_price.placeholder')}
      value={trigger.price}
      onChangeText={(typed) => write(({ price }) => ({ price: typeAmount(price, typed, form.rules.priceDecimals) }))}
      decimals={form.rules.priceDecimals}
      testID={testIDs[kind]}
      RightDecorator={
        <TriggerBasisDropDown
          value={trigger.basis}
          onChange={(basis) => write(() => ({ basis }))}
          containerWidth={form.width}
        />
      }
    />
  );
}

/** With limits there is no room for all fields. */
function Summary({ form }: Props) {
  const { t } = useTranslation();
  const takeProfit = useEntry(form, (entry) => entry.takeProfit);
  const stopLoss = useEntry(form, (entry) => entry.stopLoss);
  // A line without a value is left out: a take profit at 110 with a limit of 109 and no stop loss
  // gives two lines.
  const lines = [
    ['pro.futures.tpsl.tp_trigger_price.label', takeProfit.price],
    ['pro.futures.tpsl.tp.limit_price.label', takeProfit.limit],
    ['pro.futures.tpsl.sl_trigger_price.label', stopLoss.price],
    ['pro.futures.tpsl.sl.limit_price.label', stopLoss.limit],
  ] as const;
  return (
    <Box gap="xxxs">
      {lines.map(
        ([label, value]) =>
          value && (
            <Box key={label} flexDirection="row" justifyContent="space-between" gap="xs">
              <Text variant="label10" color="inkTertiary" flexShrink={1}>
                {t(label)}
              </Text>
              <Text variant="label10">{toShown(value)}</Text>
            </Box>
          ),
      )}
    </Box>
  );
}
