/*
 * Runs the practice trade as a page of four steps, with the step kept in the perps store, where
 * the order form and position list read it too. The panel's button moves it forward by one each
 * time until the last, where it leads to the verification instead. Each step decides where the
 * panel stands, what is dimmed and whether the header offers leaving or starting over. Finishing
 * also sets a stored flag, which starting over takes back. Leaving goes through a question first,
 * and the store is reset only once the page has been left.
 */
import { CommonActions } from '@react-navigation/native';
import { K_TRACKING_PERPS_CLICK_DEMO_COMPLETED, ProPopupService, usePerpsStore } from 'modules/pro/core/public';
import { DisabledArea } from 'modules/shared/controls/DisabledArea';
import { useBackWithin } from 'modules/shared/screen/useBackWithin';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { ScreenContainer } from 'packages/components';
import { SheetMessage } from 'packages/components/SheetMessage';
import { StyledScrollView } from 'packages/components/screen/themedLists';
import { CheckCircleFilled } from 'packages/icons';
import { usePrompt } from 'packages/prompts';
import { defaultKVStore } from 'packages/storage';
import { BottomSheetService, Box, Button, MarkedText, Text, TouchableOpacity } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import { type ComponentRef, useEffect, useRef, useState } from 'react';
import { Keyboard, type ScrollView } from 'react-native';
import { K_STORAGE_PERPS_DEMO_COMPLETED } from '../kyc/storageKeys';
import {
  K_PERPS_DEMO_CLOSE_POSITION_STEP,
  K_PERPS_DEMO_MONITORING_POSITION_STEP,
  K_PERPS_DEMO_PLACE_ORDER_STEP,
  K_PERPS_DEMO_START_VERIFICATION_STEP,
} from './constants';
import { PerpsDemoInstruction } from './PerpsDemoInstruction';
import { PerpsDemoPositionList } from './PerpsDemoPositionList';
import { PerpsDemoTradeOrder } from './PerpsDemoTradeOrder';

/**
 * These two reach the store without subscribing to it. The step outlives the screen, so it has to
 * be reset on purpose.
 */
const setStep = (step: number) => usePerpsStore.getState().demo.setStep(step);
const reset = () => usePerpsStore.getState().demo.reset();

/** A trade for practice: open a position, watch it, close it. Nothing of it is real, and nobody is asked for anything. */
export default function PerpsDemoTradeScreen() {
  const step = usePerpsStore(({ demo }) => demo.step);
  // The steps between these two, 2 and 3, are neither first nor last; several choices below rest
  // on that.
  const isFirst = step === K_PERPS_DEMO_PLACE_ORDER_STEP;
  const isLast = step === K_PERPS_DEMO_START_VERIFICATION_STEP;
  const page = useRef<ComponentRef<typeof ScrollView>>(null);
  const askToLeave = useExit();
  useWelcome();
  // What was said of one step is wrong in the next.
  // biome-ignore lint/correctness/useExhaustiveDependencies: with each step
  useEffect(ProPopupService.close, [step]);

  // What a step is about lies below the order; the position comes into the page with it.
  const showEnd = () => {
    // Runs on each change of layout or content size, because the position has no height yet at the
    // moment the step changes. In step 1 it does nothing, so the start of the form stays in view.
    if (!isFirst) page.current?.scrollToEnd({ animated: false });
  };
  // Takes back the completed flag as well, so the notice that reads it no longer counts the
  // practice as done. The page has been scrolled to its end by the earlier steps, hence the way
  // back to the top.
  const startOver = () => {
    Keyboard.dismiss();
    reset();
    defaultKVStore.set(K_STORAGE_PERPS_DEMO_COMPLETED, false);
    page.current?.scrollTo({ y: 0, animated: false });
  };
  return (
    <ScreenContainer testID="demo-trade-screen">
      <PerpsDemoHeader isLastStep={isLast} onPressAction={isLast ? startOver : askToLeave} />
      {!isFirst && <Instruction step={step} />}
      <StyledScrollView ref={page} flex={1} onContentSizeChange={showEnd} onLayout={showEnd}>
        {isFirst && <Instruction step={step} />}
        <Dimmed isDimmed={isLast} opacity={0.5}>
          <Dimmed isDimmed={!isFirst && !isLast} opacity={0.3}>
            <PerpsDemoTradeOrder />
          </Dimmed>
          <PerpsDemoPositionList />
        </Dimmed>
      </StyledScrollView>
    </ScreenContainer>
  );
}

