import { MaintenanceBadge } from 'modules/pro/shared/public';
import { DovraIcon } from 'packages/icons';
import { Box, Text, TouchableHighlight } from 'packages/tessel-ui';
import type { ReactNode } from 'react';

/** What all cards of a recipient can be asked for. */
export type CardProps = {
  /** Nothing can be sent there for the moment. */
  isSendBlockchainDisabled?: boolean;
  /** Says how money gets there. */
  isShowNetwork?: boolean;
  /** Inside of something that has its own. */
  noPadding?: boolean;
  onPress?: (recipient: { address?: string; username?: string }) => void;
  suffixTestID?: string;
};

type RowProps = Omit<CardProps, 'onPress' | 'isShowNetwork'> & {
  avatar: ReactNode;
  name: string;
  /** How the recipient is found. */
  detail?: string;
  memo?: string;
  end?: ReactNode;
  onPress?: () => void;
  testID?: string;
};

export function RecipientRow({
  avatar,
  name,
  detail,
  memo,
  end,
  isSendBlockchainDisabled = false,
  noPadding = false,
  onPress,
  suffixTestID = 'recipient',
  testID,
}: RowProps) {
  const row = (
    <Box flexDirection="row" alignItems="center" gap="s" minHeight={64} px={noPadding ? 'none' : 'm'} py="xs">
      {avatar}
      <Box flex={1}>
        <Text
          variant="label14"
          fontFamily="Inter-SemiBold"
          color={isSendBlockchainDisabled ? 'inkTertiary' : 'inkPrimary'}
          numberOfLines={2}
          testID={`label-name-${suffixTestID}`}
        >
          {name}
        </Text>
        {detail ? (
          <Text variant="label12" color="inkTertiary" testID={`label-username-${suffixTestID}`}>
            {detail}
          </Text>
        ) : null}
        {memo ? (
          <Text variant="label12" color="inkTertiary">
            {memo}
          </Text>
        ) : null}
      </Box>
      <Box alignItems="flex-end" gap="xxxs" maxWidth="40%">
        {end}
        {isSendBlockchainDisabled && <MaintenanceBadge />}
      </Box>
    </Box>
  );
  return onPress ? (
    <TouchableHighlight onPress={onPress} testID={testID}>
      {row}
    </TouchableHighlight>
  ) : (
    row
  );
}

/** By which network money gets there; without one it stays inside Dovra. */
export const NetworkMark = ({ logo, name }: { logo?: ReactNode; name?: string }) => (
  <Box flexDirection="row" alignItems="center" gap="xxs">
    {name ? logo : <DovraIcon width={16} height={16} aria-hidden />}
    <Text variant="label12" color="inkTertiary" flexShrink={1}>
      {name ?? 'Dovra'}
    </Text>
  </Box>
);

/** In the place of a face, for whoever has none. */
export const Tile = ({ children }: { children: ReactNode }) => (
  <Box
    width={32}
    height={32}
    alignItems="center"
    justifyContent="center"
    borderWidth={1}
    borderColor="outline"
    borderRadius="xs"
    aria-hidden
  >
    {children}
  </Box>
);

/** Stands for Dovra itself, and for the wallets that the app makes. */
export const DovraTile = () => (
  <Tile>
    <DovraIcon width={20} height={20} />
  </Tile>
);
