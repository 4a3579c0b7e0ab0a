import { SheetMessage } from 'packages/components/SheetMessage';
import { Trans } from 'packages/i18n';
import { Button, Text } from 'packages/tessel-ui';
import { KeySafePicture } from '../pictures';

type Props = { title: string; textKey: string; button: string; close: () => void };

/** In a sheet, once the key's backup lies in the customer's cloud. */
export const KeySafe = ({ title, textKey, button, close }: Props) => (
  <SheetMessage
    image={<KeySafePicture />}
    title={title}
    detail={
      <Text variant="label14" color="inkSecondary" textAlign="center" mt="xs">
        <Trans
          i18nKey={textKey}
          components={[<Text key="plain" />, <Text key="strong" fontFamily="Inter-SemiBold" />]}
        />
      </Text>
    }
  >
    <Button onPress={close} testID="btn-key-safe">
      {button}
    </Button>
  </SheetMessage>
);
