/*
 * Draws one strip about the permission that a swap waits for, with words, colour, icon and button
 * all picked from the state in `notice`. While the permission is awaited the button hides the
 * strip; in the other states it leads to the swap tab. Nothing is remembered here:
 * SwapApprovalNotice decides whether the strip is drawn and keeps what was hidden.
 */
import { LoadingCircle } from 'packages/components/loaders';
import { useTranslation } from 'packages/i18n';
import { Cross } from 'packages/icons/Cross';
import { navigationService } from 'packages/navigation';
import { Box, Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import { useClearOfMessages } from 'packages/tessel-ui/snackbar/controlsInView';
import { useRef } from 'react';
import type { View } from 'react-native';
import type { ApprovalNotice } from './approvalWatch';

type Props = { notice: Exclude<ApprovalNotice, { is: 'over' }>; token: string; hide: () => void };

/** How a permission stands, and what there is to do about it. */
export function ApprovalNoticeView({ notice, token, hide }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const place = useRef<View>(null);
  useClearOfMessages(place);
  // Only 'waiting' counts as fine: 'unfinished' keeps the spinner, yet gets the danger border and
  // the button to the swap tab.
  const isFine = notice.is === 'waiting';
  // The props exclude 'over', so each state that can arrive has its text here; a new state needs
  // an entry too.
  const texts = {
    waiting: 'web3.swap.status.approval_access.message',
    unfinished: 'web3.swap.status.failed_to_approve.pop_up',
    changed: 'web3.swap.status.price_changed.message',
    failed: 'web3.transact.failed.snackbar',
  };
  // Only a failure carries a reason. If that is missing or empty, the `||` below falls back to the
  // text of the state.
  const reason = notice.is === 'failed' ? notice.reason : undefined;
  const openSwap = () => void navigationService.navigate('W3WMainScreen', { screen: 'W3WSwapTabScreen' });
  return (
    <Box
      ref={place}
      minHeight={54}
      alignContent="center"
      flexDirection="row"
      flexWrap="wrap"
      alignItems="center"
      gap="s"
      px="m"
      py="xs"
      borderRadius="xs"
      bg="darkPrimary"
      borderLeftWidth={4}
      borderColor={isFine ? 'productPrimary' : 'dangerPrimary'}
      shadowVariant="shadowS"
      role="status"
    >
      {isFine || notice.is === 'unfinished' ? (
        <LoadingCircle size="small" color={colors.staticLight} />
      ) : (
        <Cross width={20} height={20} color={colors.dangerPrimary} aria-hidden />
      )}
      <Text variant="label14" color="staticLight" flexGrow={1} flexShrink={1} flexBasis={160}>
        {reason || t(texts[notice.is], { token })}
      </Text>
      <TouchableOpacity hitSlop={12} onPress={isFine ? hide : openSwap}>
        <Text variant="label14" fontFamily="Inter-SemiBold" color="staticLight">
          {t(isFine ? 'web3.swap.status.swap_in_progress.cta' : 'web3.swap.error.snackbar.button')}
        </Text>
      </TouchableOpacity>
    </Box>
  );
}
