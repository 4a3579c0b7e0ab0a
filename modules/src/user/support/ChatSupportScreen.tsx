import { useMount } from 'modules/shared/controls/useMount';
import { UserFlow } from 'modules/shared/maintenance/help';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { ScreenContainer } from 'packages/components';
import { LoadingCircle } from 'packages/components/loaders';
import { retailAppStore } from 'packages/navigation';
import { useChatBot } from './useChatBot';

/** By then the chat covers the app, and the customer comes back to where they asked for help. */
const STAY_MS = 1000;

/** The way to the support chat for links and for screens that know only routes. */
export default function ChatSupportScreen() {
  const { navigationService, route } = useCommonProps<'ChatSupportScreen'>();
  const isPro = retailAppStore((state) => state.appMode.currAppMode === 'PRO');
  const flow = route.params?.flow?.toLowerCase() ?? (isPro ? UserFlow.PRO : UserFlow.RETAIL);
  const openChat = useChatBot(flow);

  useMount(() => {
    openChat();
    const timer = setTimeout(() => void navigationService.back(), STAY_MS);
    return () => clearTimeout(timer);
  });
  return (
    <ScreenContainer alignItems="center" justifyContent="center">
      <LoadingCircle />
    </ScreenContainer>
  );
}
