/*
 * Asks the customer to confirm a token that is not verified, and resolves to a boolean that the
 * caller awaits before going on. A verified token passes without a question. For the others a
 * bottom sheet offers to continue, or to look the contract up in a block explorer.
 */
import { joinTokenUrl } from 'modules/web3-wallet/core/public';
import { SheetMessage } from 'packages/components/SheetMessage';
import { useTranslation } from 'packages/i18n';
import { openBrowserView } from 'packages/platform/systemBrowser';
import { BottomSheetService, Button } from 'packages/tessel-ui';
import type { W3WSwapToken } from './swapTokens';

/** Whether the customer wants a token that nobody has looked at. A link that names one asks the same. */
export async function takesUnverifiedToken(token: W3WSwapToken): Promise<boolean> {
  if (token.is_swap_verified) return true;
  const isSure = await BottomSheetService.ask<boolean>({
    renderContent: ({ answer }) => <BottomSheetSwapUnverifiedToken token={token} onConfirm={() => answer(true)} />,
  });
  // Only the continue button gives an answer, and it is true; a sheet that ends without one counts
  // as a no.
  return isSure ?? false;
}

function BottomSheetSwapUnverifiedToken({ token, onConfirm }: { token: W3WSwapToken; onConfirm: () => void }) {
  const { t } = useTranslation();
  const { contract_address: address, blockchain } = token;
  // The link needs both the explorer's URL and the token's address, so the button is left out when
  // either is missing. Pressing it does not answer the question.
  const { token_explorer_url: explorer } = blockchain;
  return (
    <SheetMessage title={t('web3.swap.unverified.bottomsheet.title')} text={t('web3.swap.unverified.bottomsheet.desc')}>
      <Button onPress={onConfirm} testID="btn-ok-understand">
        {t('general.cta.continue')}
      </Button>
      {explorer && address && (
        <Button
          variant="secondary"
          onPress={() => void openBrowserView(joinTokenUrl(explorer, address))}
          testID="btn-blockchain-explorer"
        >
          {t('web3.swap.verify_token.cta')}
        </Button>
      )}
    </SheetMessage>
  );
}
