import { useNavigation, useRoute } from '@react-navigation/native';
import { StatusBar } from 'packages/components';
import { getHeaderHeight } from 'packages/components/headerHeight';
import { useTranslation } from 'packages/i18n';
import { Back, Close } from 'packages/icons';
import { navigationService } from 'packages/navigation';
import { Box, IconButton, Text, useTheme } from 'packages/tessel-ui';
import type { BoxProps } from 'packages/tessel-ui/Box';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getReadibilityColor } from '../cards/getReadibilityColor';

type Props = BoxProps & {
  title?: string;
  subtitle?: string;
  /** Take the place of the title and the subtitle. */
  children?: ReactNode;
  /** A raw colour for the title and the subtitle. */
  customFontColor?: string;
  onBack?: () => void;
  dontRenderBackButton?: boolean;
  showCloseButton?: boolean;
  onPressCloseButton?: () => void;
  dontRenderStatusBar?: boolean;
  /** The screen's container keeps clear of the status bar already. */
  isInsideScreenContainer?: boolean;
};

/** The header of a screen that draws its own. The background colour of its `style` decides on the colour of its texts. */
export function Header({
  title,
  subtitle,
  children,
  customFontColor,
  onBack,
  dontRenderBackButton = false,
  showCloseButton,
  onPressCloseButton,
  dontRenderStatusBar = false,
  isInsideScreenContainer = false,
  ...props
}: Props) {
  const { colors } = useTheme();
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  const canGoBack = useCanGoBack();
  const given = StyleSheet.flatten(props.style)?.backgroundColor;
  const background = typeof given === 'string' ? given : colors.canvasPrimary;
  const readable = getReadibilityColor(background, { colors });
  const color = customFontColor ?? readable;

  return (
    <Box {...props}>
      {!dontRenderStatusBar && <StatusBar backgroundColor={background} />}
      <Box
        alignItems="center"
        justifyContent="center"
        minHeight={getHeaderHeight(false)}
        mt={isInsideScreenContainer ? undefined : top}
      >
        {children ?? (
          <Box px={56}>
            {title ? (
              <Text
                accessibilityRole="header"
                fontFamily="Inter-SemiBold"
                variant="label14"
                textAlign="center"
                style={{ color }}
              >
                {title}
              </Text>
            ) : null}
            {subtitle ? (
              <Text variant="label12" textAlign="center" style={{ color }}>
                {subtitle}
              </Text>
            ) : null}
          </Box>
        )}
        {!dontRenderBackButton && canGoBack && (
          <IconButton
            testID="btn-back"
            accessibilityLabel={t('header.back.label')}
            containerProps={{ position: 'absolute', left: 8 }}
            onPress={() => (onBack ? onBack() : navigationService.back())}
          >
            <Back color={readable} />
          </IconButton>
        )}
        {showCloseButton && onPressCloseButton && (
          <IconButton
            accessibilityLabel={t('snackbar.button.close')}
            containerProps={{ position: 'absolute', right: 8 }}
            onPress={onPressCloseButton}
          >
            <Close color={readable} />
          </IconButton>
        )}
      </Box>
    </Box>
  );
}

/** A navigator answers for the screen on top: a first screen that is drawn again under another one must not believe it. */
function useCanGoBack(): boolean {
  const navigation = useNavigation();
  const { key } = useRoute();
  const isFirst = navigation.getState()?.routes[0]?.key === key;
  return isFirst ? Boolean(navigation.getParent()?.canGoBack()) : navigation.canGoBack();
}
