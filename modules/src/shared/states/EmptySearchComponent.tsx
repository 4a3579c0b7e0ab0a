/*
 * Tells that a search found nothing and, for customers who are logged in, can offer to request the
 * missing token. The offer opens a bottom sheet; once that reports success, a confirmation takes
 * the place of the button.
 */
import { useAuth } from 'packages/auth';
import { useTranslation } from 'packages/i18n';
import { CheckCircleFilled } from 'packages/icons';
import { BottomSheetService, Box, Button, Text } from 'packages/tessel-ui';
import { useState } from 'react';
import { RequestTokenBottomSheet } from './RequestTokenBottomSheet';

interface EmptySearchComponentProps {
  /**
   * Appears in the title and is handed to the request sheet as its value.
   */
  searchValue?: string;
  /**
   * Replaces the general explanation below the title.
   */
  emptyText?: string;
  /** Offers customers to ask for a token of this name. */
  showTokenRequest?: boolean;
}

/** In place of a list in which a search found nothing. */
export function EmptySearchComponent({
  searchValue = '',
  emptyText = '',
  showTokenRequest = false,
}: EmptySearchComponentProps) {
  const { t } = useTranslation();
  const { isLoggedIn } = useAuth();
  return (
    <Box m="xxl">
      <Text variant="label14" fontFamily="Inter-SemiBold" textAlign="center" testID="lbl-not-found">
        {t('wallet.search.not_found.title', { currency: searchValue })}
      </Text>
      <Text variant="label14" color="inkSecondary" textAlign="center" mb="s" testID="lbl-invalid-keyword">
        {emptyText || t('wallet.search.not_found.desc')}
      </Text>
      {/* Another search offers the request anew. */}
      {isLoggedIn && showTokenRequest && <TokenRequest key={searchValue} searchValue={searchValue} />}
    </Box>
  );
}

/**
 * A component of its own so that the `key` given above can discard its state: a request made for
 * one search is not shown as done for the next.
 */
function TokenRequest({ searchValue }: { searchValue: string }) {
  const { t } = useTranslation();
  // Undefined until the sheet reports success, then the text that it passed on. The confirmation
  // shows this text and not `searchValue`, as the two need not be equal.
  const [requested, setRequested] = useState<string>();

  if (requested !== undefined) {
    return (
      <Box flexDirection="row" alignItems="center" justifyContent="center" mt="s">
        <Text
          variant="label14"
          fontFamily="Inter-SemiBold"
          color="alertSuccess"
          mr="xxxs"
          flexShrink={1}
          testID="lbl-token-request"
        >
          {t('market.listing.request.label', { search_input: requested })}
        </Text>
        <CheckCircleFilled width={18} height={18} aria-hidden />
      </Box>
    );
  }
  // The sheet is handed to `BottomSheetService` and not rendered in place, so it reports back
  // through `setRequested`. If the search has changed by then, this instance is gone and the call
  // has no effect.
  const open = () =>
    BottomSheetService.show({
      renderContent: ({ close }) => (
        <RequestTokenBottomSheet close={close} value={searchValue} onSuccess={setRequested} />
      ),
    });
  return (
    <Button
      variant="secondary"
      textColor="productPrimary"
      textProps={{ variant: 'label14', fontFamily: 'Inter-SemiBold' }}
      onPress={open}
      testID="btn-open-request-token-bs"
    >
      {t('market.listing.request.cta', { search_input: searchValue })}
    </Button>
  );
}
