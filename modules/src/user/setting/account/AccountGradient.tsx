/*
 * Builds a decorative band of fixed height from the customer's full name, hidden from screen
 * readers. Order matters, as later layers cover earlier ones: first the gradient derived from the
 * name, running left to right, then a dark layer at 40 percent, then the initial. With a full name
 * that is absent or empty, the plain background stays and a user icon takes the initial's place.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { generateGradientByUsername } from 'modules/shared/avatar/generateGradientByUsername';
import { getInitial } from 'modules/shared/avatar/getInitial';
import { useAuth } from 'packages/auth';
import { User } from 'packages/icons';
import { Box, Text, useTheme } from 'packages/tessel-ui';
import { StyleSheet } from 'react-native';

/** A band in the colours of the customer's name. */
export function AccountGradient() {
  const { colors } = useTheme();
  const { user } = useAuth();
  return (
    <Box height={120} alignItems="center" justifyContent="center" bg="inkTertiary" aria-hidden>
      {user?.fullname ? (
        <LinearGradient
          colors={generateGradientByUsername(user.fullname)}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={StyleSheet.absoluteFill}
        />
      ) : null}
      {/* Some of the colours are too light for what stands on them. */}
      <Box position="absolute" top={0} right={0} bottom={0} left={0} bg="staticDark" opacity={0.4} />
      {user?.fullname ? (
        <Text variant="h1" fontWeight="bold" color="staticLight">
          {getInitial(user.fullname)}
        </Text>
      ) : (
        <User width={40} height={40} color={colors.staticLight} />
      )}
    </Box>
  );
}
