/*
 * Lists the ways to share and draws them as a row of buttons that scrolls sideways. A press only
 * reports the channel's `social` value through `onShare`; the sharing itself is up to the caller.
 * `ShareBottomSheet` tells the clipboard and "more" apart by their constants and hands the other
 * values on as the app to open.
 */
import type { TFunction } from 'i18next';
import { useTranslation } from 'packages/i18n';
import { Copy } from 'packages/icons/Copy';
import { InstagramOutline } from 'packages/icons/InstagramOutline';
import { Menu } from 'packages/icons/Menu';
import { TwitterOutline } from 'packages/icons/TwitterOutline';
import { WhatsAppOutline } from 'packages/icons/WhatsAppOutline';
import { ShareApp } from 'packages/platform/share';
import { Box, Text, TouchableHighlight } from 'packages/tessel-ui';
import { ScrollView } from 'react-native';

export const K_SHARE_CHANNEL_TYPE_CLIPBOARD = 'clipboard';
export const K_SHARE_CHANNEL_TYPE_WHATSAPP = ShareApp.WHATSAPP;
export const K_SHARE_CHANNEL_TYPE_INSTAGRAM = ShareApp.INSTAGRAM;
export const K_SHARE_CHANNEL_TYPE_TWITTER = ShareApp.TWITTER;
export const K_SHARE_CHANNEL_TYPE_MORE = 'more';

/**
 * The two plain strings stand for ways that name no app. Whatever is left once both are ruled out
 * is a `ShareApp`, which is what lets `ShareBottomSheet` pass it to `shareToApp`.
 */
export type ShareChannel = ShareApp | typeof K_SHARE_CHANNEL_TYPE_CLIPBOARD | typeof K_SHARE_CHANNEL_TYPE_MORE;

/**
 * A function of `t`, so that the translated name is looked up at render. The order here is the
 * order on screen, and `social` is also the React key, so each value may occur once. `as const`
 * keeps the values narrow enough for `onShare`.
 */
export const K_SHARE_CHANNELS = (t: TFunction) =>
  [
    { icon: Copy, name: t('referral_v2.share.copy_link'), social: K_SHARE_CHANNEL_TYPE_CLIPBOARD },
    { icon: WhatsAppOutline, name: 'WhatsApp', social: K_SHARE_CHANNEL_TYPE_WHATSAPP },
    { icon: InstagramOutline, name: 'IG Feed', social: K_SHARE_CHANNEL_TYPE_INSTAGRAM },
    { icon: TwitterOutline, name: 'Twitter', social: K_SHARE_CHANNEL_TYPE_TWITTER },
    { icon: Menu, name: 'More', social: K_SHARE_CHANNEL_TYPE_MORE },
  ] as const;

interface HorizontalShareButtonsProps {
  /**
   * Left out or undefined it counts as true, so `ShareBottomSheet` can pass its own optional prop
   * straight through.
   */
  isShowCopyButton?: boolean;
  onShare?: (channel: ShareChannel) => void;
}

/** The ways to share, side by side. */
export default function HorizontalShareButtons({ isShowCopyButton = true, onShare }: HorizontalShareButtonsProps) {
  const { t } = useTranslation();
  // Only an explicit false drops the clipboard entry, which leaves four of the five.
  const channels = K_SHARE_CHANNELS(t).filter(
    ({ social }) => isShowCopyButton || social !== K_SHARE_CHANNEL_TYPE_CLIPBOARD,
  );
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={{ paddingHorizontal: 21 }}>
      {channels.map(({ icon: Icon, name, social }) => (
        <TouchableHighlight
          key={social}
          containerProps={{ mr: 'l' }}
          borderRadius="xxl"
          alignItems="center"
          onPress={() => onShare?.(social)}
        >
          <Box
            width={58}
            height={58}
            bg="canvasSecondary"
            borderRadius="xxl"
            alignItems="center"
            justifyContent="center"
          >
            <Icon width={32} height={32} aria-hidden />
          </Box>
          <Text variant="label12" textAlign="center" mt="xxs">
            {name}
          </Text>
        </TouchableHighlight>
      ))}
    </ScrollView>
  );
}
