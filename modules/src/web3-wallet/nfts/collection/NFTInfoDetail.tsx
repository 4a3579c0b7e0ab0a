import { useTranslation } from 'packages/i18n';
import { Copy } from 'packages/icons/Copy';
import { Box, Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import { truncateAddress, useClipboard } from 'packages/utils';
import type { ReactNode } from 'react';

type RowProps = { title: string; children: ReactNode };

/** What is told of an NFT or its collection, line by line. */
export const DetailRow = ({ title, children }: RowProps) => (
  <Box flexDirection="row" alignItems="center" justifyContent="space-between" gap="l" minHeight={44}>
    <Text variant="label14" color="inkSecondary">
      {title}
    </Text>
    {children}
  </Box>
);

/** Letters that fit beside their title on a small phone. */
const LONG = 20;

type DetailProps = { title: string; value?: string; showCopyIcon?: boolean; buttonCopyTestID?: string };

/** A fact of an NFT or its collection. A long one shows its two ends, and is copied whole. */
export function NFTInfoDetail({ title, value, showCopyIcon = true, buttonCopyTestID }: DetailProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { save } = useClipboard();
  const shown = value && value.length > LONG ? truncateAddress(value) : value;
  const text = (
    <Text variant="label14" numberOfLines={1} flexShrink={1} textAlign="right">
      {shown || '-'}
    </Text>
  );
  return (
    <DetailRow title={t(title)}>
      {showCopyIcon && value ? (
        <TouchableOpacity
          flexDirection="row"
          alignItems="center"
          justifyContent="flex-end"
          gap="xs"
          flex={1}
          minWidth={0}
          hitSlop={12}
          onPress={() => void save(value)}
          accessibilityLabel={t('web3.nft.copy.label', { title: t(title), value: shown })}
          testID={buttonCopyTestID}
        >
          {text}
          <Copy width={14} height={14} color={colors.productPrimary} style={{ flexShrink: 0 }} aria-hidden />
        </TouchableOpacity>
      ) : (
        <Box flex={1} minWidth={0} alignItems="flex-end">
          {text}
        </Box>
      )}
    </DetailRow>
  );
}
