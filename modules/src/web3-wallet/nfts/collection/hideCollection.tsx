/*
 * Opens a bottom sheet with one switch that hides or shows a collection. A press sends the
 * opposite of the current is_shown, closes the sheet whatever the outcome, and shows a snackbar on
 * success. The callback given to the mutation leads back to the home's second tab if the
 * collection's screen is still in view.
 */
import { SwitchRow } from 'modules/shared/header/SwitchRow';
import { useMutateShowNFT, type W3WNftCollection } from 'modules/web3-wallet/core/public';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { BottomSheetService, Box, SnackbarService, Text } from 'packages/tessel-ui';

type Props = { collection: W3WNftCollection; close: () => void };

/** Asks whether a collection stands in the gallery. */
export const hideCollection = (collection: W3WNftCollection) =>
  void BottomSheetService.show({
    renderContent: ({ close }) => <BottomSheetHiddenCollection collection={collection} close={close} />,
  });

/**
 * The switch stands for hiding, so it is on when is_shown is false, and it is disabled while a
 * change is pending.
 */
function BottomSheetHiddenCollection({ collection, close }: Props) {
  const { t } = useTranslation();
  const nft = collection.name || t('web3.nft.unnamed.label');
  const { mutateAsync, isPending } = useMutateShowNFT(async () => {
    // The collection has its place elsewhere now. Who has gone on meanwhile stays where they are.
    if (!navigationService.isInView('W3WNFTCollectionScreen')) return;
    await navigationService.reset('W3WMainScreen', { screen: 'W3WHomeTabScreen', params: { index: 1 } });
  });
  const change = async () => {
    // An is_shown of true gives false here, which is the hiding case and the dark snackbar.
    const show = !collection.is_shown;
    // Both outcomes become a boolean, so a failed call doesn't throw past this point and the sheet
    // still closes.
    const isDone = await mutateAsync({ id: collection.id, show }).then(
      () => true,
      () => false,
    );
    close();
    if (!isDone) return;
    SnackbarService.show(
      show
        ? { type: 'success', description: t('web3.nft.shown.snackbar', { nft }) }
        : { type: 'dark', description: t('web3.nft.hidden.snackbar', { nft }) },
    );
  };
  return (
    <Box pb="m">
      <Text variant="h3" textAlign="center" numberOfLines={2} px="m" pb="s" accessibilityRole="header">
        {nft}
      </Text>
      <SwitchRow
        title={t('web3.nft.hide.bottom_sheet.toggle')}
        isOn={!collection.is_shown}
        disabled={isPending}
        onPress={() => void change()}
        testID="switch-hide-collection"
      />
    </Box>
  );
}
