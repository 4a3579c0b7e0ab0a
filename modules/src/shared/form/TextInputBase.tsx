import { Box } from 'packages/tessel-ui';
import { TextInput, type TextInputProps } from './TextInput';

/** The text field of forms; `pointerEvents` counts for all of it, so that a surface around it can take the touches. */
export function TextInputBase({ pointerEvents, ...props }: TextInputProps) {
  return (
    <Box pointerEvents={pointerEvents}>
      <TextInput {...props} />
    </Box>
  );
}

export default TextInputBase;
