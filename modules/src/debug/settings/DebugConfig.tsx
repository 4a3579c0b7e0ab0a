/*
 * Lets a tester pick an environment and moves the app to it. The radio buttons change only local
 * state; the button then runs the whole switch: forget the old environment, store the new name,
 * stop all saving, tell the user and restart. The steps depend on that order.
 */
import { useNavigation } from '@react-navigation/native';
import { ScreenContainer } from 'packages/components';
import { K_ENVIRONMENT_DEBUG, K_ENVIRONMENT_PRODUCTION, K_ENVIRONMENT_STAGING } from 'packages/config';
import { restart } from 'packages/platform/reload';
import { saveNothingMore } from 'packages/storage';
import { Button, Divider, RadioButton, SnackbarService, Text, useNavigationHeader } from 'packages/tessel-ui';
import { Fragment, useState } from 'react';
import { leaveEnvironment } from './leaveEnvironment';
import { useEnvironmentSetup } from './useEnvironmentSetup';

const environments = [K_ENVIRONMENT_DEBUG, K_ENVIRONMENT_STAGING, K_ENVIRONMENT_PRODUCTION];
const GOODBYE_MS = 2000;

/** Chooses the servers for the next start of the app. */
export default function DebugConfig() {
  useNavigationHeader({ navigation: useNavigation(), title: 'Environment' });
  const { currentEnvironment, handleEnvironmentChange } = useEnvironmentSetup();
  const [selected, setSelected] = useState<string>(currentEnvironment);

  // The name is stored after leaveEnvironment, whose clearing would wipe it, and before
  // saveNothingMore, after which it would no longer be kept.
  const changeEnvironment = async () => {
    await leaveEnvironment();
    handleEnvironmentChange(selected);
    // The app lives on for two more seconds, in which late answers could otherwise refill the
    // cleared stores.
    saveNothingMore();
    SnackbarService.show({
      description: `Switching to ${selected} environment. The app will be automatically close`,
      duration: GOODBYE_MS,
    });
    // Waits as long as the message is shown, so that it can be read before the restart.
    setTimeout(restart, GOODBYE_MS);
  };

  return (
    <ScreenContainer safeAreaTop={false}>
      <RadioButton.Group value={selected} onValueChange={setSelected}>
        {environments.map((name) => (
          <Fragment key={name}>
            <RadioButton.Item value={name}>
              <Text variant="label14">{name}</Text>
            </RadioButton.Item>
            <Divider height={1} />
          </Fragment>
        ))}
      </RadioButton.Group>
      <Button containerProps={{ mx: 'm', mt: 'm' }} onPress={() => void changeEnvironment()}>
        Change Environment
      </Button>
    </ScreenContainer>
  );
}
