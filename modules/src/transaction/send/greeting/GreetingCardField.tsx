/*
 * Offers a greeting card for a send: a wide button while there is none, and a preview with ways to
 * change or remove it once there is. The field keeps no state of its own. The card travels inside
 * the send's route parameters, so each action navigates with the whole send.
 */
import { useTranslation } from 'packages/i18n';
import { ChevronRight } from 'packages/icons';
import { navigationService } from 'packages/navigation';
import { Box, Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import type { SendToConfirm } from '../routes';
import { GreetingCardIcon } from './GreetingCardIcon';
import { ThematicSendCard } from './ThematicSendCard';

/** Adds a card for a friend, changes it or takes it away. */
export function GreetingCardField({ send }: { send: SendToConfirm }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { greetingCard } = send;
  // The editor needs the whole send, because it passes everything but the card on unchanged when
  // it saves.
  const edit = () => void navigationService.push('SendThematicScreen', send);
  // To remove the card, greetingCard is set to undefined after the spread; placed before it, the
  // old card would win.
  if (greetingCard) {
    return (
      <ThematicSendCard
        greetingCard={greetingCard}
        showThemeImagePlaceholder
        ctaText={t('send.thematic.change.cta')}
        handlePressOnText={edit}
        handleClose={() => void navigationService.navigate('SendSummaryScreen', { ...send, greetingCard: undefined })}
      />
    );
  }
  return (
    <TouchableOpacity
      flexDirection="row"
      alignItems="center"
      gap="s"
      my="s"
      p="m"
      borderWidth={1}
      borderColor="outline"
      borderRadius="s"
      onPress={edit}
      testID="btn-add-card"
    >
      <GreetingCardIcon width={63} height={51} aria-hidden />
      <Box flex={1}>
        <Text variant="label14" fontFamily="Inter-SemiBold">
          {t('send.thematic.add.title')}
        </Text>
        <Text variant="label12" color="inkSecondary">
          {t('send.thematic.add.desc')}
        </Text>
      </Box>
      <ChevronRight width={20} height={20} color={colors.inkTertiary} aria-hidden />
    </TouchableOpacity>
  );
}
