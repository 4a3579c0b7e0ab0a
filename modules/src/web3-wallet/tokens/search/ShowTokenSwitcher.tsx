/*
 * Draws a switch whose position comes from the token and changes only when that token does.
 * Showing a token goes straight to the exchange, while hiding one first asks in a bottom sheet,
 * unless the token is pinned. A message tells of success; a failure leaves the switch as it was.
 */
import { Switch } from 'modules/shared/controls/Switch';
import { K_TOKEN_STATE_PINNED, useMutateShowToken, type W3WToken } from 'modules/web3-wallet/core/public';
import { SheetMessage } from 'packages/components/SheetMessage';
import i18n, { useTranslation } from 'packages/i18n';
import { BottomSheetService, Button, SnackbarService } from 'packages/tessel-ui';
import { Keyboard } from 'react-native';
import { shortName } from '../shortName';

/** Shows a token in the wallet, or hides it. It follows what the exchange says, and not the finger. */
export function ShowTokenSwitcher({ token }: { token: W3WToken }) {
  const { mutateAsync, isPending } = useMutateShowToken();
  const { id, is_shown, state, blockchain } = token;
  // The symbol stands in only if the name is null or undefined; an empty name is kept.
  const name = shortName(token.name ?? token.symbol);
  const change = async () => {
    // Its row may be gone when the exchange has answered.
    const isDone = await mutateAsync({ id, show: !is_shown }).then(
      () => true,
      () => false,
    );
    // Nothing has to be turned back after a failure, as the switch never moved ahead of the
    // answer.
    if (!isDone) return;
    const about = { blockchain_name: blockchain.name, token_name: name };
    // Here is_shown is still the value from before the change: true means that the token has just
    // been hidden, and so picks the dark message.
    SnackbarService.show(
      is_shown
        ? { type: 'dark', description: i18n.t('web3.manage_token.hide_token.snackbar', about) }
        : { type: 'success', description: i18n.t('web3.manage_token.show_token.snackbar', about) },
    );
  };
  // Asks only before hiding a token that isn't pinned. Any way out of the sheet other than its
  // first button leaves the token shown.
  const press = async () => {
    if (!is_shown || state === K_TOKEN_STATE_PINNED) return void change();
    Keyboard.dismiss();
    if (await asksToHide(name)) await change();
  };
  return (
    <Switch
      value={is_shown}
      disabled={isPending}
      onChange={() => void press()}
      // Many have one name.
      accessibilityLabel={`${name}, ${blockchain.name}`}
    />
  );
}

/** Whether the customer wants a token out of their sight. */
const asksToHide = (name: string) =>
  BottomSheetService.ask<boolean>({
    // Only the submit button answers true. Cancelling just closes the sheet, which must not count
    // as a yes.
    renderContent: ({ close, answer }) => (
      <BottomSheetRemoveCustomToken name={name} onSubmit={() => answer(true)} onCancel={close} />
    ),
  });

type Props = { name: string; onSubmit: () => void; onCancel: () => void };

function BottomSheetRemoveCustomToken({ name: custom_token_symbol, onSubmit, onCancel }: Props) {
  const { t } = useTranslation();
  return (
    <SheetMessage
      title={t('web3.manage_token.hide.bottom_sheet.title', { custom_token_symbol })}
      text={t('web3.manage_token.hide.bottom_sheet.desc', { custom_token_symbol })}
    >
      <Button onPress={onSubmit}>{t('web3.manage_token.hide.bottom_sheet.cta1', { custom_token_symbol })}</Button>
      <Button variant="tertiary" onPress={onCancel}>
        {t('web3.manage_token.hide.bottom_sheet.cta2')}
      </Button>
    </SheetMessage>
  );
}
