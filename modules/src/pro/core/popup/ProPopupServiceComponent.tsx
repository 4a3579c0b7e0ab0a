import { CheckCircleFilled } from 'packages/icons/CheckCircleFilled';
import { Warning } from 'packages/icons/Warning';
import { Topmost } from 'packages/platform/layer/topmost';
import { OverWindow } from 'packages/platform/overWindow';
import { Box, Text, useTheme } from 'packages/tessel-ui';
import { freePlace, whenControlsCome } from 'packages/tessel-ui/snackbar/controlsInView';
import { useCallback, useEffect, useImperativeHandle, useState } from 'react';
import { AccessibilityInfo, Dimensions, Pressable } from 'react-native';
import Animated from 'react-native-reanimated';
import { type ProPopupOptions, ProPopupService } from './ProPopupService';

const STAY_MS = 3000;
const FADE_MS = 750;

/** As tall as a message of two lines with its icon. */
const HEIGHT = 96;
const MARGIN = 12;

type Popup = ProPopupOptions & { isLeaving: boolean; bottom: number };

/** In the middle, or above what can be pressed there: the next order must not end on what was said about the last one. */
function middle() {
  const { height } = Dimensions.get('window');
  return height - freePlace(height / 2, HEIGHT, MARGIN);
}

/** Where the answers of the Pro area appear, one at a time. */
export default function ProPopupServiceComponent() {
  const { colors } = useTheme();
  const [popup, setPopup] = useState<Popup>();

  const leave = useCallback(() => setPopup((last) => last && { ...last, isLeaving: true }), []);

  useImperativeHandle(
    ProPopupService.setProPopup,
    () => ({
      show: (options) => {
        setPopup({ ...options, isLeaving: false, bottom: middle() });
        AccessibilityInfo.announceForAccessibility(options.text ?? '');
      },
      closePopup: leave,
      closeComponent: () => setPopup(undefined),
    }),
    [leave],
  );

  // Each new state has its own timer, so the end of an old message never hides the next one.
  useEffect(() => {
    if (!popup) return;
    const { isLeaving, duration = STAY_MS } = popup;
    if (!isLeaving && duration === 0) return;
    const timer = isLeaving ? setTimeout(setPopup, FADE_MS, undefined) : setTimeout(leave, duration);
    return () => clearTimeout(timer);
  }, [popup, leave]);

  const isShown = popup !== undefined;
  useEffect(() => {
    if (!isShown) return;
    return whenControlsCome(() => {
      const bottom = middle();
      setPopup((last) => (last && last.bottom !== bottom ? { ...last, bottom } : last));
    });
  }, [isShown]);

  if (!popup) return null;
  const { text, iconType, withPortal = false, isLeaving, bottom } = popup;
  const message = (
    <Animated.View
      role="alert"
      // Whoever presses beside it means what lies there.
      pointerEvents={isLeaving ? 'none' : 'box-none'}
      style={{
        position: 'absolute',
        left: 0,
        right: 0,
        bottom,
        alignItems: 'center',
        opacity: isLeaving ? 0 : 1,
        animationName: { from: { opacity: 0 } },
        animationDuration: FADE_MS / 2,
        animationTimingFunction: 'ease-in',
        transitionProperty: 'opacity',
        transitionDelay: isLeaving ? FADE_MS / 2 : 0,
        transitionDuration: FADE_MS / 2,
        transitionTimingFunction: 'ease-out',
      }}
    >
      <Pressable onPress={leave} style={{ maxWidth: '90%' }}>
        <Box alignItems="center" borderRadius="s" px="m" py={14} style={{ backgroundColor: '#626363' }}>
          {iconType === 'check' && <CheckCircleFilled color={colors.staticLight} checkColor={colors.staticDark} />}
          {iconType === 'warning' && <Warning color={colors.staticLight} warnColor={colors.staticDark} />}
          <Text variant="label12" color="staticLight" textAlign="center" mt={iconType ? 'xs' : 'none'}>
            {text}
          </Text>
        </Box>
      </Pressable>
    </Animated.View>
  );
  return withPortal ? (
    <Topmost>
      <OverWindow>{message}</OverWindow>
    </Topmost>
  ) : (
    message
  );
}
