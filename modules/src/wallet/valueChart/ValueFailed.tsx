import { useTranslation } from 'packages/i18n';
import { Box, Button, Text } from 'packages/tessel-ui';
import type { StyleProp, ViewStyle } from 'react-native';

type Props = {
  title: string;
  /** The colour of the texts, where the background isn't the page's own. */
  color?: string;
  retry: () => unknown;
  style?: StyleProp<ViewStyle>;
};

/** In place of figures or a chart of what the customer owns: their first fear is for the money. */
export function ValueFailed({ title, color, retry, style }: Props) {
  const { t } = useTranslation();
  return (
    <Box alignItems="center" justifyContent="center" px="xl" gap="xs" style={style}>
      <Text variant="label16" fontFamily="Inter-SemiBold" textAlign="center" style={color ? { color } : undefined}>
        {title}
      </Text>
      <Text textAlign="center" style={color ? { color } : undefined}>
        {t('wallet.account_value.error.desc')}
      </Text>
      <Button
        variant="secondary"
        height={40}
        textColor="productPrimary"
        containerProps={{ minWidth: 120, mt: 'xs' }}
        onPress={() => void retry()}
      >
        {t('wallet.account_value.error.cta')}
      </Button>
    </Box>
  );
}
