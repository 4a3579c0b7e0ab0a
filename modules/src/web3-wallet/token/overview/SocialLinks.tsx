/*
 * Shows a row of buttons, scrolling sideways, that lead to a token's website and social pages. The
 * fixed list of places gives the order and the icons, and the overview gives the links. Places
 * without a usable web address drop out, and with none left there is no row at all.
 */
import type { W3WTokenOverview } from 'modules/web3-wallet/core/public';
import { isWebAddress } from 'packages/components/links/isWebAddress';
import { StyledScrollView } from 'packages/components/screen/themedLists';
import { Discord } from 'packages/icons/Discord';
import { Globe } from 'packages/icons/Globe';
import type { IconProps } from 'packages/icons/Icon';
import { TelegramOutline } from 'packages/icons/TelegramOutline';
import { X } from 'packages/icons/X';
import { openBrowserView } from 'packages/platform/systemBrowser';
import { Text, TouchableHighlight, useTheme } from 'packages/tessel-ui';
import type { ComponentType } from 'react';
import { useTrackTokenDetailActivities } from '../useTrackTokenDetailActivities';

/**
 * X has no label because its icon is its name; the button then reads 'X' aloud and shows no text.
 */
const places = [
  { field: 'website', Icon: Globe, label: 'Web' },
  { field: 'x', Icon: X },
  { field: 'telegram', Icon: TelegramOutline, label: 'Telegram' },
  { field: 'discord', Icon: Discord, label: 'Discord' },
] as const;

/** Where the makers of a token speak for themselves. */
export function SocialLinks({ overview }: { overview: W3WTokenOverview }) {
  // Filters and maps in one pass, so that each place left over carries a link that has been
  // checked.
  const known = places.flatMap(({ field, ...place }) => {
    const link = overview[field];
    // Only what isWebAddress accepts gets a button, so no other text from the overview reaches
    // openBrowserView.
    return isWebAddress(link) ? { link, ...place } : [];
  });
  if (!known.length) return null;
  return (
    <StyledScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      mt="s"
      mx={-16}
      contentContainerStyle={{ paddingHorizontal: 16, gap: 8 }}
    >
      {known.map((place) => (
        <SocialMediaItem key={place.link} {...place} />
      ))}
    </StyledScrollView>
  );
}

function SocialMediaItem({ link, Icon, label }: { link: string; Icon: ComponentType<IconProps>; label?: string }) {
  const { colors } = useTheme();
  const { trackClickWebsite } = useTrackTokenDetailActivities();
  return (
    <TouchableHighlight
      flexDirection="row"
      alignItems="center"
      gap="xs"
      minHeight={44}
      px="s"
      borderWidth={1}
      borderColor="borderSecondary"
      borderRadius="s"
      accessibilityRole="link"
      accessibilityLabel={label ?? 'X'}
      onPress={() => {
        // A browser that fails to open is passed over quietly, since the rejection would otherwise
        // go unhandled. The tracking does not wait for the outcome.
        openBrowserView(link).catch(() => {});
        trackClickWebsite(link, label);
      }}
    >
      <Icon width={20} height={20} color={colors.inkPrimary} aria-hidden />
      {label && <Text variant="label14">{label}</Text>}
    </TouchableHighlight>
  );
}
