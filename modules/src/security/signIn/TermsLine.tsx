/*
 * Shows one sentence in two translated parts, the second of which opens the terms in the web view.
 */
import { openWebViewScreen } from 'packages/components/links';
import { K_LINK_TNC_BY_LANG } from 'packages/config/constants';
import { useTranslation } from 'packages/i18n';
import { Text } from 'packages/tessel-ui';

/** Who goes on agrees to the terms, which are one press away. */
export function TermsLine() {
  const { t, i18n } = useTranslation();
  // The document follows the app's language, so K_LINK_TNC_BY_LANG needs an entry for each
  // language the app can be in.
  const open = () => void openWebViewScreen(K_LINK_TNC_BY_LANG[i18n.language], t('settings.button.tnc'));
  return (
    <Text variant="label12" color="inkTertiary" testID="lbl-term-conditions">
      {t('sign_up.label.tnc_1')}{' '}
      <Text color="productPrimary" fontFamily="Inter-SemiBold" onPress={open} accessibilityRole="link">
        {t('sign_up.label.tnc_2')}
      </Text>
    </Text>
  );
}
