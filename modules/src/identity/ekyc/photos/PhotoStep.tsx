/*
 * Lays out both views of a photo step, the guide with its examples and the photo with its
 * question. It keeps no state: whether a photo is passed decides the view, and the buttons hand
 * control back to the parent, which takes, sends or clears the photo. Both views share the same
 * wrapper settings, so going back and closing work alike in them.
 */
import { useTranslation } from 'packages/i18n';
import type { Picture } from 'packages/platform/images';
import { Box, Button, Image, Text } from 'packages/tessel-ui';
import type { ReactNode } from 'react';
import { IdentityScreenWrapper } from '../IdentityScreenWrapper';

type Props = {
  /**
   * Each point is also the React key of its row, so no two may have the same text.
   */
  guide: { title: string; examples: ReactNode; points: string[]; note?: ReactNode; cta: string };
  /** Asks whether the photo is good. */
  question: string;
  photo: Picture | undefined;
  /** A card is shown whole; what is held upright fills the place. */
  isWhole?: boolean;
  isEKYCRenewal?: boolean;
  /**
   * Blocks both buttons under the photo, so that it can be neither sent twice nor replaced while
   * it is on its way.
   */
  isSending: boolean;
  onTake: () => void;
  onSend: () => void;
  /**
   * Gets the back action in both views. The parent has to tell them apart, for instance by
   * clearing the photo first.
   */
  onBack?: () => void;
};

/** First how to take a photo, then the photo itself. */
export function PhotoStep({
  guide,
  question,
  photo,
  isWhole = false,
  isEKYCRenewal,
  isSending,
  onTake,
  onSend,
  onBack,
}: Props) {
  const { t } = useTranslation();
  const frame = { customBackHandler: onBack, isEKYCRenewal, showCloseButton: true };
  if (photo) {
    return (
      <IdentityScreenWrapper
        {...frame}
        title={question}
        footer={
          <>
            <Button onPress={onSend} loading={isSending} disabled={isSending} testID="btn-photo-continue">
              {t('kyc.verification.button.photo_continue')}
            </Button>
            <Button variant="secondary" onPress={onTake} disabled={isSending} testID="btn-photo-retry">
              {t('kyc.verification.button.photo_retry')}
            </Button>
          </>
        }
      >
        <Image
          source={photo.uri}
          contentFit={isWhole ? 'contain' : 'cover'}
          flex={1}
          minHeight={240}
          maxHeight={isWhole ? 400 : undefined}
          borderRadius="xs"
          bg="staticDark"
          accessibilityLabel={t('camera.preview.label')}
          testID="img-photo"
        />
      </IdentityScreenWrapper>
    );
  }
  return (
    <IdentityScreenWrapper
      {...frame}
      title={guide.title}
      footer={
        <Button onPress={onTake} testID="btn-photo-take">
          {guide.cta}
        </Button>
      }
    >
      <Box flexDirection="row" columnGap="s">
        {guide.examples}
      </Box>
      <Box gap="s" my="xl">
        {guide.points.map((point) => (
          <Box key={point} flexDirection="row" gap="s">
            <Bullet />
            <Text flex={1} variant="label14">
              {point}
            </Text>
          </Box>
        ))}
      </Box>
      {guide.note}
    </IdentityScreenWrapper>
  );
}

/**
 * Defined below its use, which works because PhotoStep reads it when it renders, after the whole
 * module has run.
 */
const Bullet = () => <Box width={12} height={12} mt="xxxs" borderRadius="xxs" bg="productPrimary" />;
