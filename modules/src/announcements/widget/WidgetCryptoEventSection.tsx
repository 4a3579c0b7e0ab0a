/*
 * Shows a strip with the time left until an event, then a closing text for one more day, and then
 * nothing. A clock in state, renewed each minute while the screen is in use, decides which of
 * these applies. Closing the strip stores a moment in the device's key-value store, and a later
 * mount stays hidden until that moment has passed.
 */
import { CachedSVG, useQueryWallet } from 'modules/coins/public';
import { useIsActiveFocused } from 'modules/shared/controls/useIsActiveFocused';
import { useTranslation } from 'packages/i18n';
import { Close, Fire } from 'packages/icons';
import { useNavigateByLink } from 'packages/navigation/links';
import { defaultKVStore } from 'packages/storage';
import { Box, IconButton, MarkedText, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import { withAlpha } from 'packages/tessel-ui/theme/colour';
import { useTracking } from 'packages/tracking';
import { K_TRACKING_DOVRA_PAGE_HOME_CLICK_WIDGET_CRYPTO_EVENT_SECTION } from 'packages/tracking/events';
import { timeLeftInWords } from 'packages/utils/timeInWords';
import { useEffect, useState } from 'react';

/** Until when the customer wants to hear of no event. Kept for the device: it stays when they leave. */
const HAD_CLOSED_CRYPTO_EVENT_SECTION = 'HAD_CLOSED_CRYPTO_EVENT_SECTION';
const DAY_MS = 86_400_000;
/** For an event that is about no single coin. */
const GENERAL = 'general_logo';

type Props = {
  /** In seconds. */
  end_date?: string;
  text_description?: string;
  /**
   * Takes the place of text_description from the moment the event ends.
   */
  text_description_finished?: string;
  token_name?: string;
  redirection_link?: string;
};

/** Counts down to an event of the market, and tells of it for a day. */
export function WidgetCryptoEventSection({ end_date, token_name = GENERAL, redirection_link, ...texts }: Props) {
  const { t, i18n } = useTranslation();
  const { colors } = useTheme();
  const { logEvent } = useTracking();
  const navigateByLink = useNavigateByLink();
  // Hooks can't be called conditionally, so this also runs for a general event, whose colour and
  // icon don't use the result.
  const coin = useQueryWallet({ currencyGroup: token_name.toUpperCase() });
  const [now, setNow] = useState(Date.now);
  // Read once at mount. With nothing stored, Date.parse gives NaN, and NaN > Date.now() is false,
  // so the strip shows.
  const [isClosed, setIsClosed] = useState(
    () => Date.parse(defaultKVStore.getString(HAD_CLOSED_CRYPTO_EVENT_SECTION) ?? '') > Date.now(),
  );
  // Seconds to milliseconds: "1000" becomes 1,000,000, so the event is over from there on and gone
  // after 87,400,000. A missing or unreadable end date becomes 0, which is long gone, so nothing
  // is drawn.
  const time = (Number(end_date) || 0) * 1000;
  const isOver = now >= time;
  const isGone = now > time + DAY_MS;
  // It goes on after the event: nothing else takes the section away once its day has passed.
  const isCounting = useIsActiveFocused() && !isGone;
  useEffect(() => {
    if (!isCounting) return;
    const tick = () => setNow(Date.now());
    // The clock stands still while the screen is out of focus; ticking at once corrects it on
    // return instead of a minute later.
    tick();
    const timer = setInterval(tick, 60_000);
    return () => clearInterval(timer);
  }, [isCounting]);
  // Must stay below the hooks, which have to run in the same order on each render.
  if (isClosed || isGone) return null;

  const close = () => {
    // Stores an end and not a flag, so the mark expires by itself. It names no event: until then
    // another event's strip stays hidden as well.
    defaultKVStore.set(HAD_CLOSED_CRYPTO_EVENT_SECTION, new Date(time + DAY_MS).toISOString());
    setIsClosed(true);
  };
  // Undefined until the coin is known; the box then goes without its tint.
  const color = token_name === GENERAL ? colors.alertWarning : coin?.color;
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      borderWidth={1}
      borderColor="outline"
      borderRadius="s"
      mx="m"
      mb="m"
      style={color ? { backgroundColor: withAlpha(color, 0.08) } : undefined}
    >
      <TouchableOpacity
        flex={1}
        flexDirection="row"
        alignItems="center"
        gap="xs"
        pl="s"
        minHeight={44}
        onPress={() => {
          logEvent(K_TRACKING_DOVRA_PAGE_HOME_CLICK_WIDGET_CRYPTO_EVENT_SECTION);
          // Without a link a press is still logged but leads nowhere.
          if (redirection_link) navigateByLink(redirection_link);
        }}
      >
        {token_name === GENERAL ? (
          <Fire width={16} height={16} color={color} aria-hidden />
        ) : (
          <CachedSVG url={coin?.logo} width={16} height={16} color={color} />
        )}
        <MarkedText
          flex={1}
          variant="label12"
          defaults={isOver ? texts.text_description_finished : texts.text_description}
          values={{ time: timeLeftInWords(time - now, i18n.language) }}
          marks={['plain', 'strong']}
        />
      </TouchableOpacity>
      <IconButton onPress={close} accessibilityLabel={t('widget.crypto_event.close')}>
        <Close width={20} height={20} color={colors.inkTertiary} />
      </IconButton>
    </Box>
  );
}
