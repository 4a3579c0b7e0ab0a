/*
 * Draws a help button that pushes DCAOnboardingScreen when pressed. The hit slop lets presses
 * beside the small icon count too, with more room at the sides (30 and 20) than above and below
 * (10).
 */
import { useTranslation } from 'packages/i18n';
import { HelpOutline } from 'packages/icons';
import { navigationService } from 'packages/navigation';
import { IconButton, useTheme } from 'packages/tessel-ui';

/** Leads to the stories that explain recurring buy. */
export function DCAScreensRightHeaderIcon() {
  const { t } = useTranslation();
  const { colors } = useTheme();
  return (
    <IconButton
      variant="icon-20"
      accessibilityLabel={t('dca.help.label')}
      hitSlop={{ top: 10, bottom: 10, left: 30, right: 20 }}
      onPress={() => void navigationService.push('DCAOnboardingScreen')}
      testID="lbl-question-mark"
    >
      <HelpOutline color={colors.inkPrimary} />
    </IconButton>
  );
}
