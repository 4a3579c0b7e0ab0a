/*
 * Loads the channels for an action and shows a card for each, in the order received. A popup
 * covers the loading, and an error card with a retry replaces the list when there is no answer.
 */
import { TouchableCard } from 'modules/shared/cards/TouchableCard';
import { useLoadingPopup } from 'packages/components/popup/useLoadingPopup';
import { ErrorCard } from 'packages/components/states/ErrorCard';
import { hasNoAnswer } from 'packages/network';
import { Box, Text } from 'packages/tessel-ui';
import { useQueryPhoneNumberChannels } from './useQueryPhoneNumberChannels';

/**
 * The label goes to describe, while onSelect receives the raw channel value.
 */
type Props = {
  action?: string;
  describe: (channelLabel: string) => string;
  onSelect: (channel: string) => void;
};

/** One card for each way by which the exchange can send this customer a code. */
export function ChannelCards({ action, describe, onSelect }: Props) {
  const channels = useQueryPhoneNumberChannels(action === undefined ? undefined : { action });
  // Called before the early return below, since hooks must run in the same order on every render.
  useLoadingPopup(channels.isLoading);
  if (hasNoAnswer(channels)) return <ErrorCard ctaAction={channels.refetch} />;
  // A channel without an icon gets no icon column, and an empty list renders nothing.
  return channels.mappedData.map(({ icon, title, value }) => (
    <TouchableCard
      key={value}
      mx="none"
      my="xxxs"
      minHeight={64}
      onPress={() => onSelect(value)}
      testID={`btn-send-otp-${value}`}
    >
      {icon ? (
        <Box width={24} alignItems="center" mr="s">
          {icon}
        </Box>
      ) : null}
      <Text flex={1} variant="label14" fontFamily="Inter-SemiBold">
        {describe(title)}
      </Text>
    </TouchableCard>
  ));
}
