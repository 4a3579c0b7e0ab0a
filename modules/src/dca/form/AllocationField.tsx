/*
 * Divides a purchase among the assets of a basket, by a percentage typed for each. The shares live
 * with the caller: what is typed goes through readPercentage into a copy of the list, onChange
 * hands that list up, and it comes back as a prop. A wrong total or a share that is too small is
 * only pointed out here; the typed value is passed on all the same.
 */
import { WalletLogoV2 } from 'modules/coins/public';
import { useTranslation } from 'packages/i18n';
import { Box, Text } from 'packages/tessel-ui';
import { formatIDRAmount } from 'packages/utils/formatAmount';
import { DCATextInput } from './DCATextInput';
import { Field, FieldError, HelpButton } from './Field';
import { K_LEAST_SHARE, readPercentage, type Share, totalOf } from './planForm';
import { showCreationInfo } from './sheets';

type Props = {
  shares: Share[];
  /**
   * Gets the whole list as a new array, in the same order, with just the edited share replaced.
   */
  onChange: (shares: Share[]) => void;
  /** What each asset needs; none while the amount itself is wrong or missing. */
  leastPercentage: number | undefined;
};

/** How much of each purchase goes into each asset of a basket. */
export function AllocationField({ shares, onChange, leastPercentage = 0 }: Props) {
  // The default of 0 for leastPercentage flags no row, as even an empty text counts as 0, which
  // isn't below 0. With 10, '9' is flagged and '10' isn't.
  const { t } = useTranslation();
  // Anything but exactly 100 is shown as an error next to the label, be it too little or too much.
  const total = totalOf(shares);
  return (
    <Field
      label={t('dca.assets.label')}
      end={
        <Box flexDirection="row" alignItems="center" columnGap="s" flexShrink={1}>
          {total !== 100 && <FieldError>{t('dca.input.allocated.label', { percentage: total })}</FieldError>}
          <HelpButton label={t('dca.helper.allocation.title')} onPress={() => showCreationInfo(true)} />
        </Box>
      }
    >
      <Box>
        {shares.map((share) => (
          <AllocationRow
            key={share.id}
            share={share}
            isTooSmall={Number(share.allocation) < leastPercentage}
            onChange={(allocation) =>
              onChange(shares.map((other) => (other.id === share.id ? { ...share, allocation } : other)))
            }
          />
        ))}
      </Box>
    </Field>
  );
}

type RowProps = { share: Share; isTooSmall: boolean; onChange: (allocation: string) => void };

/**
 * The error names the least share in rupiah, not in percent, as the percentage needed depends on
 * the amount.
 */
function AllocationRow({ share: { allocation, asset }, isTooSmall, onChange }: RowProps) {
  const { t } = useTranslation();
  // Also the field's accessibility label, so it needs a text even where the asset is gone.
  const name = asset?.name ?? t('dca.asset_gone.label');
  return (
    <Box flexDirection="row" alignItems="center" columnGap="s" minHeight={62} py="xs">
      <Box width={32} height={32}>
        {asset && <WalletLogoV2 data={{ logo: asset.logo, color: asset.color, currency_group: asset.currencyGroup }} />}
      </Box>
      <Box flex={1}>
        <Text variant="label14" fontFamily="Inter-SemiBold">
          {name}
        </Text>
        {asset && (
          <Text variant="label12" color="inkSecondary">
            {asset.currencyGroup}
          </Text>
        )}
        {isTooSmall && (
          <FieldError>
            {t('dca.input.error.minimum.snackbar', { min_value: formatIDRAmount(K_LEAST_SHARE) })}
          </FieldError>
        )}
      </Box>
      <Box width={72}>
        <DCATextInput
          accessibilityLabel={`${name}, %`}
          inputMode="numeric"
          maxLength={3}
          selectTextOnFocus
          withPercentage
          value={allocation}
          onChangeText={(text) => onChange(readPercentage(text))}
          isError={isTooSmall}
          style={{ textAlign: 'right' }}
        />
      </Box>
    </Box>
  );
}
