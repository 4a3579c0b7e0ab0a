/*
 * Lets the customer pick a picture from a row of pages and write a message to go with it. One
 * index ties the row, the arrows, the title and saving together, and both scrolling and pressing
 * move it. Nothing leaves the screen before saving, which navigates to the summary with the rest
 * of the send and the new card.
 */
import { useNavigation } from '@react-navigation/native';
import { RetailTextInput } from 'modules/shared/form/RetailTextInput';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { KeyboardAwareScrollView, ScreenContainer } from 'packages/components';
import { LoadingCircle } from 'packages/components/loaders';
import { Box, Button, Image, Text, useNavigationHeader } from 'packages/tessel-ui';
import { useColumnWidth } from 'packages/utils/useColumnWidth';
import { useRef, useState } from 'react';
import { FlatList } from 'react-native';
import { MessageIcon } from './MessageIcon';
import { NextPreviousButton } from './NextPreviousButton';
import { type GreetingCardTheme, useQueryThematicImage } from './useQueryThematicImage';

/**
 * Caps the input and feeds the counter below it: 30 characters typed leave 70.
 */
const LONGEST = 100;
/**
 * Stands in when the pictures can't be loaded; a single entry without an image still lets a
 * message be written.
 */
const withoutPicture: GreetingCardTheme[] = [{ title: '' }];

/** Writes a card that goes with money to a friend. */
export default function SendThematicScreen() {
  const { colors, navigationService, route, t } = useCommonProps<'SendThematicScreen'>();
  const { greetingCard, ...send } = route.params;
  const { data, isError } = useQueryThematicImage();
  // Undefined means still loading and shows the circle. Data comes before the error, so pictures
  // that are already there stay when a later fetch fails.
  const themes = data ?? (isError ? withoutPicture : undefined);
  // The width of one page, which layout, scrolling and rounding all have to share. A column of 360
  // gives 296.
  const side = useColumnWidth() - 64;
  const list = useRef<FlatList<GreetingCardTheme>>(null);
  // A card saved without a picture holds an empty string, and the default lets it match a theme
  // without an image. A picture that is no longer among the themes gives -1, which becomes the
  // first page below.
  const chosenBefore = themes?.findIndex(({ image = '' }) => image === greetingCard?.themeImage) ?? 0;
  // Stays undefined until the row scrolls or an arrow is pressed. The themes may arrive after the
  // first render, so a starting index stored here could be fixed before the card's picture can be
  // found.
  const [place, setPlace] = useState<number>();
  const current = place ?? (greetingCard ? Math.max(chosenBefore, 0) : 0);
  const [message, setMessage] = useState(greetingCard?.message ?? '');
  useNavigationHeader({
    navigation: useNavigation(),
    title: t('send.thematic.header'),
    backgroundColor: colors.canvasSecondary,
  });

  // Page 2 at a width of 296 lies at offset 592. Callers keep next within the row, since the
  // arrows are hidden at either end.
  const showPlace = (next: number) => {
    setPlace(next);
    list.current?.scrollToOffset({ offset: next * side, animated: true });
  };
  const save = () => {
    const theme = themes?.[current];
    // Neither words nor a picture make no card, so the screen just goes back.
    if (!message && !theme?.image) return void navigationService.back();
    // Missing parts become empty strings, which the card's views test for when they choose a label
    // or a placeholder.
    const card = { message, themeImage: theme?.image ?? '', themeImageTitle: theme?.title ?? '' };
    void navigationService.navigate('SendSummaryScreen', { ...send, greetingCard: card });
  };

  // The list mounts only once the themes are there, so initialScrollIndex starts from the right
  // page; getItemLayout lets it jump there without measuring. While scrolling, an offset of 450 at
  // a width of 296 is 1.52 pages and counts as page 2.
  return (
    <ScreenContainer safeAreaTop={false} bg="canvasSecondary">
      {themes ? (
        <KeyboardAwareScrollView
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={{ flexGrow: 1, paddingVertical: 16 }}
          footer={
            <Button containerProps={{ mx: 'm', my: 's' }} onPress={save}>
              {t('send.\u200b\u200bthematic.\u200b\u200bsave.cta')}
            </Button>
          }
        >
          <Box justifyContent="center">
            <Box width={side} alignSelf="center">
              <FlatList
                ref={list}
                horizontal
                tabIndex={0}
                pagingEnabled
                bounces={false}
                showsHorizontalScrollIndicator={false}
                data={themes}
                keyExtractor={({ image = '' }) => image}
                initialScrollIndex={current}
                getItemLayout={(_, index) => ({ length: side, offset: side * index, index })}
                // The nearest one is meant, also between two.
                scrollEventThrottle={32}
                onScroll={({ nativeEvent }) => setPlace(Math.round(nativeEvent.contentOffset.x / side))}
                renderItem={({ item }) => <Picture theme={item} side={side} />}
              />
            </Box>
            {current > 0 && <NextPreviousButton onClick={() => showPlace(current - 1)} />}
            {current < themes.length - 1 && <NextPreviousButton isNext onClick={() => showPlace(current + 1)} />}
          </Box>
          <Text variant="h3" textAlign="center" my="m" accessibilityRole="header">
            {themes[current]?.title || t('send.review.label.message')}
          </Text>
          <Box px="m">
            <RetailTextInput
              variant="textarea"
              value={message}
              onChangeText={setMessage}
              maxLength={LONGEST}
              placeholder={t('send.\u200bthematic.\u200bmessage.\u200bplaceholder')}
              accessibilityLabel={t('send.review.label.message')}
              testID="input-message"
            />
            <Text variant="label12" color="inkTertiary" textAlign="right" mt="xxxs">
              {t('send.thematic.message.limit', { count: LONGEST - message.length })}
            </Text>
          </Box>
        </KeyboardAwareScrollView>
      ) : (
        <LoadingCircle style={{ flex: 1 }} />
      )}
    </ScreenContainer>
  );
}

/**
 * One page of the row: the theme's image, or a dashed box that says there is no card picture.
 */
function Picture({ theme: { image, title }, side }: { theme: GreetingCardTheme; side: number }) {
  const { colors, t } = useCommonProps();
  // Both variants share this frame, so a missing image doesn't change the page. It is 16 narrower
  // than the page, 280 of 296, which leaves room for the margins.
  const frame = { width: side - 16, height: side - 16, mx: 'xs', borderRadius: 's' } as const;
  return image ? (
    <Image source={image} {...frame} contentFit="cover" accessibilityLabel={title} />
  ) : (
    <Box
      {...frame}
      alignItems="center"
      justifyContent="center"
      gap="s"
      borderWidth={1}
      borderColor="inkTertiary"
      style={{ borderStyle: 'dashed' }}
    >
      <MessageIcon width={32} height={35} color={colors.inkTertiary} />
      <Text variant="label14" color="inkTertiary">
        {t('send.thematic.message.no_card')}
      </Text>
    </Box>
  );
}
