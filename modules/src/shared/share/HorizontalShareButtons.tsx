/*
 * Draws a scrolling row of round buttons, one for each place a picture or message can go, and
 * reports the chosen channel through `onShare`. It shares nothing itself: the caller decides what
 * each channel does. `canCopy` changes the first button, the order of two apps and some labels and
 * icons.
 */
import { useTranslation } from 'packages/i18n';
import {
  Copy,
  Download,
  EllipsisVertical,
  Instagram,
  Menu,
  Telegram,
  WhatsApp,
  XFormerlyTwitter,
} from 'packages/icons';
import { ShareApp } from 'packages/platform/share';
import { Box, Text, TouchableOpacity } from 'packages/tessel-ui';
import { useClearOfMessages } from 'packages/tessel-ui/snackbar/controlsInView';
import { createTestProps } from 'packages/utils';
import { useRef } from 'react';
import { ScrollView, StyleSheet, type View } from 'react-native';

export const K_SHARE_CHANNEL_TYPE_CLIPBOARD = 'clipboard';
export const K_SHARE_CHANNEL_TYPE_DOWNLOAD = 'Download';
export const K_SHARE_CHANNEL_TYPE_WHATSAPP = ShareApp.WHATSAPP;
export const K_SHARE_CHANNEL_TYPE_INSTAGRAM = ShareApp.INSTAGRAM;
export const K_SHARE_CHANNEL_TYPE_TWITTER = ShareApp.TWITTER;
export const K_SHARE_CHANNEL_TYPE_TELEGRAM = ShareApp.TELEGRAM;
export const K_SHARE_CHANNEL_TYPE_MORE = 'more';

/**
 * `ShareApp` members go straight to an app; the other three need handling of their own by whoever
 * receives `onShare`.
 */
export type ShareChannel =
  | ShareApp
  | typeof K_SHARE_CHANNEL_TYPE_CLIPBOARD
  | typeof K_SHARE_CHANNEL_TYPE_DOWNLOAD
  | typeof K_SHARE_CHANNEL_TYPE_MORE;

/**
 * Width and height of each disc. App logos are drawn at this size and fill it, while the 24 wide
 * icons leave 8 free on each side.
 */
const DISC = 40;

type Props = {
  /** The message is copied where otherwise the picture is kept. */
  canCopy?: boolean;
  /**
   * Dims the whole row to 0.4 and blocks each button, not single channels.
   */
  disabled?: boolean;
  onShare: (channel: ShareChannel) => void;
};

/** Where a picture can go: the device itself, an app, or whatever the system offers. */
export function HorizontalShareButtons({ canCopy = false, disabled = false, onShare }: Props) {
  const { t } = useTranslation();
  const row = useRef<View>(null);
  useClearOfMessages(row);
  // Only one of the two is offered, always in first place. `as const` keeps the channel a literal
  // type, which `onShare` requires.
  const own = canCopy
    ? ({
        channel: K_SHARE_CHANNEL_TYPE_CLIPBOARD,
        label: t('referral_v2.share.copy_link'),
        Icon: Copy,
        size: 24,
      } as const)
    : ({ channel: K_SHARE_CHANNEL_TYPE_DOWNLOAD, label: t('general.cta.save'), Icon: Download, size: 24 } as const);
  // Defined ahead of the list because X and Telegram swap places with `canCopy`.
  const x = { channel: K_SHARE_CHANNEL_TYPE_TWITTER, label: 'X', Icon: XFormerlyTwitter, size: DISC } as const;
  const telegram = {
    channel: K_SHARE_CHANNEL_TYPE_TELEGRAM,
    label: 'Telegram',
    Icon: Telegram,
    size: DISC,
  } as const;
  // The labels also end up in the test IDs, as in `btn-share-X`, so a changed spelling or
  // translation changes the ID with it. Both spellings of WhatsApp are therefore distinct IDs. The
  // channel is the React key and must stay unique within the list.
  const channels = [
    own,
    { channel: K_SHARE_CHANNEL_TYPE_WHATSAPP, label: canCopy ? 'WhatsApp' : 'Whatsapp', Icon: WhatsApp, size: DISC },
    { channel: K_SHARE_CHANNEL_TYPE_INSTAGRAM, label: 'Instagram', Icon: Instagram, size: DISC },
    ...(canCopy ? [telegram, x] : [x, telegram]),
    {
      channel: K_SHARE_CHANNEL_TYPE_MORE,
      label: canCopy ? t('pro.futures.share.pnl.others.label') : 'More',
      Icon: canCopy ? EllipsisVertical : Menu,
      size: 24,
    },
  ] as const;
  return (
    <Box ref={row}>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
        {channels.map(({ channel, label, Icon, size }) => (
          <TouchableOpacity
            key={channel}
            alignItems="center"
            gap="xs"
            hitSlop={4}
            disabled={disabled}
            opacity={disabled ? 0.4 : 1}
            onPress={() => onShare(channel)}
            {...createTestProps(`btn-share-${label}`)}
          >
            <Box width={DISC} height={DISC} borderRadius="full" bg="canvasSecondary" style={styles.disc}>
              <Icon width={size} height={size} aria-hidden />
            </Box>
            <Text variant="label12" textAlign="center">
              {label}
            </Text>
          </TouchableOpacity>
        ))}
      </ScrollView>
    </Box>
  );
}

/**
 * `flexGrow` lets `space-between` spread the buttons over a wide screen, while on a narrow one the
 * row scrolls. Six discs need at least 312: 6 × 40, five gaps of 8 and 16 at either end.
 * `overflow` clips the square corners of a logo to the disc.
 */
const styles = StyleSheet.create({
  row: { flexGrow: 1, justifyContent: 'space-between', paddingHorizontal: 16, gap: 8 },
  disc: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
});
