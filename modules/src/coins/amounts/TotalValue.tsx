import { useBalanceObfuscation } from 'modules/shared/amount/balanceHiding';
import { useTranslation } from 'packages/i18n';
import { Eye, EyeOff } from 'packages/icons';
import { hasNoAnswer, type QueryState } from 'packages/network';
import { Box, Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import type { BoxProps } from 'packages/tessel-ui/Box';
import type { Decimal } from 'packages/utils/bn';
import type { ReactNode } from 'react';
import { formatRupiah } from './formats';
import { LeadingFigure } from './LeadingFigure';

export type TotalValueProps = BoxProps & {
  /**
   * The whole query state, since TotalFigure needs its data for the text and the rest to tell a
   * failure from a wait. A total of zero is a Decimal object and so truthy: it is written out,
   * while undefined leaves LeadingFigure without text.
   */
  of: QueryState<Decimal>;
  title: string;
  /** Beside the title. */
  icon?: ReactNode;
  onPressTitle?: () => void;
  /** Writes a total in another currency than rupiah: "USDT 12,5". */
  format?: (total: Decimal) => string;
  /**
   * Replaces usualIds as a whole, so all three have to be given.
   */
  ids?: { title: string; total: string; eye: string };
};

const usualIds = { title: 'lbl-total-asset-value', total: 'lbl-total-asset', eye: 'btn-eye-icon' };

/** The amount that a page is opened for, and the eye that hides all balances of the app. */
export const TotalValue = ({
  of: total,
  title,
  icon,
  onPressTitle,
  format,
  ids = usualIds,
  ...props
}: TotalValueProps) => (
  <Box alignItems="flex-start" {...props}>
    <TouchableOpacity
      flexDirection="row"
      alignItems="center"
      gap="xs"
      hitSlop={{ top: 16, bottom: 4 }}
      onPress={onPressTitle}
    >
      <Text variant="label12" color="inkTertiary" testID={ids.title}>
        {title}
      </Text>
      {icon}
    </TouchableOpacity>
    <TotalFigure of={total} format={format} testID={ids.total} eyeTestID={ids.eye} />
  </Box>
);

type TotalFigureProps = Pick<TotalValueProps, 'of' | 'format' | 'testID'> & { eyeTestID?: string };

/** The figure alone: a press hides all balances of the app, or shows them again. */
export function TotalFigure({ of: total, format = formatRupiah, testID, eyeTestID = usualIds.eye }: TotalFigureProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { isObfuscated, handleToggleVisibility } = useBalanceObfuscation();
  // The icon shows the present state, its label what a press will do: hidden balances get EyeOff
  // and the label for showing them.
  const EyeIcon = isObfuscated ? EyeOff : Eye;
  return (
    <TouchableOpacity
      flexDirection="row"
      alignItems="center"
      gap="s"
      mt="xxxs"
      maxWidth="100%"
      hitSlop={{ bottom: 8 }}
      onPress={handleToggleVisibility}
    >
      <LeadingFigure flexShrink={1} isError={hasNoAnswer(total)} testID={testID}>
        {total.data && format(total.data)}
      </LeadingFigure>
      <EyeIcon
        width={20}
        height={20}
        color={colors.inkTertiary}
        aria-label={t(isObfuscated ? 'wallet.balance.show.label' : 'wallet.balance.hide.label')}
        testID={eyeTestID}
      />
    </TouchableOpacity>
  );
}
