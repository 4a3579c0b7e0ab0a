/*
 * Draws one deposit as a row that opens its detail screen, with a chip for its state and, where
 * one applies, a notice below. The ring and the count of days both come from `remaining_hours`:
 * with 360 hours to go out of 30 days, the ring is half closed and the count is 15 of 30. `Chip`
 * also asks for the asset's products, since a deposit doesn't say itself whether its product is
 * closed. The notice stands outside the touchable row, so its buttons don't open the detail
 * screen.
 */
import { StaticIDRValueText, WalletLogoByCurrencyGroup } from 'modules/coins/public';
import { SheetMessage } from 'packages/components/SheetMessage';
import { useTranslation } from 'packages/i18n';
import { ChevronRight, Help } from 'packages/icons';
import { navigationService } from 'packages/navigation';
import {
  BottomSheetService,
  Box,
  Button,
  MarkedText,
  Text,
  TouchableHighlight,
  TouchableOpacity,
  useTheme,
} from 'packages/tessel-ui';
import { bn } from 'packages/utils/bn';
import { formatNumber } from 'packages/utils/formatAmount';
import type { EarnLockedRollOverOptions, LockedEarnPosition } from '../api';
import { useQueryEarnTokenV3 } from '../products';
import { CircleProgressBar } from './CircleProgressBar';
import { EarnLockedRolloverMaxNotice } from './EarnLockedRolloverMaxNotice';
import { elapsedDays, elapsedPart } from './elapsed';

/**
 * Shared by the row and its chip, which both need the whole deposit and its asset.
 */
type Props = { currencyGroup: string; item: LockedEarnPosition };

/** One locked deposit: how far it is, what it holds, and what it has brought. */
export function EarnLockedListItem({ currencyGroup, item }: Props) {
  const { colors } = useTheme();
  // `transaction_id` is what the detail screen looks the deposit up by; `earn_transaction_id`
  // wouldn't do as its route parameter.
  const { asset_amount, percentage, running_interest, transaction_id: transactionId } = item;
  return (
    <>
      <TouchableHighlight
        flexDirection="row"
        gap="s"
        px="m"
        py="m"
        borderRadius="none"
        onPress={() => void navigationService.push('EarnLockedDetailScreen', { transactionId })}
        testID="btn-locked-position"
      >
        <CircleProgressBar percentage={elapsedPart(item)} width={32}>
          <WalletLogoByCurrencyGroup currencyGroup={currencyGroup} width={20} height={20} />
        </CircleProgressBar>
        <Box flex={1} gap="xs">
          <Box flexDirection="row" alignItems="center">
            <MarkedText
              i18nKey="earn.locked.period.title"
              values={{ remaining: elapsedDays(item), total: item.period }}
              marks={['plain', { color: 'inkTertiary' }]}
              flex={1}
              fontFamily="Inter-SemiBold"
              color="productPrimary"
            />
            <ChevronRight width={20} height={20} color={colors.inkTertiary} aria-hidden />
          </Box>
          <Chip currencyGroup={currencyGroup} item={item} />
          <Box flexDirection="row" justifyContent="space-between" gap="m">
            <Column labelKey="earn.locked.initial_balance" currencyGroup={currencyGroup} amount={asset_amount} />
            <Column
              labelKey="earn.locked.ongoing_apr"
              labelValue={bn(percentage).toFormat()}
              currencyGroup={currencyGroup}
              amount={running_interest}
            />
          </Box>
        </Box>
      </TouchableHighlight>
      <EarnLockedRolloverMaxNotice currencyGroup={currencyGroup} item={item} />
    </>
  );
}

/**
 * `labelValue` is the rate, already written out. Leaving it away is what makes a column the
 * principal.
 */
type ColumnProps = { labelKey: string; labelValue?: string; currencyGroup: string; amount: string | number };

/** The principal on the left; what has come to it on the right, with its rate. */
function Column({ labelKey, labelValue, currencyGroup, amount }: ColumnProps) {
  // Compared with undefined and not tested for being filled, so that this single prop settles
  // alignment, sign and colour for the column. A rate of 0 arrives as the text '0' and still
  // counts as interest.
  const isInterest = labelValue !== undefined;
  // Put before the amount and handed to the value in rupiah too, so both lines carry the same
  // sign.
  const sign = isInterest ? '+ ' : '';
  return (
    <Box flexShrink={1} alignItems={isInterest ? 'flex-end' : 'flex-start'}>
      <MarkedText
        i18nKey={labelKey}
        values={{ value: labelValue }}
        marks={['plain', { color: 'inkSuccess' }]}
        variant="label12"
        color="inkTertiary"
      />
      <Text
        fontFamily="Inter-SemiBold"
        color={isInterest ? 'inkSuccess' : 'inkPrimary'}
        numberOfLines={1}
        adjustsFontSizeToFit
      >
        {`${sign}${currencyGroup} ${formatNumber(amount)}`}
      </Text>
      <StaticIDRValueText
        variant="label12"
        currency={currencyGroup}
        amount={String(amount)}
        sign={sign}
        color="inkTertiary"
      />
    </Box>
  );
}

/**
 * The `Record` type demands an entry for each option, so a new one can't be added to the type
 * without a decision here. 'none' has no text, and therefore no chip.
 */
const renewals: Record<EarnLockedRollOverOptions, string | undefined> = {
  all: 'earn.locked.reinvest.principal_apr',
  principal: 'earn.locked.reinvest.principal',
  none: undefined,
};

/** What becomes of the deposit at its end or, while its product is closed, that it is. */
function Chip({ currencyGroup, item: { type, period, rollover_options } }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // Undefined until the products are there. The chip then shows the renewal and may change to the
  // maintenance label once they arrive.
  const { data: products } = useQueryEarnTokenV3(currencyGroup);
  // Found by the deposit's own type, since an asset can have several locked products and only one
  // of them may be closed. Where none matches, the deposit is treated as open.
  const isClosed = products?.find((product) => product.type === type)?.data.is_maintenance;
  const renewal = renewals[rollover_options];
  // Maintenance goes before renewal: there is room for one chip, and a closed product hides what
  // was chosen for the end.
  if (isClosed) {
    // The chip lies within the touchable row, but the innermost touchable takes the press, so this
    // sheet opens and the detail screen doesn't.
    const explain = () =>
      void BottomSheetService.show({
        renderContent: ({ close }) => (
          <SheetMessage
            title={t('earn.locked.maintenance.popup.title', { days: period })}
            text={t('earn.locked.maintenance.popup.desc')}
          >
            <Button onPress={close}>{t('earn.locked.interest_earned.cta')}</Button>
          </SheetMessage>
        ),
      });
    return (
      <TouchableOpacity
        flexDirection="row"
        alignItems="center"
        alignSelf="flex-start"
        gap="xxxs"
        px="xs"
        py="xxxs"
        bg="subduedWarning"
        borderRadius="xxs"
        hitSlop={12}
        onPress={explain}
      >
        <Text variant="label12">{t('earn.locked.maintenance.label')}</Text>
        <Help width={12} height={12} color={colors.alertWarning} aria-hidden />
      </TouchableOpacity>
    );
  }
  // An open product with a renewal gets a plain label that can't be pressed by itself; a tap on it
  // counts for the row.
  return renewal ? (
    <Box alignSelf="flex-start" px="xs" py="xxxs" bg="subduedProduct" borderRadius="xxs">
      <Text variant="label12" color="productPrimary">
        {t(renewal)}
      </Text>
    </Box>
  ) : null;
}
