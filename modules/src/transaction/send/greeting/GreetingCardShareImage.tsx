/*
 * Puts a greeting card together as a square picture and places it in a sheet for sharing. The
 * theme's image fills the square, and a box with title, message and names lies over its lower
 * part. One ref goes to both the sheet and the picture, which ties the capture to that view.
 */
import { WalletLogo } from 'modules/coins/public';
import { ShareCaptureSheet } from 'modules/shared/share/ShareCaptureSheet';
import { SharedPicture } from 'modules/shared/share/SharedPicture';
import { useTranslation } from 'packages/i18n';
import type { RouteParams } from 'packages/navigation';
import { Box, Image, Text } from 'packages/tessel-ui';
import { useColumnWidth } from 'packages/utils/useColumnWidth';
import { useRef } from 'react';
import type { View } from 'react-native';

/**
 * Typed by the share screen's route, so that screen can pass its parameters on as they are.
 */
type Props = { greetingCard: RouteParams['GreetingCardShareScreen'] };

/** A greeting card as a picture for other apps: who sent what to whom, without the amount. */
export function GreetingCardShareImage({ greetingCard }: Props) {
  const { t } = useTranslation();
  const picture = useRef<View>(null);
  // A column 360 wide gives a square of 328.
  const side = useColumnWidth() - 32;
  // Title and message may be empty: without a title the general label stands in, and without a
  // message its line is left out.
  const { currency, message, receiver, sender, themeImage, themeImageTitle, wallet } = greetingCard;
  // The spaces belong to the text itself, because JSX drops the line breaks between the translated
  // parts and the names would stick to them.
  const name = (text: string) => <Text variant="label12" color="productPrimary">{` ${text} `}</Text>;
  return (
    <ShareCaptureSheet
      title={t('send.\u200b\u200bthematic.\u200b\u200bshare.\u200bheader')}
      filename="dovra_card"
      viewRef={picture}
    >
      <SharedPicture viewRef={picture}>
        <Image source={themeImage} width={side} height={side} contentFit="cover" />
        <Box position="absolute" left={16} right={16} bottom={16}>
          <Box position="absolute" top={5} left={5} right={-5} bottom={-5} bg="productPrimary" borderRadius="xl" />
          <Box bg="canvasPrimary" borderRadius="xl" p="m" gap="xxxs">
            <Text variant="label16" fontFamily="Inter-SemiBold">
              {themeImageTitle || t('send.review.label.message')}
            </Text>
            {message ? (
              <Text variant="label14" color="inkSecondary">
                {message}
              </Text>
            ) : null}
            <Box flexDirection="row" alignItems="center" gap="xxs" mt="xxs">
              <WalletLogo wallet={wallet} width={14} height={14} />
              <Text flex={1} variant="label12">
                {t('send.thematic.message.note', { currency })}
                {name(sender)}
                {t('send.thematic.message.note_for')}
                {name(receiver)}
              </Text>
            </Box>
          </Box>
        </Box>
      </SharedPicture>
    </ShareCaptureSheet>
  );
}
