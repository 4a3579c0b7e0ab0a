/*
 * Draws one line of two texts, a label and a call to action, that is pressed as a single link and
 * opens the given address through openBrowserView. A failure to open is swallowed, so the press
 * then has no further effect here. The address is read at the press from the latest props.
 */
import { useTranslation } from 'packages/i18n';
import { openBrowserView } from 'packages/platform/systemBrowser';
import { Text, TouchableOpacity } from 'packages/tessel-ui';

/** The way to a page that keeps itself out of other pages. */
export function NewTabLine({ address }: { address: string }) {
  const { t } = useTranslation();
  return (
    <TouchableOpacity
      flexDirection="row"
      flexWrap="wrap"
      alignItems="center"
      alignContent="center"
      justifyContent="center"
      columnGap="xxs"
      minHeight={44}
      px="m"
      bg="canvasPrimary"
      borderTopWidth={1}
      borderColor="outline"
      accessibilityRole="link"
      onPress={() => void openBrowserView(address).catch(() => {})}
      testID="btn-new-tab"
    >
      <Text variant="label12" color="inkSecondary">
        {t('web_page.new_tab.label')}
      </Text>
      <Text variant="label12" fontFamily="Inter-SemiBold" color="productPrimary">
        {t('web_page.new_tab.cta')}
      </Text>
    </TouchableOpacity>
  );
}
