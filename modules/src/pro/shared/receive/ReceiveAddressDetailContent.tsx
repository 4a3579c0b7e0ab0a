/*
 * Shows a toggle that starts closed and, once opened, a row above it saying how many confirmations
 * the network needs. One flag decides the row, the arrow and the toggle's wording, so the three
 * change together.
 */
import { LabelValue } from 'modules/shared/rows/LabelValue';
import { useTranslation } from 'packages/i18n';
import { ChevronDown, ChevronUp } from 'packages/icons';
import { Box, Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import { useState } from 'react';

/** When money arrives, for whoever wants to know. */
export function ReceiveAddressDetailContent({ minConfirmation }: { minConfirmation: string | number }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // Lives in this component only, so the block is closed again after each new mount.
  const [isOpen, setOpen] = useState(false);
  const Chevron = isOpen ? ChevronUp : ChevronDown;
  // The row's text gets the confirmations twice: `amount` as it was passed in, and `count` turned
  // into a number, so that "12" becomes 12.
  return (
    <Box px="m" pb="m">
      {isOpen && (
        <LabelValue
          label={t('pro.receive.address.arrival.label')}
          value={t('pro.receive.label.network_queue', { amount: minConfirmation, count: Number(minConfirmation) })}
        />
      )}
      <TouchableOpacity
        flexDirection="row"
        alignItems="center"
        justifyContent="center"
        gap="xxs"
        minHeight={44}
        accessibilityState={{ expanded: isOpen }}
        onPress={() => setOpen(!isOpen)}
      >
        <Text variant="label12" color="inkTertiary">
          {t(isOpen ? 'pro.receive.close_detail.label' : 'pro.receive.details.label')}
        </Text>
        <Chevron width={12} height={12} color={colors.inkTertiary} aria-hidden />
      </TouchableOpacity>
    </Box>
  );
}
