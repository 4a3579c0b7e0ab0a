/*
 * Sends the customer to an e-wallet's payment page outside the app and waits for their return. A
 * press on the button opens the link; once that has worked, a second part appears that offers the
 * way home and listens for the end of the payment. From then on a message about a deposit, a
 * return to the app or a press on that second button leads to `goHome`.
 */
import { MoneyImage } from 'modules/shared/pictures/MoneyImage';
import { ScreenContainer } from 'packages/components';
import { StyledScrollView } from 'packages/components/screen/themedLists';
import { useTranslation } from 'packages/i18n';
import { openBrowserView } from 'packages/platform/systemBrowser';
import { Box, Button, Text } from 'packages/tessel-ui';
import { useState } from 'react';
import { useDepositHeader } from '../../useDepositHeader';
import { useListenEWalletPayment } from '../useListenEWalletPayment';
import type { CheckoutProps } from './CheckoutPage';

/** The payment page in a tab of its own, for browsers; whoever comes back from there has paid or doesn't want to. */
export function CheckoutTab({ link, goHome }: CheckoutProps) {
  const { t } = useTranslation();
  // Isn't set back, so the way home remains while the customer may open the page again.
  const [isOpened, setIsOpened] = useState(false);
  useDepositHeader();
  // A failed opening changes nothing on the screen, and the button can be pressed again.
  const open = () =>
    openBrowserView(link).then(
      () => setIsOpened(true),
      () => {},
    );
  return (
    <ScreenContainer safeAreaTop={false}>
      <StyledScrollView
        contentContainerStyle={{ flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 16 }}
      >
        <MoneyImage />
        <Text variant="h2" textAlign="center" accessibilityRole="header" mt="xl">
          {t('deposit.checkout.title')}
        </Text>
        <Text variant="label14" color="inkSecondary" textAlign="center" mt="xs">
          {t('deposit.checkout.desc')}
        </Text>
      </StyledScrollView>
      <Box px="m" py="s">
        <Button onPress={() => void open()} testID="btn-open-checkout">
          {t('deposit.checkout.cta')}
        </Button>
        {isOpened && <ComeBack onReturn={goHome} />}
      </Box>
    </ScreenContainer>
  );
}

/** Listens from the press on: until then, other tabs have nothing to do with the payment. */
function ComeBack({ onReturn }: { onReturn: () => void }) {
  const { t } = useTranslation();
  // Hooks can't be called under a condition, so the listening lives in a component that is mounted
  // once the page has opened.
  useListenEWalletPayment(onReturn);
  return (
    <Button variant="text-button" mt="xs" onPress={onReturn} testID="btn-home">
      {t('error.button.back_to_home')}
    </Button>
  );
}
