/*
 * Lets the customer turn two questions on or off: the confirmation of an order and the warning
 * about margin usage. Each setting comes from its own hook and goes to the same kind of row, which
 * draws the switch, stores a change and tells of it in a snackbar.
 */
import { useNavigation } from '@react-navigation/native';
import { SwitchRow } from 'modules/shared/header/SwitchRow';
import { ScreenContainer } from 'packages/components';
import { useTranslation } from 'packages/i18n';
import { SnackbarService, useNavigationHeader } from 'packages/tessel-ui';
import { useState } from 'react';
import { usePerpsConfirmationSettings, usePerpsShowMarginUsageWarning } from '../orderForm/questions';

/** Which questions come before an order for futures. */
export default function PerpsTradePreferencesScreen() {
  const { t } = useTranslation();
  useNavigationHeader({ navigation: useNavigation(), title: t('pro.futures.drawer.preferences.label') });
  return (
    <ScreenContainer safeAreaTop={false}>
      <Question
        name="pro.futures.preferences.show_toggle"
        settings={usePerpsConfirmationSettings()}
        testID="switch-confirmation"
      />
      <Question
        name="pro.futures.preferences.show_mu.toggle"
        settings={usePerpsShowMarginUsageWarning()}
        testID="switch-margin-usage"
      />
    </ScreenContainer>
  );
}

type Props = {
  /** The key of its text, and the beginning of those that tell of a change. */
  name: string;
  /**
   * Typed after one of the two hooks, so the other has to return a matching shape.
   */
  settings: ReturnType<typeof usePerpsConfirmationSettings>;
  testID: string;
};

function Question({ name, settings, testID }: Props) {
  const { t } = useTranslation();
  // Read from the setting once; after that a press changes both together.
  const [isOn, setIsOn] = useState(settings.isShow);
  const change = () => {
    setIsOn(!isOn);
    settings.change(!isOn);
    // Still the value from before the press: a switch that was on is reported as disabled.
    SnackbarService.show({ description: t(`${name}.${isOn ? 'disabled' : 'activated'}`) });
  };
  return <SwitchRow title={t(name)} isOn={isOn} onPress={change} testID={testID} />;
}
