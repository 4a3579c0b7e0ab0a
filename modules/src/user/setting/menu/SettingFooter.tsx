/*
 * Closes a settings page with an optional block from the caller, the line on rights, the links to
 * terms and privacy, and the app's name and version. The links are tables by language, and the
 * address is picked only where a link is drawn. A caller can put other tables in place of the two
 * defaults.
 */
import { getAppName, getAppVersion } from 'packages/auth/user';
import { openWebViewScreen } from 'packages/components/links';
import {
  K_COMPANY_NAME,
  K_LINK_PRIVACY_POLICY_BY_LANG,
  K_LINK_TNC_BY_LANG,
  type LinkByLanguage,
} from 'packages/config/constants';
import { useTranslation } from 'packages/i18n';
import { Box, Text, TouchableOpacity } from 'packages/tessel-ui';
import type { ReactNode } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

type Props = {
  /** Stands above the links. */
  children?: ReactNode;
  /**
   * Has to be a whole table rather than one address, as the customer can change the language.
   */
  terms?: LinkByLanguage;
  privacy?: LinkByLanguage;
};

/** Who stands behind the app, and by what rules. */
export function SettingFooter({
  children,
  terms = K_LINK_TNC_BY_LANG,
  privacy = K_LINK_PRIVACY_POLICY_BY_LANG,
}: Props) {
  const { t } = useTranslation();
  // The space below is the device's inset plus 24, so an inset of 34 gives 58. The page around it
  // must not add the inset again.
  const { bottom } = useSafeAreaInsets();
  return (
    <Box px="m" pt="xl" alignItems="center" style={{ paddingBottom: bottom + 24 }}>
      {children}
      {K_COMPANY_NAME ? (
        <Text variant="label12" color="inkTertiary" textAlign="center">
          {t('settings.footer.rights', { company: K_COMPANY_NAME })}
        </Text>
      ) : null}
      <Box flexDirection="row" flexWrap="wrap" justifyContent="center" columnGap="l">
        <FooterLink title={t('settings.button.tnc')} link={terms} testID="btn-tnc" textTestID="txt-tnc" />
        <FooterLink
          title={t('settings.button.privacy')}
          link={privacy}
          testID="btn-privacy-policy"
          textTestID="txt-privacy-policy"
        />
      </Box>
      <VersionText />
    </Box>
  );
}

type LinkProps = { title: string; link: LinkByLanguage; testID: string; textTestID: string };

/**
 * One text serves twice, as the visible link and as the title handed to the web view.
 */
function FooterLink({ title, link, testID, textTestID }: LinkProps) {
  // Taking the language from the hook renders the link anew after a change, so address and title
  // stay in the same language.
  const { i18n } = useTranslation();
  return (
    <TouchableOpacity
      minHeight={44}
      justifyContent="center"
      accessibilityRole="link"
      onPress={() => void openWebViewScreen(link[i18n.language], title)}
      testID={testID}
    >
      <Text variant="label12" fontFamily="Inter-SemiBold" color="productPrimary" testID={textTestID}>
        {title}
      </Text>
    </TouchableOpacity>
  );
}

/**
 * Both parts are read on render; neither is translated.
 */
const VersionText = () => (
  <Text variant="label10" color="inkTertiary" textAlign="center" testID="lbl-app-version">
    {`${getAppName()} ${getAppVersion()}`}
  </Text>
);
