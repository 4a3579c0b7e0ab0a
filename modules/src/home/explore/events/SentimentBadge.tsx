/*
 * Puts the sentiment of an event in a coloured frame, with a help button that explains the
 * analysis. Wording and colours come from the same helpers as the cards' line.
 */
import { useTranslation } from 'packages/i18n';
import { Box, Text } from 'packages/tessel-ui';
import { useSentimentLabel } from './EventHead';
import { Help } from './help';
import { getSentimentConfig } from './sentiment';

export function SentimentBadge({ sentiment }: { sentiment: string }) {
  const { t } = useTranslation();
  // A sentiment other than bullish or bearish gets the warning colours.
  const { bg, color } = getSentimentConfig(sentiment);
  const label = useSentimentLabel(sentiment);
  return (
    <Box flexDirection="row" alignItems="center">
      <Box px="xs" py="xxxs" borderRadius="xxs" borderWidth={1} bg={bg} borderColor={color}>
        <Text variant="label12" fontFamily="Inter-SemiBold" color={color}>
          {label}
        </Text>
      </Box>
      <Help title={t('discover.events.popup.title.analysis')} text={t('discover.events.popup.desc.analysis')} />
    </Box>
  );
}
