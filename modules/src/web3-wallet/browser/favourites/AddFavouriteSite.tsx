/*
 * Holds the typed text as it is and derives from it the address that is both checked and handed to
 * the caller, so what is saved is exactly what passed the check.
 */
import { useTranslation } from 'packages/i18n';
import { Box, Button, Text, TextInput } from 'packages/tessel-ui';
import { useState } from 'react';
import { appendPrefixHttps, isUrlValid } from '../addresses';

/** Takes the address of a site, in a sheet of its own. */
export function AddFavouriteSite({ onSave }: { onSave: (address: string) => void }) {
  const { t } = useTranslation();
  const [typed, type] = useState('');
  const address = appendPrefixHttps(typed.trim());
  return (
    <Box px="m" pb="m" gap="m">
      <Text variant="h3" accessibilityRole="header">
        {t('web3.browser.add_favorite.bottom_sheet.title')}
      </Text>
      <TextInput
        title={t('web3.browser.add_favorite.site_address.label')}
        value={typed}
        onChangeText={type}
        keyboardType="url"
        autoCapitalize="none"
        autoCorrect={false}
        autoFocus
        testID="input-add-favorite-site"
      />
      <Button disabled={!isUrlValid(address)} onPress={() => onSave(address)}>
        {t('web3.browser.add_favorite.bottom_sheet.cta')}
      </Button>
    </Box>
  );
}