/**
 * Used twice, one inside the other, and opacities multiply. In steps 2 and 3 only the order is
 * dimmed, to 0.3, and the position stays clear. In step 4 the outer one dims everything to 0.5
 * while the inner one is off; with both on, the order would sink to 0.15.
 */
type DimmedProps = { isDimmed: boolean; opacity: number; children: React.ReactNode };

/** Steps back while something else counts, for fingers, keys and screen readers alike. */
const Dimmed = ({ isDimmed, opacity, children }: DimmedProps) => (
  <Box opacity={isDimmed ? opacity : 1}>
    <DisabledArea disabled={isDimmed} dimmed={false}>
      {children}
    </DisabledArea>
  </Box>
);

/**
 * The screen picks the action and this header the words, both by whether it is the last step, so
 * the two must change together.
 */
type HeaderProps = { isLastStep: boolean; onPressAction: () => void };

function PerpsDemoHeader({ isLastStep, onPressAction }: HeaderProps) {
  const { t } = useCommonProps();
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      justifyContent="space-between"
      gap="s"
      minHeight={44}
      px="m"
      bg="subduedProduct"
    >
      <MarkedText
        flexShrink={1}
        variant="label12"
        i18nKey="pro.futures.demo_trading.status.label"
        marks={['plain', 'strong']}
      />
      <TouchableOpacity hitSlop={12} onPress={onPressAction} testID="btn-demo-action">
        <Text variant="label12" fontFamily="Inter-SemiBold" color="productPrimary">
          {t(
            isLastStep ? 'pro.futures.demo_trading.status_start_over.cta' : 'pro.futures.demo_trading.status_exit.cta',
          )}
        </Text>
      </TouchableOpacity>
    </Box>
  );
}

/**
 * Picks the words and the next move for a step. The screen puts it inside the scrolling page in
 * step 1 and above it afterwards, so that it stays in sight when the page jumps to its end.
 */
function Instruction({ step }: { step: number }) {
  const { colors, navigationService, t } = useCommonProps();
  const { logEvent } = useTracking();
  const next = t('pro.futures.demo_trading.monitoring_position.tooltip.cta');
  // Ends the practice. The flag is written here, on closing the position, and not on the way to
  // the verification, so it holds even for someone who leaves at the last step.
  const complete = () => {
    logEvent(K_TRACKING_PERPS_CLICK_DEMO_COMPLETED);
    setStep(K_PERPS_DEMO_START_VERIFICATION_STEP);
    defaultKVStore.set(K_STORAGE_PERPS_DEMO_COMPLETED, true);
    ProPopupService.show({ iconType: 'check', text: t('pro.futures.position_closed.success') });
  };
  if (step === K_PERPS_DEMO_MONITORING_POSITION_STEP) {
    return (
      <PerpsDemoInstruction
        title={t('pro.futures.demo_trading.monitoring_position.tooltip.title')}
        instruction={t('pro.futures.demo_trading.monitoring_position.tooltip.desc.new')}
        text={t('pro.futures.demo_trading.monitoring_position.tooltip.desc.new2')}
        button={next}
        onPress={() => setStep(K_PERPS_DEMO_CLOSE_POSITION_STEP)}
      />
    );
  }
  if (step === K_PERPS_DEMO_CLOSE_POSITION_STEP) {
    return (
      <PerpsDemoInstruction
        title={t('pro.futures.demo_trading.closing_position.tooltip.title')}
        instruction={t('pro.futures.demo_trading.step3.closing.desc')}
        button={next}
        onPress={complete}
      />
    );
  }
  if (step === K_PERPS_DEMO_START_VERIFICATION_STEP) {
    return (
      <PerpsDemoInstruction
        mark={<CheckCircleFilled width={20} height={20} color={colors.successPrimary} aria-hidden />}
        instruction={t('pro.futures.demo_trading.completed_success.title')}
        text={t('pro.futures.demo_trading.completed_success.desc')}
        button={t('pro.futures.demo_trading.completed_success.cta')}
        isWide
        onPress={() => void navigationService.navigate('PerpsKYCMainScreen')}
      />
    );
  }
  // Step 1, and also whatever number none of the cases above names.
  return (
    <PerpsDemoInstruction
      title={t('pro.futures.demo_trading.opening_position.tooltip.title')}
      instruction={t('pro.futures.demo_trading.step1.opening_position.tooltip.desc')}
      button={next}
      onPress={() => setStep(K_PERPS_DEMO_MONITORING_POSITION_STEP)}
    />
  );
}

