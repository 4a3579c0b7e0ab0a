/*
 * Draws the fields of one trigger: its price with the choice of basis, its distance in percent,
 * and a limit price when the box is ticked. It keeps no typed text itself: the entry comes in as
 * value, and each change goes out through onChange as a function of the last entry. Typing a price
 * or a percentage goes through typeTriggerPrice or typePercent, which get the side and the rules
 * as well. The validators run on each draw, and their messages stand below the fields. Once there
 * is something typed and no message, a sentence sums up what will happen.
 */
import {
  K_PERPS_MAX_DP_PERCENTAGE,
  stepByTick,
  validateTrigger,
  validateTriggerLimitPrice,
} from 'modules/pro/core/public';
import { Checkbox, PriceStepper } from 'modules/pro/trade/public';
import { toEntry, toShown } from 'modules/shared/amount/entryForm';
import { useTranslation } from 'packages/i18n';
import { Box, MarkedText, Text } from 'packages/tessel-ui';
import { readTypedAmount } from 'packages/utils/readAmount';
import { useState } from 'react';
import { PerpsAmountInput, typeAmount } from '../controls/PerpsAmountInput';
import { FIELD_INSIDE } from '../controls/PerpsFormInput';
import type { Rules } from './entry';
import { TriggerBasisDropDown } from './TriggerBasisDropDown';
import { type TriggerEntry, type TriggerSide, typePercent, typeTriggerPrice } from './triggerEntry';

type Props = {
  label: string;
  rateLabel: string;
  /**
   * Holds the kind of trigger, the direction and the entry price. It is spread into both
   * validators, so its names have to match theirs.
   */
  side: TriggerSide;
  value: TriggerEntry;
  /**
   * Takes a function and not a finished entry: two quick changes then build on each other, where a
   * finished entry could bring back an older value of another field.
   */
  onChange: (change: (last: TriggerEntry) => TriggerEntry) => void;
  rules: Rules;
  settlementAsset: string;
  testIDs: { price: string; rate: string; hasLimit: string; limit: string };
};

/**
 * A missing or blank text is passed on as blank and is not read as an amount, so the validators
 * can tell an untouched field from a typed 0.
 */
const read = (text: string | undefined) => (text ? readTypedAmount(text) : '');

/** A take profit or a stop loss: by its price or by how far that lies away, and perhaps with a limit. */
export function PerpsInputTrigger({ label, rateLabel, side, value, onChange, rules, settlementAsset, testIDs }: Props) {
  const { t } = useTranslation();
  // Measured from the price field, so that the drop-down inside it can be laid out by the field's
  // width. Undefined until the first layout.
  const [width, setWidth] = useState<number>();
  const { price, limit, basis, hasLimit } = value;
  const triggerPrice = read(price);
  const trigger = validateTrigger({ ...side, triggerPrice });
  // A limit is compared with its trigger price, which makes sense only when that price is valid
  // itself. Until then the limit takes over the trigger's verdict and message.
  const limitVerdict = trigger.isValid
    ? validateTriggerLimitPrice({ ...side, triggerPrice, limitPrice: read(limit) })
    : trigger;
  // Without the tick there is no limit field that could show a message, and one that was kept
  // would also hide the summary at the bottom. Ticking or unticking the box clears the limit too:
  // a limit of 95 is gone after switching off and on again.
  const limitError = hasLimit ? limitVerdict.errorMessage : '';
  const placeholder = t('pro.futures.tpsl.enter_price.placeholder');

  // One press of the stepper. It starts from the last entry and not from the drawn limit, so fast
  // presses add up.
  const step = (direction: 1 | -1) =>
    onChange((last) => {
      // When there is no next price the entry stays as it is. Otherwise toFixed writes the number
      // in plain digits, without an exponent, before toEntry makes it a field's text.
      const next = stepByTick(readTypedAmount(last.limit), direction, rules.priceTick);
      return next ? { ...last, limit: toEntry(next.toFixed()) } : last;
    });

  return (
    <Box gap="xs" p="s" borderWidth={1} borderColor="canvasOutline" borderRadius="xs">
      <Box flexDirection="row" alignItems="center" justifyContent="space-between" gap="xs">
        <Text variant="label14" fontFamily="Inter-SemiBold" flexShrink={1}>
          {label}
        </Text>
        <Checkbox
          value={hasLimit}
          onChange={(isTicked) => onChange((last) => ({ ...last, hasLimit: isTicked, limit: undefined }))}
          label={t('pro.futures.tpsl.limit_order.bottomsheet.checkbox')}
          testID={testIDs.hasLimit}
        />
      </Box>
      <Box flexDirection="row" alignItems="flex-start" gap="xs">
        <Box flex={3} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
          <PerpsAmountInput
            label={t('pro.futures.tpsl.trigger_price.label')}
            accessibilityLabel={`${label}: ${t('pro.futures.tpsl.trigger_price.label')}`}
            placeholder={placeholder}
            value={price}
            onChangeText={(typed) => onChange((last) => typeTriggerPrice(last, typed, side, rules))}
            decimals={rules.priceDecimals}
            error={trigger.errorMessage}
            testID={testIDs.price}
            RightDecorator={
              <TriggerBasisDropDown
                value={basis}
                onChange={(chosen) => onChange((last) => ({ ...last, basis: chosen }))}
                containerWidth={width}
              />
            }
          />
        </Box>
        <Box flex={1}>
          <PerpsAmountInput
            label={rateLabel}
            accessibilityLabel={`${label}: ${rateLabel}`}
            value={value.percent}
            onChangeText={(typed) => onChange((last) => typePercent(last, typed, side, rules))}
            decimals={K_PERPS_MAX_DP_PERCENTAGE}
            testID={testIDs.rate}
            LeftDecorator={value.isBelowZero && <Text variant="label12">{' -'}</Text>}
            RightDecorator={
              <Text variant="label12" color="inkTertiary" px="xxs">
                %
              </Text>
            }
          />
        </Box>
      </Box>
      {hasLimit && (
        <PerpsAmountInput
          label={t('pro.futures.tpsl.limit_price.label')}
          accessibilityLabel={`${label}: ${t('pro.futures.tpsl.limit_price.label')}`}
          placeholder={placeholder}
          value={limit}
          onChangeText={(typed) =>
            onChange((last) => ({ ...last, limit: typeAmount(last.limit, typed, rules.priceDecimals) }))
          }
          decimals={rules.priceDecimals}
          error={limitError}
          testID={testIDs.limit}
          RightDecorator={
            <PriceStepper height={FIELD_INSIDE} onDecrement={() => step(-1)} onIncrement={() => step(1)} />
          }
        />
      )}
      {!trigger.errorMessage && !limitError && (price || limit) ? (
        <MarkedText
          variant="label12"
          color="inkSecondary"
          i18nKey={`pro.futures.tpsl.${hasLimit ? 'limit_price' : 'trigger_price'}.disclaimer`}
          values={{
            currency: settlementAsset,
            exec_inst: t(`pro.futures.tpsl.advanced.dropdown.${basis === 'LAST' ? 'last_price' : 'mark_price'}`),
            limit_price: limit ? toShown(limit) : '--',
            trigger_price: price ? toShown(price) : '--',
          }}
          marks={['plain', 'strong']}
        />
      ) : null}
    </Box>
  );
}
