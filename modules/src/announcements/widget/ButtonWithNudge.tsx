/*
 * Draws a button and, when the content service switches a nudge on, a shimmering line of text
 * above it. The widget query supplies both the switch and the text; a placeholder holds the place
 * until it first answers.
 */
import { Shimmer } from 'modules/shared/cards/Shimmer';
import { DarkmodeSupportFade, PlaceholderLine } from 'packages/components/loaders';
import { useTranslation } from 'packages/i18n';
import { Box, Button, MarkedText } from 'packages/tessel-ui';
import { useEffect, useState } from 'react';
import { useQueryWidget } from './useQueryWidget';

const SHIMMER_MS = 5000;

type Props = { buttonText: string; nudgeName: string; onPress: () => void; testID?: string };

/** A main button that the exchange can give a word of encouragement. */
export function ButtonWithNudge({ buttonText, nudgeName, onPress, testID }: Props) {
  const { i18n } = useTranslation();
  const { data, isLoading } = useQueryWidget({ name: nudgeName });
  const [isShimmering, setIsShimmering] = useState(true);
  // The clock starts at mount, so time spent loading counts towards the 5000 ms. The cleanup stops
  // it from setting state after unmount.
  useEffect(() => {
    const timer = setTimeout(() => setIsShimmering(false), SHIMMER_MS);
    return () => clearTimeout(timer);
  }, []);

  if (isLoading && !data) {
    return (
      <DarkmodeSupportFade>
        <PlaceholderLine height={44} noMargin style={{ borderRadius: 12 }} />
      </DarkmodeSupportFade>
    );
  }

  // Turns the first entry's list into a lookup: name "nudge_enabled" with value "true" becomes {
  // nudge_enabled: 'true' }. Without an answer or an entry it is empty, which leads to the plain
  // button below.
  const settings = Object.fromEntries((data?.widgets[0]?.widgetprops ?? []).map(({ name, value }) => [name, value]));
  const text = settings[i18n.language === 'en' ? 'text_description_en' : 'text_description_id'];
  const button = (
    <Button onPress={onPress} testID={testID}>
      {buttonText}
    </Button>
  );
  // Settings arrive as text, hence the comparison with 'true' and not a boolean.
  if (settings.nudge_enabled !== 'true' || !text) return button;
  return (
    <Box bg="subduedProduct" borderRadius="s">
      <Shimmer animating={isShimmering}>
        <MarkedText defaults={text} marks={['plain', 'strong']} variant="label12" textAlign="center" px="s" py="xs" />
      </Shimmer>
      {button}
    </Box>
  );
}
