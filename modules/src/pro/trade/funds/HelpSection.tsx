/*
 * Shows an id that can be copied, a line of advice and a button that leads to help.
 */
import { UserFlow, useOpenFaqWebview } from 'modules/shared/maintenance/help';
import { LabelValue } from 'modules/shared/rows/LabelValue';
import { useTranslation } from 'packages/i18n';
import { Box, Button, Text } from 'packages/tessel-ui';
import { createTestProps } from 'packages/utils/testProps';

type Props = {
  /** Support will ask for it. */
  id: string;
  /**
   * Like `desc`, this is a translation key and not a finished text; both go through `t`.
   */
  labelId?: string;
  desc?: string;
  /**
   * Replaces the opening of the Pro help pages, and isn't called in addition to it.
   */
  onPress?: () => void;
  /**
   * Ends up on the button, not on the section around it.
   */
  testID?: string;
};

/** For who misses money, at the end of a page about it. */
export function HelpSection({
  id,
  labelId = 'history.detail.label.transaction_id',
  desc = 'history.help_center.description',
  onPress,
  testID,
}: Props) {
  const { t } = useTranslation();
  // Called on every render, even when `onPress` is given, because a hook may not depend on a
  // condition.
  const openHelp = useOpenFaqWebview(UserFlow.PRO);
  return (
    <Box mt="xl" pt="m" borderTopWidth={1} borderColor="outline" gap="xs">
      <Text variant="label14" fontFamily="Inter-SemiBold" accessibilityRole="header">
        {t('history.section_title.help_center')}
      </Text>
      <Box borderWidth={1} borderColor="outline" borderRadius="s" p="m">
        <LabelValue label={t(labelId)} value={id} isAbleToCopyValue />
        <Text variant="label12" color="inkSecondary">
          {t(desc)}
        </Text>
        <Button
          variant="tertiary"
          containerProps={{ mt: 's' }}
          onPress={onPress ?? openHelp}
          {...createTestProps(testID)}
        >
          {t('history.button.help_center')}
        </Button>
      </Box>
    </Box>
  );
}
