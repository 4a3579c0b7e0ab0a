/*
 * A header button whose press handler comes from a hook called right in the JSX. That is allowed
 * only because the button is drawn unconditionally; put behind a condition, it would break React's
 * order of hooks.
 */
import { UserFlow, useOpenFaqWebview } from 'modules/shared/maintenance/help';
import { useTranslation } from 'packages/i18n';
import { Support } from 'packages/icons/Support';
import { HeaderRight, IconButton, useTheme } from 'packages/tessel-ui';
import { createTestProps } from 'packages/utils/testProps';

/** Opens the help pages of the Pro area. */
export function ProProfileScreenRightHeaderIcon() {
  const { t } = useTranslation();
  const { colors } = useTheme();
  return (
    <HeaderRight>
      <IconButton
        onPress={useOpenFaqWebview(UserFlow.PRO)}
        {...createTestProps('btn-help-center')}
        accessibilityLabel={t('settings.button.help_center')}
      >
        <Support color={colors.inkPrimary} />
      </IconButton>
    </HeaderRight>
  );
}
