/*
 * Shows the standard texts for a failed load as one pressable block, which runs `ctaAction` or,
 * without it, refetches through the group query.
 */
import { useTranslation } from 'packages/i18n';
import { useGroupQuery } from 'packages/network';
import { Text, TouchableOpacity } from 'packages/tessel-ui';

/** The plain form of `ErrorCard`: a press anywhere tries again. */
export function ErrorView({ ctaAction }: { ctaAction?: () => unknown }) {
  const { t } = useTranslation();
  const { refetchAll } = useGroupQuery();
  // The arrow keeps the press event out of the call. `useListOf` passes `fetchNextPage` here,
  // which would otherwise receive the event as its argument.
  return (
    <TouchableOpacity
      alignItems="center"
      justifyContent="center"
      borderRadius="xs"
      m="m"
      p="m"
      onPress={() => void (ctaAction ?? refetchAll)()}
    >
      <Text variant="label12" fontWeight="bold" textAlign="center">
        {t('section_failed_to_load.title')}
      </Text>
      <Text variant="label12" textAlign="center" mt="xxs">
        {t('section_failed_to_load.label')}
      </Text>
      <Text variant="label14" fontWeight="bold" color="productPrimary" textAlign="center" mt="m">
        {t('section_failed_to_load.cta')}
      </Text>
    </TouchableOpacity>
  );
}
