/*
 * Lists the news sources as radio rows in a bottom sheet. It holds no selection: the parent owns
 * the index, is told of a new one, and supplies the way to close the sheet. A snackbar then
 * confirms the change by the source's title.
 */
import { useTranslation } from 'packages/i18n';
import { Box, SnackbarService, Text, TouchableHighlight } from 'packages/tessel-ui';
import { RadioMark } from 'packages/tessel-ui/selection/RadioMark';
import type { NewsSource } from './sources';

/**
 * The selection is a position in the options, not an id, so the parent must look it up in the same
 * list in the same order.
 */
type Props = {
  options: NewsSource[];
  selectedIndex: number;
  onPress: (index: number) => void;
  onClose: () => void;
};

/** Where the news shall come from. */
export function BottomSheetNewsSourceOptions({ options, selectedIndex, onPress, onClose }: Props) {
  const { t } = useTranslation();
  const choose = (index: number, source: string) => {
    // Pressing the chosen source again does nothing: no message, and the sheet stays open.
    if (index === selectedIndex) return;
    // The parent learns of the choice before the sheet goes, and the message comes last, once
    // closing has been requested.
    onPress(index);
    onClose();
    SnackbarService.show({
      type: 'success',
      description: t('discover.news.source.changed.snackbar', { source }),
      actionText: t('snackbar.general.button'),
    });
  };
  return (
    <Box pb="m">
      <Text variant="h3" textAlign="center" accessibilityRole="header" pb="s">
        {t('discover.tray.source.title')}
      </Text>
      <Box accessibilityRole="radiogroup">
        {options.map(({ id, title, description, isRecommended, testID }, index) => (
          <TouchableHighlight
            key={id}
            flexDirection="row"
            alignItems="center"
            gap="s"
            px="m"
            py="s"
            minHeight={56}
            borderRadius="none"
            borderTopWidth={1}
            borderColor="outline"
            accessibilityRole="radio"
            accessibilityState={{ checked: index === selectedIndex }}
            onPress={() => choose(index, title)}
            testID={testID}
          >
            <Box flex={1} gap="xxxs">
              <Text variant="label14" fontFamily="Inter-SemiBold">
                {title}
                {isRecommended && (
                  <Text variant="label12" fontFamily="Inter-SemiBold" color="inkWarning">
                    {`  ${t('discover.news.source.title.tag.recommend')}`}
                  </Text>
                )}
              </Text>
              {description !== '' && (
                <Text variant="label12" color="inkTertiary">
                  {description}
                </Text>
              )}
            </Box>
            <RadioMark chosen={index === selectedIndex} />
          </TouchableHighlight>
        ))}
      </Box>
    </Box>
  );
}
