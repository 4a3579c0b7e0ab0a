import { User } from 'packages/icons';
import { Box, Text, useTheme } from 'packages/tessel-ui';

type Props = {
  /** Nobody is known yet without one. */
  name?: string;
  isDisabled?: boolean;
};

const SIZE = 32;

/** "ana maria lopez" is "AM"; a second word of one letter says nothing. */
export function initialsOf(name: string): string {
  const [first = '', second = ''] = name.trim().toUpperCase().split(' ');
  const letter = (word: string) => [...word][0] ?? '';
  return letter(first) + (second.length > 1 ? letter(second) : '');
}

/** Somebody's initials on a disc. */
export function ProfileAvatar({ name = '', isDisabled = false }: Props) {
  const { colors } = useTheme();
  const color = isDisabled ? 'inkTertiary' : 'productPrimary';
  const initials = initialsOf(name);
  return (
    <Box
      width={SIZE}
      height={SIZE}
      alignItems="center"
      justifyContent="center"
      bg={isDisabled ? 'canvasSecondary' : 'subduedProduct'}
      borderRadius="full"
      aria-hidden
    >
      {initials ? (
        <Text variant="label12" fontFamily="Inter-SemiBold" color={color} maxFontSizeMultiplier={1.2}>
          {initials}
        </Text>
      ) : (
        <User width={18} height={18} color={colors[color]} />
      )}
    </Box>
  );
}
