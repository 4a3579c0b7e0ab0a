/*
 * Shows a sheet about limit orders and remembers per side that it was seen. The hook reads the
 * stored flag, registers the sheet with the prompts as long as it is due, and also hands out
 * showOnboarding for opening it by hand. Both ways go through the same function, so dismissing the
 * sheet sets the flag either way.
 */
import { SheetMessage } from 'packages/components/SheetMessage';
import { useTranslation } from 'packages/i18n';
import { usePrompt } from 'packages/prompts';
import { defaultKVStore } from 'packages/storage';
import { BottomSheetService, Box, Button, MarkedText, Text } from 'packages/tessel-ui';
import { useState } from 'react';
import { Keyboard } from 'react-native';
import type { LimitOrderSide } from '../api';
import { TargetPicture } from './TargetPicture';

/** Kept for the device, whoever uses it. */
const K_STORAGE_HAS_SEEN = { buy: 'has_seen_buy_limit_order', sell: 'has_seen_sell_limit_order' };

/** Explains limit orders at the first visit of each side, and whenever the customer asks. */
export function useLimitOrderOnboarding(side: LimitOrderSide) {
  // Read once at mount, so the hasSeen that is returned doesn't change when the sheet is dismissed
  // later.
  const [hasSeen] = useState(() => defaultKVStore.getString(K_STORAGE_HAS_SEEN[side]) === 'true');
  const showOnboarding = () => {
    Keyboard.dismiss();
    return BottomSheetService.show({
      renderContent: ({ close }) => <LimitOrderOnboardingBottomSheet tradeType={side} closeBottomSheet={close} />,
      // The flag is written on this callback, not when the sheet opens.
      onCancelCallback: () => defaultKVStore.set(K_STORAGE_HAS_SEEN[side], 'true'),
    });
  };
  // Starts from the stored flag: a side that was seen is never due.
  const [isOpened, setIsOpened] = useState(hasSeen);
  usePrompt({
    kind: 'guide',
    isDue: !isOpened,
    // Marks the prompt as no longer due before the sheet opens, so it isn't offered again during
    // this mount.
    open: () => {
      setIsOpened(true);
      return showOnboarding();
    },
  });
  return { hasSeen, showOnboarding };
}

type Props = { tradeType: LimitOrderSide; closeBottomSheet: () => void };

export function LimitOrderOnboardingBottomSheet({ tradeType, closeBottomSheet }: Props) {
  const { t } = useTranslation();
  return (
    <SheetMessage
      image={<TargetPicture side={tradeType} />}
      title={t(`limit_${tradeType}.onboard.title`)}
      detail={
        <Box mt="m" gap="xs">
          <Bullet>
            <Text color="inkSecondary">{t(`limit_${tradeType}.onboard.desc_1`)}</Text>
          </Bullet>
          <Bullet>
            <MarkedText
              color="inkSecondary"
              i18nKey={`limit_${tradeType}.onboard.desc_2`}
              marks={['plain', 'strong']}
            />
          </Bullet>
        </Box>
      }
    >
      <Button testID="btn-start-making-order" onPress={closeBottomSheet}>
        {t('limit_buy.onboard.cta')}
      </Button>
    </SheetMessage>
  );
}

const Bullet = ({ children }: { children: React.ReactNode }) => (
  <Box flexDirection="row" gap="xs">
    <Text color="inkTertiary" aria-hidden>
      •
    </Text>
    <Box flex={1}>{children}</Box>
  </Box>
);
