/*
 * Plays a row of full-screen stories, with `page` as the one state that everything follows. Taps,
 * the arrow button and the timer of `useStoryProgress` change it; the strip of films, the bars and
 * the label of the button are derived from it. The timer moves on from every page but the last,
 * where the end of the film itself, reported by `LottieStory`, calls `finish`. Films may still be
 * loading, since each page carries its own query state.
 */
import { useGoBackOrHome } from 'modules/shared/screen/useGoBackOrHome';
import { FocusAwareStatusBar } from 'packages/components/screen/StatusBar';
import { useTranslation } from 'packages/i18n';
import { Check, Close } from 'packages/icons';
import { Box, IconButton, Pressable, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import { useColumnWidth } from 'packages/utils/useColumnWidth';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ArrowRightIcon } from './ArrowRightIcon';
import type { StoryPage } from './getJSONWithDuration';
import { InstagramStoryPagination } from './InstagramStoryPagination';
import { LottieStory } from './LottieStory';
import { useStoryProgress } from './useStoryProgress';

type Props = {
  lottieQueryData: StoryPage[];
  initialPage?: number;
  /** After the last page; without it the screen is left. */
  onFinish?: () => void;
  /**
   * Also called for the first page at mount and after a step back.
   */
  onNextPage?: (page: number, isLastPage: boolean) => void;
};

/** Films that fill the screen and follow each other by themselves, or at a tap on the side to go to. */
export function LottieStoriesSlider({ lottieQueryData, initialPage = 0, onFinish, onNextPage }: Props) {
  const { colors } = useTheme();
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  const width = useColumnWidth();
  const leave = useGoBackOrHome();
  // `onFinish` replaces only the regular end; the close button calls `leave` in either case.
  const finish = onFinish ?? leave;

  const [page, setPage] = useState(initialPage);
  const lastPage = lottieQueryData.length - 1;
  const isLastPage = page === lastPage;
  // On the last page this finishes instead of counting on, so `page` stays within the list.
  const toNext = () => (isLastPage ? finish() : setPage(page + 1));
  const toPrevious = () => setPage(Math.max(0, page - 1));
  // The timer stops at the last page: with three pages, page 2 gives min(2, 3) = 2 and the state
  // does not change. While a film is missing its data is undefined, so the hook counts its
  // fallback time and starts again when the film arrives.
  const progress = useStoryProgress(page, lottieQueryData[page]?.data, () => setPage(Math.min(lastPage, page + 1)));

  // biome-ignore lint/correctness/useExhaustiveDependencies: told of changes only, whoever listens
  useEffect(() => onNextPage?.(page, isLastPage), [page, isLastPage]);

  // The order of the layers matters. The two tap areas come first and lie beneath the films, and
  // the boxes above them use "box-none" so that presses fall through. The strip holds all pages
  // side by side and is shifted by whole widths: page 2 at a width of 400 gives -800.
  return (
    <Box flex={1} bg="staticDark" overflow="hidden">
      <FocusAwareStatusBar backgroundColor={colors.staticDark} />
      <Box flexDirection="row" style={StyleSheet.absoluteFill}>
        <Pressable width="30%" onPress={toPrevious} accessibilityLabel={t('stories.previous.label')} />
        <Pressable flex={1} onPress={toNext} accessibilityLabel={t('stories.next.label')} />
      </Box>
      <Box
        flexDirection="row"
        pointerEvents="box-none"
        style={[StyleSheet.absoluteFill, { transform: [{ translateX: -page * width }] }]}
      >
        {lottieQueryData.map(({ data, isLoading, isError }, index) => (
          <Box key={index} width={width} justifyContent="center" pointerEvents="box-none" aria-hidden={index !== page}>
            <LottieStory
              json={data?.json}
              isLoading={isLoading}
              isError={isError}
              isActive={index === page}
              isLastIndex={index === lastPage}
              onFinish={finish}
            />
          </Box>
        ))}
      </Box>
      <Box pointerEvents="box-none" style={{ paddingTop: top + 40 }}>
        <InstagramStoryPagination progress={progress} totalPages={lottieQueryData.length} />
        <IconButton
          variant="icon-20"
          alignSelf="flex-end"
          mt="xl"
          mr="s"
          hitSlop={20}
          highlightColor="inkProOutline"
          onPress={leave}
          accessibilityLabel={t('general.label.close')}
        >
          <Close width={20} height={20} color={colors.staticLight} />
        </IconButton>
      </Box>
      <TouchableOpacity
        position="absolute"
        right={24}
        bottom={24}
        p="xs"
        borderRadius="full"
        bg="staticLight"
        onPress={toNext}
        accessibilityLabel={t(isLastPage ? 'stories.finish.label' : 'stories.next.label')}
        testID="btn-next-story"
      >
        {isLastPage ? <Check width={32} height={32} color={colors.staticDark} /> : <ArrowRightIcon />}
      </TouchableOpacity>
    </Box>
  );
}
