/*
 * Holds what screens with lists share: a pressable row with square corners, a refresh control
 * tinted to suit the screen's background, and a search header. The header keeps no text of its
 * own: edits leave through `onChangeText` and have to come back as `value`.
 */
import { useTranslation } from 'packages/i18n';
import { RefreshControl as PlatformRefreshControl } from 'packages/platform/refreshControl';
import { Box, Button, SearchBar, TouchableHighlight, useTheme } from 'packages/tessel-ui';
import { getReadabilityColor } from 'packages/tessel-ui/theme/readability';
import type { ComponentProps } from 'react';
import type { RefreshControlProps } from 'react-native';
import { useLayoutBackgroundColor } from './layoutBackground';

/** A pressable row. */
export const TouchableList = (props: ComponentProps<typeof TouchableHighlight>) => (
  <TouchableHighlight borderRadius="none" {...props} />
);

/**
 * The tint follows the colour that the nearest `ScreenContainer` passes down, so it has to be
 * rendered inside one to get a colour at all. A `tintColor` from the caller replaces it, because
 * the props are spread last.
 */
export function RefreshControl(props: RefreshControlProps) {
  const tint = getReadabilityColor(useLayoutBackgroundColor(), useTheme());
  return <PlatformRefreshControl tintColor={tint} {...props} />;
}

type SearchHeaderProps = {
  value: string;
  onChangeText: (text: string) => void;
  onPressCancel: () => void;
  placeholder?: string;
  autoFocus?: boolean;
};

/** The top of a search: its field, and the way out. */
export function SearchHeader({ value, onChangeText, onPressCancel, placeholder, autoFocus = true }: SearchHeaderProps) {
  const { t } = useTranslation();
  // Stands in for a missing placeholder. An empty one stays empty in the field (`??`), but the
  // accessibility label still falls back to this text (`||`), so the field is never without a
  // name.
  const hint = t('settings.addressbook.placeholder');
  return (
    <Box flexDirection="row" alignItems="center" justifyContent="space-between" py="s" bg="canvasPrimary">
      <Box flex={1} ml="m">
        <SearchBar
          value={value}
          onChangeText={onChangeText}
          placeholder={placeholder ?? hint}
          accessibilityLabel={placeholder || hint}
          autoFocus={autoFocus}
          testID="input-search-asset"
        />
      </Box>
      <Button variant="text-button" onPress={onPressCancel} containerProps={{ mx: 'm', my: 's' }} testID="btn-cancel">
        {t('wallet.search.cancel.cta')}
      </Button>
    </Box>
  );
}
