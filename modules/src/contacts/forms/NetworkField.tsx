/*
 * Shows the chosen network as a button that looks like an input. It holds no choice itself: a
 * press only calls `onPress`, and the new network comes back in through the props. The required
 * message needs both `isMissing` and no network, so it goes away as soon as one is chosen, even if
 * the flag stays set.
 */
import { useTranslation } from 'packages/i18n';
import { ChevronDown } from 'packages/icons';
import { Box, Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import type { ReactNode } from 'react';

type Props = {
  /** The chosen one. */
  network: { logo: ReactNode; name: string } | undefined;
  /** The customer has looked at the list, and has chosen none. */
  isMissing?: boolean;
  onPress: () => void;
};

/** The network that an address belongs to; a press opens the list. */
export function NetworkField({ network, isMissing = false, onPress }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // Used twice: as visible text, which is hidden from screen readers, and at the start of the
  // button's accessibility label, so that it is read once and together with the chosen network's
  // name.
  const label = t('settings.addressbook.new_address.blockchain');
  return (
    <Box gap="xxs">
      <Text variant="label12" fontFamily="Inter-SemiBold" aria-hidden>
        {label}
      </Text>
      <TouchableOpacity
        flexDirection="row"
        alignItems="center"
        gap="s"
        minHeight={52}
        px="m"
        borderWidth={1}
        borderColor="canvasOutline"
        borderRadius="s"
        accessibilityLabel={`${label} ${network?.name ?? ''}`}
        onPress={onPress}
        testID="btn-network"
      >
        {network?.logo}
        <Text flex={1} variant="label14" color={network ? 'inkPrimary' : 'inkTertiary'}>
          {network?.name ?? t('section_title.select_blockchain')}
        </Text>
        <ChevronDown width={20} height={20} color={colors.inkTertiary} aria-hidden />
      </TouchableOpacity>
      {isMissing && !network && (
        <Text variant="label12" color="alertDanger" role="alert">
          {t('form.error.required')}
        </Text>
      )}
    </Box>
  );
}
