import { Icon } from 'packages/icons/Icon';
import { Box, useTheme } from 'packages/tessel-ui';

const MARK =
  'M5 3h6.2a9 9 0 0 1 0 18H5a1.5 1.5 0 0 1-1.5-1.5V4.5A1.5 1.5 0 0 1 5 3zM7.6 16.7c4.9.7 8.7-3.1 8.5-8.9-4.9-.7-8.7 3.1-8.5 8.9z';

/** The app's mark, at the top of pages that ask for a password or a PIN. */
export function DovraMark() {
  const { colors } = useTheme();
  return (
    <Box
      width={56}
      height={56}
      borderRadius="m"
      bg="primaryPrimary"
      alignItems="center"
      justifyContent="center"
      aria-hidden
    >
      <Icon width={30} height={30} color={colors.staticLight} solid={MARK} />
    </Box>
  );
}
