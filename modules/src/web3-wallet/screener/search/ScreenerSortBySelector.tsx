/*
 * Shows the current sort order of the search results as a button and opens a bottom sheet to
 * change it. The choice itself lives with the caller: chosen comes in, onChoose goes out, and the
 * label follows on the next render.
 */
import { ScreenerFilterSortBy } from 'modules/web3-wallet/core/public';
import { useTranslation } from 'packages/i18n';
import { ChevronDown } from 'packages/icons/ChevronDown';
import { BottomSheetService, Box, RadioButton, Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import { Keyboard } from 'react-native';

/**
 * The button looks up its label among these with a non-null assertion, so chosen must be one of
 * them. ScreenerFilterSortBy.priceChange, which the trending list can sort by, isn't here and
 * would throw on reading the label.
 */
const options = [
  { label: 'web3.market_screener.bottomsheet_sort.volume', value: ScreenerFilterSortBy.volume },
  { label: 'web3.market_screener.bottomsheet_sort.market_cap', value: ScreenerFilterSortBy.marketCap },
];

type Props = { chosen: ScreenerFilterSortBy; onChoose: (sortBy: ScreenerFilterSortBy) => void };

/** By what the tokens that were found are sorted. */
export function ScreenerSortBySelector({ chosen, onChoose }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const title = t('market.sort.bottom_sheet.title');
  const ask = () => {
    Keyboard.dismiss();
    // The content uses the chosen of the render in which the sheet was opened. A press on an
    // option closes the sheet, so the mark needn't move while it is open.
    void BottomSheetService.show({
      title,
      renderContent: ({ close }) => (
        <Box pb="m">
          {options.map(({ label, value }) => (
            <RadioButton.Item
              key={value}
              status={value === chosen ? 'CHECKED' : 'UNCHECKED'}
              onPress={() => {
                onChoose(value);
                close();
              }}
            >
              <Text variant="label14">{t(label)}</Text>
            </RadioButton.Item>
          ))}
        </Box>
      ),
    });
  };
  return (
    <TouchableOpacity
      flexDirection="row"
      alignItems="center"
      gap="xxxs"
      minHeight={36}
      hitSlop={4}
      onPress={ask}
      testID="btn-select-network"
    >
      <Text variant="label12" color="inkSecondary">
        {`${title}: ${t(options.find(({ value }) => value === chosen)!.label)}`}
      </Text>
      <ChevronDown width={12} height={12} color={colors.inkTertiary} aria-hidden />
    </TouchableOpacity>
  );
}
