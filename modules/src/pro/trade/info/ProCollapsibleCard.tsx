import { useTranslation } from 'packages/i18n';
import { ChevronUp } from 'packages/icons/ChevronUp';
import { Box, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import { type ReactNode, useState } from 'react';
import Animated from 'react-native-reanimated';

const MS = 200;

type Props = {
  /** Stays when the rest is put away. */
  header: ReactNode;
  children: ReactNode;
  /** The height of the part that can be put away. */
  height: number;
  testID?: string;
};

/** What is put away goes on where it was, and is out of reach. */
export function ProCollapsibleCard({ header, children, height, testID }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const [isOpen, setIsOpen] = useState(true);
  return (
    <>
      <Box flexDirection="row" alignItems="center" borderBottomWidth={1} borderColor="borderSecondary">
        {/* Tabs have the same line below them. */}
        <Box flex={1} mb={-1}>
          {header}
        </Box>
        <TouchableOpacity
          mx="m"
          p={2}
          bg="canvasSecondary"
          borderRadius="xxs"
          hitSlop={14}
          accessibilityLabel={t(isOpen ? 'pro.chart.collapse.label' : 'pro.chart.expand.label')}
          accessibilityState={{ expanded: isOpen }}
          onPress={() => setIsOpen(!isOpen)}
          testID={testID}
        >
          <Animated.View
            style={{
              transform: [{ rotate: isOpen ? '0deg' : '180deg' }],
              transitionProperty: 'transform',
              transitionDuration: MS,
            }}
          >
            <ChevronUp width={16} height={16} color={colors.inkPrimary} />
          </Animated.View>
        </TouchableOpacity>
      </Box>
      <Animated.View
        style={{
          height: isOpen ? height : 0,
          overflow: 'hidden',
          transitionProperty: 'height',
          transitionDuration: MS,
        }}
        aria-hidden={!isOpen}
        {...(!isOpen && { inert: true, pointerEvents: 'none' })}
      >
        <Box height={height}>{children}</Box>
      </Animated.View>
    </>
  );
}
