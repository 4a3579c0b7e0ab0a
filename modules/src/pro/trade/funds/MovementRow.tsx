/*
 * Draws one entry of a money history, with title and time on the left and amount and coloured
 * status on the right. It keeps no state and fetches nothing: the lists for send/receive and for
 * transfers hand it finished texts and a press handler. Only the amount and the creation time
 * arrive raw and are formatted here.
 */
import { ChevronRight } from 'packages/icons/ChevronRight';
import { Box, Text, TouchableHighlight, useTheme } from 'packages/tessel-ui';
import type { ColorToken } from 'packages/tessel-ui/theme/theme';
import { bn } from 'packages/utils/bn';
import { memo } from 'react';
import { CircleV2 } from '../orders/CircleV2';
import { writeMoment } from '../writeMoment';

/**
 * The status id is optional because the transfer list gives none; its status text then renders
 * without a test id.
 */
type MovementIds = Record<'row' | 'title' | 'date' | 'amount', string> & { status?: string };

type Props = {
  title: string;
  amount: string;
  /**
   * Left out where the title already names the currency. The amount line drops a missing asset
   * before joining, so '2' with 'BTC' reads 'BTC 2' and without it just '2', with no stray space.
   */
  asset?: string;
  createdAt: number;
  status: { color: ColorToken; text: string };
  ids: MovementIds;
  onPress: () => void;
};

/** Money that has moved: what happened, when, how much of it, and how it stands. */
export const MovementRow = memo(function MovementRow({ title, amount, asset, createdAt, status, ids, onPress }: Props) {
  const { colors } = useTheme();
  return (
    <TouchableHighlight
      flexDirection="row"
      alignItems="center"
      gap="s"
      minHeight={64}
      px="m"
      py="xs"
      borderRadius="none"
      borderBottomWidth={1}
      borderColor="borderSecondary"
      onPress={onPress}
      testID={ids.row}
    >
      <Box flex={1} gap="xxxs">
        <Text variant="label14" testID={ids.title}>
          {title}
        </Text>
        <Text variant="label12" color="inkTertiary" testID={ids.date}>
          {writeMoment(createdAt)}
        </Text>
      </Box>
      <Box alignItems="flex-end" gap="xxxs" maxWidth="50%">
        <Text variant="label14" fontFamily="Inter-Medium" numberOfLines={1} adjustsFontSizeToFit testID={ids.amount}>
          {[asset, bn(amount).toFormat()].filter(Boolean).join(' ')}
        </Text>
        <Box flexDirection="row" alignItems="center" gap="xxs">
          <CircleV2 primaryColor={status.color} />
          <Text variant="label12" color="inkSecondary" testID={ids.status}>
            {status.text}
          </Text>
        </Box>
      </Box>
      <ChevronRight width={16} height={16} color={colors.inkTertiary} aria-hidden />
    </TouchableHighlight>
  );
});
