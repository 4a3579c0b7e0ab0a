/*
 * Renders a labelled row of transfer details that can be pressed to copy something. Giving copies
 * turns the plain box into a button with a copy icon; the content is the same in both.
 */
import { Copy } from 'packages/icons';
import { Box, Pressable, Text, useTheme } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import { K_TRACKING_DOVRA_DEPOSIT_BANK_TRANSFER_CLICK_COPY_VA } from 'packages/tracking/events';
import { useClipboard } from 'packages/utils';
import type { ReactNode } from 'react';

type Props = {
  label: string;
  /**
   * Left out when empty; children go below it, for rows that need more than a text.
   */
  value?: string;
  children?: ReactNode;
  /** What a press copies. */
  copies?: string;
  /**
   * Used only for tracking, and only when copies is given.
   */
  bankID?: string;
};

/** One thing to type into the banking app. */
export function TransferRow({ label, value, children, copies, bankID }: Props) {
  const { colors } = useTheme();
  const tracking = useTracking();
  const clipboard = useClipboard();
  // What is copied may differ from what is shown, such as bare digits for a formatted amount.
  const copy = () => {
    tracking.logEvent(K_TRACKING_DOVRA_DEPOSIT_BANK_TRANSFER_CLICK_COPY_VA, bankID ? { bankID } : undefined);
    void clipboard.save(copies);
  };
  const content = (
    <>
      <Box flex={1} gap="xxxs">
        <Text variant="label14" color="inkTertiary">
          {label}
        </Text>
        {value ? <Value>{value}</Value> : null}
        {children}
      </Box>
      {copies === undefined ? null : <Copy width={24} height={24} color={colors.productPrimary} />}
    </>
  );
  const look = { flexDirection: 'row', alignItems: 'center', gap: 's', py: 's' } as const;
  // Only undefined makes a plain row: an empty string still gives a button.
  return copies === undefined ? (
    <Box {...look}>{content}</Box>
  ) : (
    <Pressable {...look} onPress={copy} testID="btn-copy" accessibilityRole="button">
      {content}
    </Pressable>
  );
}

export const Value = ({ children }: { children: ReactNode }) => (
  <Text variant="label14" fontFamily="Inter-SemiBold">
    {children}
  </Text>
);
