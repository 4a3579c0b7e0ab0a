import { useIsFocused } from '@react-navigation/native';
import { useW3WStore } from 'modules/web3-wallet/core/public';
import { LoadingCircle } from 'packages/components/loaders';
import { useTranslation } from 'packages/i18n';
import { Cross } from 'packages/icons/Cross';
import { navigationService } from 'packages/navigation';
import { Box, Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import { useEffect, useState } from 'react';
import { type ApprovalNotice, useApprovalNotices } from './approvalWatch';

/** Milliseconds in the customer's view: a failure takes longer to read. */
const STAY = { swapped: 3000, failed: 10_000 };

/** At the lower edge of the web3 home: how the permission stands that a swap waits for. */
export default function SwapApprovalNotice() {
  const approval = useW3WStore(({ Swap }) => Swap.txSwapApprovalInProgress);
  const id = approval?.transactionId ?? '';
  const notice = useApprovalNotices((notices) => notices[id]);
  const isInView = useIsFocused();
  const [hidden, setHidden] = useState('');
  const state = notice?.is;

  useEffect(() => {
    if (!isInView || !state || state === 'waiting') return;
    const clear = () => {
      const { txSwapApprovalInProgress: latest, setTxSwapApprovalInProgress } = useW3WStore.getState().Swap;
      // Another permission may be under way by now.
      if (latest?.transactionId === id) setTxSwapApprovalInProgress();
    };
    const timer = setTimeout(clear, state === 'swapped' ? STAY.swapped : STAY.failed);
    return () => clearTimeout(timer);
  }, [id, state, isInView]);

  if (!notice || hidden === `${id} ${state}`) return null;
  return (
    <Notice
      notice={notice}
      token={approval?.swapParams?.inTokenToken?.symbol ?? ''}
      hide={() => setHidden(`${id} ${state}`)}
    />
  );
}

type Props = { notice: ApprovalNotice; token: string; hide: () => void };

function Notice({ notice, token, hide }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const isFine = notice.is === 'waiting' || notice.is === 'swapped';
  const texts = {
    waiting: 'web3.swap.status.approval_access.message',
    swapped: 'web3.swap.status.approval_access.message',
    unfinished: 'web3.swap.status.failed_to_approve.pop_up',
    changed: 'web3.swap.status.price_changed.message',
    failed: 'web3.transact.failed.snackbar',
  };
  const reason = notice.is === 'failed' ? notice.reason : undefined;
  const openSwap = () => void navigationService.navigate('W3WMainScreen', { screen: 'W3WSwapTabScreen' });
  return (
    <Box
      position="absolute"
      bottom={16}
      left={8}
      right={8}
      minHeight={54}
      flexDirection="row"
      flexWrap="wrap"
      alignItems="center"
      gap="s"
      px="m"
      py="xs"
      borderRadius="xs"
      bg="staticDark"
      borderLeftWidth={4}
      borderColor={isFine ? 'productPrimary' : 'dangerPrimary'}
      shadowVariant="shadowS"
      role="status"
    >
      {isFine || notice.is === 'unfinished' ? (
        <LoadingCircle size="small" color={colors.staticLight} />
      ) : (
        <Cross width={20} height={20} color={colors.staticLight} aria-hidden />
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
