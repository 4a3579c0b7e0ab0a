/*
 * Shows a row of round story pictures that scrolls sideways, and at its end a circle that offers
 * to hide the row. What was seen and whether the row is hidden are both read from the device's
 * key-value store through subscriptions, so a mark saved on the story page or a tap in the sheet
 * redraws the row without any callback. A tap on a story hands it to the story page together with
 * whether it was already seen.
 */
import type { W3WStory } from 'modules/web3-wallet/core/public';
import { SheetMessage } from 'packages/components/SheetMessage';
import { StyledScrollView } from 'packages/components/screen/themedLists';
import { useTranslation } from 'packages/i18n';
import { Close } from 'packages/icons/Close';
import { navigationService } from 'packages/navigation';
import { defaultKVStore } from 'packages/storage';
import { BottomSheetService, Box, Button, Image, Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import { type ReactNode, useSyncExternalStore } from 'react';
import { areStoriesHidden, hideStories, inOrder, isSeen, keptMarks, marksIn } from './marks';
import { useQueryOnboardingStories } from './queries';

const SIZE = 56;

/** Short films about the web3 wallet, the unseen ones first, until somebody has had enough of them. */
export function OnboardingHighlightStories() {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { data: stories = [] } = useQueryOnboardingStories();
  // The subscription compares the kept text and only then is it parsed. `marksIn` builds a new
  // object each time, which as a snapshot would look like a change at every read and make React
  // render without end.
  const marks = marksIn(useSyncExternalStore(defaultKVStore.subscribe, keptMarks));
  const isHidden = useSyncExternalStore(defaultKVStore.subscribe, areStoriesHidden);
  // The list is empty while it loads or when the query has no data, and then the hide circle goes
  // too, since it would stand alone.
  if (isHidden || !stories.length) return null;

  // Whether the story is seen is fixed at the tap. The story page marks it as seen at its end, and
  // would otherwise no longer know if this was a first look or a repeat.
  const open = (story: W3WStory) =>
    void navigationService.navigate('W3WOnboardingStories', { stories: story, isOpened: isSeen(story, marks) });
  return (
    <StyledScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={{ paddingLeft: 16 }}>
      {inOrder(stories, marks).map((story) => (
        <Circle key={story.id} title={story.title} isNew={!isSeen(story, marks)} onPress={() => open(story)}>
          <Image source={story.icon.url} width={SIZE} height={SIZE} />
        </Circle>
      ))}
      <Circle title={t('web3.tutorials.hide.story')} onPress={askToHide}>
        <Box width={SIZE} height={SIZE} bg="canvasSecondary" alignItems="center" justifyContent="center">
          <Close width={24} height={24} color={colors.inkTertiary} />
        </Box>
      </Circle>
    </StyledScrollView>
  );
}

type CircleProps = { title: string; isNew?: boolean; onPress: () => void; children: ReactNode };

/**
 * The ring carries the difference: coloured for an unseen story, grey for a seen one. The hide
 * circle leaves `isNew` out and so gets the grey one.
 */
const Circle = ({ title, isNew = false, onPress, children }: CircleProps) => (
  <TouchableOpacity width={72} mr="xs" alignItems="center" onPress={onPress} accessibilityLabel={title}>
    <Box borderWidth={1.5} borderColor={isNew ? 'productPrimary' : 'borderSecondary'} borderRadius="full" p={3}>
      <Box borderRadius="full" overflow="hidden">
        {children}
      </Box>
    </Box>
    <Text variant="label12" textAlign="center" numberOfLines={2} mt="xxs">
      {title}
    </Text>
  </TouchableOpacity>
);

/**
 * Only opens the question; nothing is stored until the first button of the sheet is pressed.
 */
const askToHide = () =>
  void BottomSheetService.show({ renderContent: ({ close }) => <BottomSheetCloseOnboardingStories close={close} /> });

function BottomSheetCloseOnboardingStories({ close }: { close: () => void }) {
  const { t } = useTranslation();
  const hide = () => {
    // The stored flag alone removes the row, which listens to it. The second button only closes
    // the sheet and leaves the flag as it was.
    hideStories();
    close();
  };
  return (
    <SheetMessage title={t('web3.tutorials.hide.bottom_sheet.title')} text={t('web3.tutorials.hide.bottom_sheet.desc')}>
      <Button onPress={hide}>{t('web3.tutorials.hide.bottom_sheet.cta1')}</Button>
      <Button variant="secondary" onPress={close}>
        {t('web3.manage_token.hide.bottom_sheet.cta2')}
      </Button>
    </SheetMessage>
  );
}
