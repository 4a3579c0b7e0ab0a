/*
 * Draws a pressable hint with a call to action that is meant to stand below a list of tokens. It
 * navigates nowhere itself: the whole area calls the onPress it is given.
 */
import { useTranslation } from 'packages/i18n';
import { Text, TouchableOpacity } from 'packages/tessel-ui';

/** Below tokens: the way to the form for one that isn't there. */
export function AddTokenFooter({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  return (
    <TouchableOpacity alignItems="center" p="m" onPress={onPress}>
      <Text variant="label12" color="inkSecondary" textAlign="center">
        {t('wallet.\u200bweb3\u200b.\u200btoken_search.error.desc_2')}
      </Text>
      <Text variant="label14" fontFamily="Inter-SemiBold" color="productPrimary">
        {t('web3.add_token.cta')}
      </Text>
    </TouchableOpacity>
  );
}
