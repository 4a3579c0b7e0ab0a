/*
 * Draws a notice as a bordered card whose title row opens and closes it. The card keeps no state:
 * a press calls onToggle, and the parent answers with a new isOpen, which turns the chevron and
 * adds the text. That lets a parent open several cards together. The text is a second target,
 * which opens the url in a web view where there is one.
 */
import { openWebViewScreen } from 'packages/components/links';
import { ChevronDown, ChevronUp } from 'packages/icons';
import { Box, Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';

type Props = {
  title: string;
  content: string;
  /** "general" only informs; every other type is a warning. */
  type?: string;
  /** Where a press on the text leads; without one it closes the card. */
  url?: string;
  isOpen: boolean;
  onToggle: () => void;
  /**
   * Counts only while the card is open; closed, the title row with its own least height of 44
   * decides.
   */
  minHeight?: number;
};

/** A notice of one line; a press shows the rest. */
export function InAppAnnouncementCard({ title, content, type, url, isOpen, onToggle, minHeight = 120 }: Props) {
  const { colors } = useTheme();
  // First the ground, then the colour of the border and of the strip at the edge. A missing type
  // isn't 'general' either, and so gets the danger pair.
  const [fill, line] =
    type === 'general' ? (['subduedWarning', 'alertWarning'] as const) : (['subduedDanger', 'alertDanger'] as const);
  const Chevron = isOpen ? ChevronUp : ChevronDown;
  return (
    <Box
      flexDirection="row"
      borderRadius="s"
      borderWidth={1}
      bg={fill}
      borderColor={line}
      style={isOpen && { minHeight }}
    >
      <Box width={4} my="s" bg={line} style={{ borderTopRightRadius: 2, borderBottomRightRadius: 2 }} />
      <Box flex={1} px="s">
        <TouchableOpacity
          flexDirection="row"
          alignItems="center"
          gap="xs"
          minHeight={44}
          aria-expanded={isOpen}
          testID="btn-show-notif"
          onPress={onToggle}
        >
          <Text flex={1} variant="label12" fontFamily="Inter-SemiBold">
            {title}
          </Text>
          <Chevron width={16} height={16} color={colors.inkPrimary} aria-hidden />
        </TouchableOpacity>
        {isOpen && (
          <TouchableOpacity pb="s" onPress={url ? () => void openWebViewScreen(url) : onToggle}>
            <Text variant="label12">{content}</Text>
          </TouchableOpacity>
        )}
      </Box>
    </Box>
  );
}
