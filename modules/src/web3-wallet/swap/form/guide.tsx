/*
 * Explains swaps in a bottom sheet, which opens by itself for a customer who hasn't answered it
 * and again whenever the help button is pressed. A flag in the key-value store remembers the
 * answer between visits. Each button of the sheet sets that flag before closing, and so does the
 * back press.
 */
import { openWebViewScreen } from 'packages/components';
import { SheetMessage } from 'packages/components/SheetMessage';
import { K_LINK_WEB3_SWAP_GUIDE_BY_LANG } from 'packages/config/constants';
import { useTranslation } from 'packages/i18n';
import { HelpOutline } from 'packages/icons/HelpOutline';
import { usePrompt } from 'packages/prompts';
import { defaultKVStore } from 'packages/storage';
import { BottomSheetService, Button, IconButton, useTheme } from 'packages/tessel-ui';
import { useState } from 'react';

const K_STORAGE_WEB3_HAS_CLOSED_ONBOARDING_SWAP = 'WEB3_HAS_CLOSED_ONBOARDING_SWAP';

const putAway = () => defaultKVStore.set(K_STORAGE_WEB3_HAS_CLOSED_ONBOARDING_SWAP, true);

export const showOnboardingSwap = () =>
  BottomSheetService.show({
    onBackPress: putAway,
    renderContent: ({ close }) => <BottomSheetOnboardingSwap close={close} />,
  });

/** Explains swaps: once by itself, until the customer has answered it, and whenever it is pressed. */
export function SwapOnboardingButton() {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // The store is read once, when the button mounts; setting the flag later doesn't change this
  // state by itself.
  const [isNew, setIsNew] = useState(() => !defaultKVStore.getBoolean(K_STORAGE_WEB3_HAS_CLOSED_ONBOARDING_SWAP));
  // Once the sheet's promise resolves, the guide is no longer due on this screen. Whether it comes
  // back at the next mount depends on the stored flag alone.
  usePrompt({ kind: 'guide', isDue: isNew, open: () => showOnboardingSwap().then(() => setIsNew(false)) });
  return (
    <IconButton
      variant="icon-20"
      onPress={() => void showOnboardingSwap()}
      accessibilityLabel={t('web3.swap.bottom_sheet.title')}
      testID="btn-swap-info"
    >
      <HelpOutline width={20} height={20} color={colors.inkTertiary} />
    </IconButton>
  );
}

function BottomSheetOnboardingSwap({ close }: { close: () => void }) {
  const { t, i18n } = useTranslation();
  const leave = () => {
    putAway();
    close();
  };
  // Puts the guide away first, so the sheet is told to close before the web page opens.
  const learnMore = () => {
    leave();
    void openWebViewScreen(K_LINK_WEB3_SWAP_GUIDE_BY_LANG[i18n.language]);
  };
  return (
    <SheetMessage title={t('web3.swap.bottom_sheet.title')} text={t('web3.swap.bottom_sheet.desc')}>
      <Button onPress={leave} testID="btn-ok-understand">
        {t('web3.swap.bottom_sheet.confirmation.cta1')}
      </Button>
      <Button variant="text-button" onPress={learnMore} testID="btn-learn-morer">
        {t('web3.swap.bottom_sheet.learn_more.cta2')}
      </Button>
    </SheetMessage>
  );
}
