/*
 * Shows a one-field form and posts the typed name through `useMutateRequestToken`. When the post
 * succeeds, `onSuccess` gets the name first, then a snackbar confirms it and the sheet closes.
 * When it fails, the sheet closes with neither of these.
 */
import { useTranslation } from 'packages/i18n';
import { Box, Button, SnackbarService, Text } from 'packages/tessel-ui';
import { useState } from 'react';
import { RetailTextInput } from '../form/RetailTextInput';
import { useMutateRequestToken } from './useMutateRequestToken';

interface RequestTokenBottomSheetProps {
  close: () => void;
  onSuccess?: (tokenName: string) => void;
  value?: string;
}

/** The content of a sheet in which a customer asks for a token that we do not list. */
export function RequestTokenBottomSheet({ close, onSuccess, value = '' }: RequestTokenBottomSheetProps) {
  const { t } = useTranslation();
  // `value` seeds the field at mount only; a later change of the prop does not replace what the
  // customer has typed.
  const [tokenName, setTokenName] = useState(value);
  const { mutateAsync, isPending } = useMutateRequestToken();

  const send = async () => {
    try {
      await mutateAsync({ tokenName });
    } catch {
      // The request itself has told the customer what went wrong.
      close();
      // Without this return a refused request would go on to `onSuccess` and the success message.
      return;
    }
    onSuccess?.(tokenName);
    SnackbarService.show({
      type: 'success',
      description: t('market.listing.request.snackbar.success', { search_input: tokenName }),
    });
    close();
  };

  return (
    <Box p="m">
      <Text variant="h3" fontFamily="NeueHaasDisplay-Mediu" textAlign="center" accessibilityRole="header">
        {t('market.listing.request_popup.title')}
      </Text>
      <Box my="m">
        <RetailTextInput
          value={tokenName}
          onChangeText={setTokenName}
          accessibilityLabel={t('market.listing.request_popup.title')}
          returnKeyType="done"
        />
      </Box>
      <Button disabled={!tokenName} loading={isPending} onPress={() => void send()}>
        {t('market.listing.request_popup.cta')}
      </Button>
    </Box>
  );
}
