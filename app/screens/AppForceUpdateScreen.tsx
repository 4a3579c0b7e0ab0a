/*
 * Shows the page that asks for an update, with a drawing, a title, an explanation and one button.
 * The button passes the store address to getNewVersion; the page offers no other way on. The
 * drawing is exported by itself, so it can be used without the page.
 */
import { ScreenContainer } from 'packages/components';
import { StyledScrollView } from 'packages/components/screen/themedLists';
import { K_URL_STORE_LANDING_URL } from 'packages/config/constants';
import { useTranslation } from 'packages/i18n';
import { useHoldCustomer } from 'packages/navigation/browserBack';
import { getNewVersion } from 'packages/platform/appUpdate';
import { Button, Text, useTheme } from 'packages/tessel-ui';
import Svg, { Circle, Path, Rect } from 'react-native-svg';

/** A phone that takes in something new. */
export function AppUpdateIllustration() {
  const { colors } = useTheme();
  // Everything is centred on x = 120 of the 240 wide canvas: the phone runs from 82 to 158, the
  // line under the arrow from 98 to 142. Move one and the others have to follow. The drawing is
  // hidden from screen readers, as it says nothing that the text does not.
  return (
    <Svg width={240} height={200} viewBox="0 0 240 200" fill="none" aria-hidden>
      <Circle cx={120} cy={100} r={88} fill={colors.subduedProduct} />
      <Rect
        x={82}
        y={22}
        width={76}
        height={152}
        rx={16}
        fill={colors.canvasElevation}
        stroke={colors.productPrimary}
        strokeWidth={2.5}
      />
      <Path
        d="M120 66v48m-20-18 20 20 20-20M98 140h44"
        stroke={colors.productPrimary}
        strokeWidth={4}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}

/** Where a version ends that the exchange can no longer serve. */
export default function AppForceUpdateScreen() {
  const { t } = useTranslation();
  // Given a constant, so nothing on this page lets go of the customer while it is open.
  useHoldCustomer(true);
  // The button stands outside the scroll view and stays in sight when large type makes the text
  // longer than the screen. flexGrow lets short text sit in the middle and long text still scroll.
  return (
    <ScreenContainer px="m" pb="m">
      <StyledScrollView contentContainerStyle={{ flexGrow: 1, alignItems: 'center', justifyContent: 'center' }}>
        <AppUpdateIllustration />
        <Text variant="h1" textAlign="center" accessibilityRole="header" maxFontSizeMultiplier={1.5} mt="xl">
          {t('outdated_version.title')}
        </Text>
        <Text variant="label14" color="inkSecondary" textAlign="center" mt="xs" mb="xl">
          {t('outdated_version.label')}
        </Text>
      </StyledScrollView>
      <Button onPress={() => getNewVersion(K_URL_STORE_LANDING_URL)} testID="btn-update-app">
        {t('outdated_version.button.update')}
      </Button>
    </ScreenContainer>
  );
}
