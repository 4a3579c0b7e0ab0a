/*
 * Shows the history to a customer who is logged in, and to a guest the same list with buttons to
 * log in or register. The route parameters are the filter: they go to the list as they come, are
 * counted for the header button, and decide how an empty list is worded. The screen keeps no
 * filter state of its own.
 */
import { useNavigation } from '@react-navigation/native';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { EmptyState } from 'modules/shared/states/EmptyState';
import { useAuth } from 'packages/auth/useAuth';
import { ScreenContainer } from 'packages/components';
import { Box, Button, useNavigationHeader } from 'packages/tessel-ui';
import { FilterButton } from './FilterButton';
import { TransactionHistoryList } from './TransactionHistoryList';

/** Everything that the customer's money has done. */
export default function TransactionHistoryScreen() {
  const { route, t } = useCommonProps<'TransactionHistoryScreen'>();
  const { isLoggedIn } = useAuth();
  const { from, to, token, transactionType } = route.params ?? {};
  // Counts the fields that are set. Both ends of a period count separately, so from, to and a
  // token make 3, and fields cleared to undefined make 0.
  const filters = [from, to, token, transactionType].filter(Boolean).length;
  useNavigationHeader({
    navigation: useNavigation(),
    title: t('wallet.transaction_history.label'),
    headerRight: <FilterButton count={filters} filter={route.params} />,
  });
  const [title, text] = filters > 0 ? nothingFound : nothingYet;
  // Only a guest gets the safe area at the bottom, where the buttons stand; for a customer the
  // list runs down to the edge.
  return (
    <ScreenContainer safeAreaTop={false} safeAreaBottom={!isLoggedIn}>
      {isLoggedIn ? (
        <TransactionHistoryList
          params={route.params}
          ListEmptyComponent={<EmptyState title={t(title)} text={t(text)} />}
        />
      ) : (
        <GuardState />
      )}
    </ScreenContainer>
  );
}

/**
 * As const keeps each a pair of literal keys, so the destructured title and text remain keys that
 * t can check instead of plain strings.
 */
const nothingYet = ['history.emptystate.logged_in.title', 'history.emptystate.logged_in.desc'] as const;
const nothingFound = ['history.empty_filter.title', 'history.empty_filter.desc'] as const;

/** A guest has no history yet, but can have one soon. */
function GuardState() {
  // The list gets no parameters here, so a filter in the route does not narrow what a guest sees.
  const { t, navigationService } = useCommonProps();
  return (
    <>
      <TransactionHistoryList
        ListEmptyComponent={
          <EmptyState title={t('history.emptystate.logged_out.title')} text={t('history.emptystate.logged_out.desc')} />
        }
      />
      <Box flexDirection="row" gap="s" px="m" py="s">
        <Button
          variant="text-button"
          containerProps={{ flex: 1 }}
          onPress={() => void navigationService.navigate('LoginScreen')}
        >
          {t('history.button.login')}
        </Button>
        <Button containerProps={{ flex: 1 }} onPress={() => void navigationService.navigate('RegisterScreen')}>
          {t('history.button.register')}
        </Button>
      </Box>
    </>
  );
}
