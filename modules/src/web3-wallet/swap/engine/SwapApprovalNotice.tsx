import { useIsFocused } from '@react-navigation/native';
import { useW3WStore } from 'modules/web3-wallet/core/public';
import { Box } from 'packages/tessel-ui';
import { useEffect, useState } from 'react';
import { ApprovalNoticeView } from './ApprovalNoticeView';
import { useApprovalNotices } from './approvalWatch';

/** So long a failure stays in the customer's view. */
const STAY_MS = 10_000;

/** At the lower edge of the web3 home: how the permission stands that a swap waits for. */
export default function SwapApprovalNotice() {
  const approval = useW3WStore(({ Swap }) => Swap.txSwapApprovalInProgress);
  const id = approval?.transactionId ?? '';
  const notice = useApprovalNotices((notices) => notices[id]);
  const isInView = useIsFocused();
  const [hidden, setHidden] = useState('');
  const state = notice?.is;

  useEffect(() => {
    const clear = () => {
      const { txSwapApprovalInProgress: latest, setTxSwapApprovalInProgress } = useW3WStore.getState().Swap;
      // Another permission may be under way by now.
      if (latest?.transactionId === id) setTxSwapApprovalInProgress();
    };
    if (state === 'over') return clear();
    if (!isInView || !state || state === 'waiting') return;
    const timer = setTimeout(clear, STAY_MS);
    return () => clearTimeout(timer);
  }, [id, state, isInView]);

  if (!notice || notice.is === 'over' || hidden === `${id} ${state}`) return null;
  return (
    <Box position="absolute" bottom={16} left={8} right={8}>
      <ApprovalNoticeView
        notice={notice}
        token={approval?.swapParams?.inTokenToken?.symbol ?? ''}
        hide={() => setHidden(`${id} ${state}`)}
      />
    </Box>
  );
}
