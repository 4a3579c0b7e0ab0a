/*
 * Draws a round button whose state belongs to the parent: a press only asks for the opposite of
 * `isOn`, and the look follows once the parent passes the new value.
 */
import { useTranslation } from 'packages/i18n';
import { Lightning } from 'packages/icons/Lightning';
import { Box, IconButton, useTheme } from 'packages/tessel-ui';

type Props = { isOn: boolean; onChange: (isOn: boolean) => void; testID: string };

/** Turns the phone's lamp on for a code in the dark. */
export function LampButton({ isOn, onChange, testID }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // Ground and icon swap the same two colours, so the icon stands out in both states.
  return (
    <Box alignSelf="center" mb="m" borderRadius="full" bg={isOn ? 'staticLight' : 'staticDark'}>
      <IconButton
        onPress={() => onChange(!isOn)}
        accessibilityLabel={t('web3.send.scan.lamp.label')}
        accessibilityState={{ selected: isOn }}
        testID={testID}
      >
        <Lightning color={colors[isOn ? 'staticDark' : 'staticLight']} />
      </IconButton>
    </Box>
  );
}