/** Says once what this is. */
function useWelcome(): void {
  const { t } = useCommonProps();
  // Kept in the screen and not in storage, so the welcome comes again whenever the page is opened
  // anew, but not when the practice is started over.
  const [isNew, setIsNew] = useState(true);
  usePrompt({
    kind: 'guide',
    isDue: isNew,
    // No longer due from the moment it opens, so a later render doesn't ask for it a second time.
    open: () => {
      setIsNew(false);
      return BottomSheetService.show({
        renderContent: ({ close }) => (
          <SheetMessage
            title={t('pro.futures.demo_trading.welcome.title')}
            text={t('pro.futures.demo_trading.welcome.desc')}
          >
            <Button onPress={close}>{t('pro.futures.demo_trading.welcome.cta')}</Button>
          </SheetMessage>
        ),
      });
    },
  });
}

/** Who goes back is asked first, whatever way they go. */
function useExit() {
  // Returns the question for the header's button and also puts it before the back gesture. Leaving
  // takes two turns: the answer sets isLeaving, and the effect below goes back after the render
  // that has withdrawn the question. Going back straight from the button would meet the question
  // again.
  const { navigationService, t } = useCommonProps();
  const [isLeaving, setLeaving] = useState(false);
  const ask = () => {
    Keyboard.dismiss();
    void BottomSheetService.show({
      renderContent: ({ close }) => (
        <SheetMessage
          title={t('pro.futures.demo_trading.exit.bottomsheet.title')}
          text={t('pro.futures.demo_trading.exit.bottomsheet.desc')}
        >
          <Button onPress={close} testID="btn-demo-stay">
            {t('pro.futures.demo_trading.exit.bottomsheet.cta1')}
          </Button>
          <Button
            variant="text-button"
            onPress={() => {
              // The sheet is closed first, so that it doesn't remain above the page that comes
              // next.
              close();
              setLeaving(true);
            }}
            testID="btn-demo-leave"
          >
            {t('pro.futures.demo_trading.exit.bottomsheet.cta2')}
          </Button>
        </SheetMessage>
      ),
    });
  };
  // With undefined there is nothing left to hold back the navigation.
  useBackWithin(isLeaving ? undefined : ask);
  useEffect(() => {
    if (!isLeaving) return;
    // The reset waits until the way back is done; earlier, the page would jump to another step
    // while still in sight.
    void navigationService.back().then(() => {
      reset();
      // Whoever can't trade futures yet has nothing to do on their page.
      if (navigationService.isInView('PerpsTradeScreen')) void navigationService.dispatch(CommonActions.goBack());
    });
  }, [isLeaving, navigationService]);
  return ask;
}
