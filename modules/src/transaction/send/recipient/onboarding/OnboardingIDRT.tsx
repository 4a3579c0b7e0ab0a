/*
 * Shows a guide of three pages in a modal, separately for sending and receiving. A mark in the
 * device's storage decides whether the guide is due; the prompt service then opens it and gets a
 * promise that lasts until the modal closes or the component goes. Only completing the pages
 * writes the mark, so leaving early brings the guide back another time.
 */
import type { SupportedCurrency } from 'modules/coins/public';
import { ModalHeader } from 'modules/shared/header/ModalHeader';
import { WalletOnboarding } from 'modules/shared/stories/WalletOnboarding';
import { Modal, ScreenContainer } from 'packages/components';
import { useTranslation } from 'packages/i18n';
import { usePrompt } from 'packages/prompts';
import { AppAsyncStorage } from 'packages/storage';
import { Box, Text } from 'packages/tessel-ui';
import { useEffect, useRef, useState } from 'react';
import { Onboarding2Icon, Onboarding3Icon, OnboardingIDRT1 } from './drawings';

type Story = { header: string; pages: [title: string, description: string][] };

/**
 * The order counts: each page takes the drawing at the same place in `drawings`. `satisfies`
 * checks the shape and still keeps "send" and "receive" as the only keys.
 */
const stories = {
  send: {
    header: 'send.header',
    pages: [
      ['send.onboarding.title_1', 'send.onboarding.desc_1'],
      ['send.onboarding.title_2', 'send.onboarding.desc_2'],
      ['send.onboarding.title_3', 'send.onboarding.desc_3'],
    ],
  },
  receive: {
    header: 'receive.header',
    pages: [
      ['receive.onboarding.title_1', 'receive.onboarding.desc_1'],
      ['receive.onboarding.title_2', 'receive.onboarding.desc_2'],
      ['receive.onboarding.title_3', 'receive.onboarding.desc_3'],
    ],
  },
} satisfies Record<string, Story>;
const drawings = [OnboardingIDRT1, Onboarding2Icon, Onboarding3Icon];

type Props = {
  transactionType: keyof typeof stories;
  wallet: Pick<SupportedCurrency, 'name'>;
  /** Runs when the customer leaves without having understood: they are told again the next time. */
  onClose: () => void;
};

/** Tells once on each device what rupiah are outside of Dovra. */
export function OnboardingIDRT({ transactionType, wallet, onClose }: Props) {
  const { t } = useTranslation();
  const [isNew, setNew] = useState(false);
  const [isVisible, setVisible] = useState(false);
  // Does nothing until the guide opens, so the cleanups below may call it at any time.
  const tellClosed = useRef(() => {});
  // Having seen the guide for sending doesn't hide the one for receiving.
  const key = `onboarding_wallet_idr_${transactionType}`;

  useEffect(() => {
    // When storage can't be read, `isNew` stays false and no guide appears.
    void AppAsyncStorage.get(key).then(
      (seen) => setNew(!seen),
      () => {},
    );
  }, [key]);
  usePrompt({
    kind: 'guide',
    isDue: isNew,
    open: () =>
      new Promise<void>((resolve) => {
        // Kept in a ref, so that the effects can settle the promise later. A second call changes
        // nothing, as a promise settles once.
        tellClosed.current = resolve;
        // It doesn't come again when the customer comes back from the next page.
        setNew(false);
        setVisible(true);
      }),
  });
  useEffect(() => {
    // The cleanup runs when `isVisible` turns false, and so covers leaving and completing alike.
    if (isVisible) return () => tellClosed.current();
  }, [isVisible]);
  // The page may go before the guide is drawn.
  useEffect(() => () => tellClosed.current(), []);

  const leave = () => {
    setVisible(false);
    onClose();
  };
  const complete = async () => {
    // Stored before the modal closes. If that fails, the guide stays, to be completed again or
    // left.
    await AppAsyncStorage.set(key, 'true');
    setVisible(false);
  };

  const { header, pages } = stories[transactionType];
  const title = t(header, { name: wallet.name, token: 'IDRT' });
  return (
    <Modal isVisible={isVisible} onBackButtonPress={leave} label={title} style={{ margin: 0 }}>
      <ScreenContainer>
        <Box>
          <ModalHeader onClose={leave} />
          <Box
            position="absolute"
            top={16}
            bottom={0}
            left={56}
            right={56}
            justifyContent="center"
            pointerEvents="none"
          >
            <Text fontFamily="Inter-SemiBold" textAlign="center" numberOfLines={1}>
              {title}
            </Text>
          </Box>
        </Box>
        <WalletOnboarding
          data={pages.map(([title, description], page) => {
            // The `!` holds as long as there are as many drawings as pages, three of each now.
            const Drawing = drawings[page]!;
            return { title: t(title), description: t(description), image: <Drawing /> };
          })}
          onComplete={() => void complete().catch(() => {})}
        />
      </ScreenContainer>
    </Modal>
  );
}
