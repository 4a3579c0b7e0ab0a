/*
 * Draws a small pill with the token's logo and either a given label or the customer's own level.
 */
import { WalletLogoByCurrencyGroup } from 'modules/coins/public';
import { CURRENCY_DVQ } from 'packages/config/constants';
import { useTranslation } from 'packages/i18n';
import { hasNoAnswer } from 'packages/network';
import { Box, Text } from 'packages/tessel-ui';
import type { BoxProps } from 'packages/tessel-ui/Box';
import { useQueryStakingBenefits } from '../queries';

/**
 * Box props are spread after the defaults, so a caller can override any of them. An empty label
 * still counts as given, since only null or undefined falls back to the own level.
 */
type Props = BoxProps & { label?: string };

/** A staking level: the given one, or the customer's own. */
export const StakingLevelChip = ({ label, ...props }: Props) => (
  <Box
    flexDirection="row"
    alignItems="center"
    alignSelf="flex-start"
    gap="xxxs"
    px="xs"
    py="xxxs"
    bg="canvasPrimary"
    borderWidth={1}
    borderColor="outline"
    borderRadius="full"
    {...props}
  >
    <WalletLogoByCurrencyGroup currencyGroup={CURRENCY_DVQ} width={20} height={20} />
    <Text variant="label12" fontFamily="Inter-SemiBold">
      {label ?? <OwnLevel />}
    </Text>
  </Box>
);

/**
 * A component of its own so that the query hook runs only where no label was given.
 */
function OwnLevel() {
  const { t } = useTranslation();
  const benefits = useQueryStakingBenefits();
  // Data comes first, so a known level stays visible whatever else the query reports. An answer
  // without a level reads as "Level 0".
  if (benefits.data) return `Level ${benefits.data.current_user_level ?? 0}`;
  return t(hasNoAnswer(benefits) ? 'general.error.failed_to_load_balance' : 'loading.general');
}
