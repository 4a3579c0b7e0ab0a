import { useTranslation } from 'packages/i18n';
import { Box, Button, SearchBar } from 'packages/tessel-ui';

type Props = {
  value: string;
  onChangeText: (text: string) => void;
  hint: string;
  /** The way out, where there is one beside the field. */
  onPressCancel?: () => void;
  autoFocus?: boolean;
  onFocus?: () => void;
};

/** The top of a search for tokens. */
export function SearchRow({ hint, onPressCancel, ...field }: Props) {
  const { t } = useTranslation();
  return (
    <Box flexDirection="row" alignItems="center" px="m" py="s" gap="s">
      <Box flex={1}>
        <SearchBar {...field} placeholder={hint} accessibilityLabel={hint} testID="search-bar-text-input" />
      </Box>
      {onPressCancel && (
        <Button variant="text-button" height={40} onPress={onPressCancel} testID="btn-cancel">
          {t('wallet.search.cancel.cta')}
        </Button>
      )}
    </Box>
  );
}
