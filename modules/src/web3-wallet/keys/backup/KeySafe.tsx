/*
 * Shows a sheet with a picture, a title, one centred paragraph and a single button, whose press
 * runs the close it was given. It keeps no state.
 */
import { SheetMessage } from 'packages/components/SheetMessage';
import { Button, MarkedText } from 'packages/tessel-ui';
import { KeySafePicture } from '../pictures';

/**
 * button is shown as it comes, while textKey goes to MarkedText as an i18n key.
 */
type Props = { title: string; textKey: string; button: string; close: () => void };

/** In a sheet, once the key's backup lies in the customer's cloud. */
export const KeySafe = ({ title, textKey, button, close }: Props) => (
  <SheetMessage
    image={<KeySafePicture />}
    title={title}
    detail={
      <MarkedText
        i18nKey={textKey}
        marks={['plain', 'strong']}
        variant="label14"
        color="inkSecondary"
        textAlign="center"
        mt="xs"
      />
    }
  >
    <Button onPress={close} testID="btn-key-safe">
      {button}
    </Button>
  </SheetMessage>
);
