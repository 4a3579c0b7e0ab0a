/*
 * Renders a row of icon buttons for the channels of the settings module, in an order of its own.
 */
import { channels, openChannel } from 'modules/user/setting/public';
import { Box, IconButton } from 'packages/tessel-ui';

const all = channels.flatMap(({ data }) => data);
/**
 * These names must equal the channel titles exactly, as a name without a match gets no button. The
 * first word makes the test ID: `Telegram Official` gives `btn-telegram`.
 */
const order = ['Instagram', 'Youtube', 'Twitter', 'Facebook', 'Discord', 'Telegram Official'];

/** Where customers meet us, each by its mark alone. */
export const CommunityFooter = () => (
  <Box flexDirection="row" flexWrap="wrap" justifyContent="center" gap="xs" my="m">
    {order.map((name) => {
      const channel = all.find(({ title }) => title === name);
      return (
        channel && (
          <IconButton
            key={name}
            onPress={() => void openChannel(channel.url)}
            accessibilityRole="link"
            accessibilityLabel={channel.title}
            testID={`btn-${name.split(' ')[0]!.toLowerCase()}`}
          >
            <channel.Icon width={32} height={32} aria-hidden />
          </IconButton>
        )
      );
    })}
  </Box>
);
