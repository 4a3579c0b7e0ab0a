/*
 * Edits the personal message in local state and hands it back through the onSaveMessage callback
 * in the route params. Each change is flattened to one line before it is stored. Leaving without
 * the save button drops what was typed.
 */
import { FormPage } from 'modules/contacts/public';
import { RetailTextInput } from 'modules/shared/form/RetailTextInput';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { useGoBackOrHome } from 'modules/shared/screen/useGoBackOrHome';
import { Box, Button, Text } from 'packages/tessel-ui';
import { useState } from 'react';

/**
 * Counted as String.length counts, so an emoji takes two or more of the hundred.
 */
const LONGEST = 100;

/** A message is one line, however it was typed or pasted. */
export const toOneLine = (text: string) => text.replace(/\s+/g, ' ');

/** Writes to the friend who gets the money. */
export default function ProSendPersonalMessageScreen() {
  const { route, t } = useCommonProps<'ProSendPersonalMessageScreen'>();
  const { message = '', onSaveMessage } = route.params;
  // The route's message only seeds the state: a later change of the param doesn't reach the field.
  const [typed, type] = useState(message);
  const goBack = useGoBackOrHome();
  const label = t('pro.send.receive.personal_message.label');
  return (
    <FormPage title={label} isPadded>
      <RetailTextInput
        variant="textarea"
        autoFocus
        autoCapitalize="sentences"
        value={typed}
        onChangeText={(text) => type(toOneLine(text))}
        maxLength={LONGEST}
        placeholder={t('send.\u200bthematic.\u200bmessage.\u200bplaceholder')}
        accessibilityLabel={label}
        testID="input-message"
      />
      <Text variant="label12" color="inkTertiary" textAlign="right" mt="xxxs">
        {t('send.thematic.message.limit', { count: LONGEST - typed.length })}
      </Text>
      <Box flex={1} justifyContent="flex-end" mt="m">
        <Button
          onPress={() => {
            // Handed over as it stands, without a trim, and an empty text as well.
            onSaveMessage(typed);
            goBack();
          }}
          testID="btn-save-message"
        >
          {t('pro.send.message.save.cta')}
        </Button>
      </Box>
    </FormPage>
  );
}
