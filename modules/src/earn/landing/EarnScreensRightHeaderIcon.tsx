/*
 * Puts a help button in the header that opens the onboarding sheet. The same sheet is also
 * registered as a guide prompt, which is due as long as a flag in the key-value store is not set.
 */
import { useTranslation } from 'packages/i18n';
import { HelpOutline } from 'packages/icons';
import { usePrompt } from 'packages/prompts';
import { defaultKVStore } from 'packages/storage';
import { BottomSheetService, IconButton, useTheme } from 'packages/tessel-ui';
import { EarnOnBoardingBottomsheet } from './EarnOnBoardingBottomsheet';

/** Kept for the device: it stays when the customer leaves. */
const K_EARN_HAS_SEEN_EARN_PRODUCT_SCREEN = 'has_seen_earn_product_screen';

/**
 * Shared by the prompt and the button. The prompt gets the result back, while the button drops it.
 */
const explain = () => BottomSheetService.show({ renderContent: EarnOnBoardingBottomsheet });

/** Tells what earn is: once by itself, and whenever it is pressed. */
export function EarnScreensRightHeaderIcon() {
  const { t } = useTranslation();
  const { colors } = useTheme();
  usePrompt({
    kind: 'guide',
    isDue: !defaultKVStore.getBoolean(K_EARN_HAS_SEEN_EARN_PRODUCT_SCREEN),
    open: () => {
      // Set before the sheet is shown, so the guide counts as seen however the sheet is closed. A
      // press on the button leaves the flag alone.
      defaultKVStore.set(K_EARN_HAS_SEEN_EARN_PRODUCT_SCREEN, true);
      return explain();
    },
  });
  return (
    <IconButton
      variant="icon-20"
      accessibilityLabel={t('earn.onboarding.help')}
      onPress={() => void explain()}
      testID="btn-earn-help"
    >
      <HelpOutline width={20} height={20} color={colors.inkPrimary} />
    </IconButton>
  );
}
