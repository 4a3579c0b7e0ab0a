/*
 * Shows the signed-in customer's name with the username below, and opens an account page on a
 * press. The name comes from the auth state and the username from a query of its own, so the
 * second line can fill in later than the first.
 */
import { useAuth } from 'packages/auth';
import { ChevronRight } from 'packages/icons';
import { navigationService } from 'packages/navigation';
import { Box, Text, TouchableHighlight, useTheme } from 'packages/tessel-ui';
import { useQueryDovraUsernameMe } from 'packages/username';

/**
 * Left out, both props take the retail values; the Pro area can name its own screen and test ID.
 */
type Props = { route?: 'AccountScreen' | 'ProMyAccountScreen'; testID?: string };

/** Who is signed in, and the way to the account. */
export function ProfileRow({ route = 'AccountScreen', testID = 'btn-account-detail' }: Props) {
  const { colors } = useTheme();
  const { user } = useAuth();
  // Undefined while the query is under way or when the answer has no payload. The name above does
  // not wait for it; an empty full name there gives way to the email address.
  const username = useQueryDovraUsernameMe().data?.data.payload?.username;
  return (
    <TouchableHighlight
      flexDirection="row"
      alignItems="center"
      gap="m"
      px="m"
      pt="m"
      pb="l"
      onPress={() => void navigationService.navigate(route)}
      testID={testID}
    >
      <Box flex={1}>
        <Text variant="h2" numberOfLines={2}>
          {user?.fullname || user?.email}
        </Text>
        <Text variant="label14" color="inkTertiary" mt={2} testID="lbl-username">
          {/* The blank keeps the line's height until the name is known. */}
          {username ?? ' '}
        </Text>
      </Box>
      <ChevronRight color={colors.inkTertiary} testID="btn-right-arrow" />
    </TouchableHighlight>
  );
}
