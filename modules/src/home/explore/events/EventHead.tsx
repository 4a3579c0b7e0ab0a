/*
 * Draws the small line above an event's name: overlapping coin logos, then the sentiment in its
 * own colour. The label lookup is a hook of its own because the badge on the event's page words
 * the sentiment the same way.
 */
import { CachedSVG } from 'modules/coins/public';
import { useTranslation } from 'packages/i18n';
import { Box, Text } from 'packages/tessel-ui';
import type { CryptoEvent } from './api';
import { useCoinsOf } from './queries';
import { getSentimentConfig } from './sentiment';

export function useSentimentLabel(sentiment: string): string {
  // The second argument is the fallback text, so a sentiment without a translation is shown as the
  // server wrote it.
  const { t } = useTranslation();
  return t(`discover.events.label.${sentiment}`, sentiment);
}

/** The coins that an event is about, and how the market may take it. */
export function EventHead({ of: event }: { of: CryptoEvent }) {
  // Empty while the wallets load or when no code matches; the logo row is then left out and the
  // label stands alone.
  const coins = useCoinsOf(event);
  const label = useSentimentLabel(event.sentiment);
  return (
    <Box flexDirection="row" alignItems="center" gap="xxs">
      {coins.length > 0 && (
        <Box flexDirection="row">
          {coins.map(({ currencyGroup, logo, color }, place) => (
            <Box
              key={currencyGroup}
              width={18}
              height={18}
              borderRadius="full"
              borderWidth={1}
              borderColor="canvasPrimary"
              overflow="hidden"
              bg="staticLight"
              style={{ marginLeft: place ? -4 : 0 }}
            >
              <CachedSVG url={logo} color={color} width={16} height={16} />
            </Box>
          ))}
        </Box>
      )}
      <Text variant="label12" fontFamily="Inter-SemiBold" color={getSentimentConfig(event.sentiment).color}>
        {label}
      </Text>
    </Box>
  );
}
