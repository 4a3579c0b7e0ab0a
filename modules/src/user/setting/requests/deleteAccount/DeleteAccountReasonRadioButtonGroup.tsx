/*
 * Shows the reasons for leaving as radio buttons and opens more under the chosen one. The choice
 * comes in as value and goes out through onChange, so the caller keeps it. The customer's own
 * words take another path: they go straight into the surrounding form as otherReasonText, so the
 * group must be rendered inside that form.
 */
import { FormField, useFormContext } from 'modules/shared/form/form';
import { RetailTextInput } from 'modules/shared/form/RetailTextInput';
import type { AccountDeletionReason } from 'packages/auth/user';
import { openWebViewScreen } from 'packages/components';
import { useTranslation } from 'packages/i18n';
import { Box, MarkedText, RadioButton, Text } from 'packages/tessel-ui';
import { useCardName } from '../useCardName';
import { type DeleteAccountForm, isOtherReason } from './deleteAccountForm';

/**
 * Value and onChange carry an option's title, which is a translation key and not the text on the
 * screen, so a choice does not depend on the language. Titles must be unique, as they are the
 * React keys too.
 */
type Props = { options: AccountDeletionReason[]; value: string; onChange: (title: string) => void };

/** Under the chosen reason stands what may change the customer's mind, or room for their own words. */
export function DeleteAccountReasonRadioButtonGroup({ options, value, onChange }: Props) {
  const { t } = useTranslation();
  return (
    <RadioButton.Group value={value} onValueChange={onChange}>
      {options.map((option) => {
        const isChosen = option.title === value;
        return (
          <Box key={option.title} borderBottomWidth={1} borderColor="outline">
            <RadioButton.Item value={option.title} px="none" py="m">
              <Text fontFamily={isChosen ? 'Inter-SemiBold' : undefined}>{t(option.title)}</Text>
            </RadioButton.Item>
            {isChosen && option.description ? <Answer reason={option} /> : null}
            {isChosen && isOtherReason(option) ? <OwnWords /> : null}
          </Box>
        );
      })}
    </RadioButton.Group>
  );
}

function Answer({ reason: { description, webviewLink } }: { reason: AccountDeletionReason }) {
  const { i18n } = useTranslation();
  const card = useCardName();
  // Undefined when the reason has no link or none for the current language. The marked words are
  // then only set in strong type; otherwise a tap on them opens the page.
  const link = webviewLink?.[i18n.language];
  return (
    <MarkedText
      i18nKey={description}
      values={{ identity_type: card ?? 'ID' }}
      marks={['plain', link ? () => void openWebViewScreen(link) : 'strong']}
      color="inkTertiary"
      mb="m"
      mr="xxl"
    />
  );
}

/**
 * Mounted only while its reason is chosen, so autoFocus puts the cursor here each time the
 * customer picks it.
 */
function OwnWords() {
  const { t } = useTranslation();
  const { control } = useFormContext<DeleteAccountForm>();
  return (
    <Box mb="m">
      <FormField
        control={control}
        name="otherReasonText"
        render={({ field: { onChange, ...field } }) => (
          <RetailTextInput
            {...field}
            onChangeText={onChange}
            placeholder={t('delete.reason.others.placeholder')}
            autoFocus
            autoCorrect={false}
            testID="input-other-reason"
          />
        )}
      />
    </Box>
  );
}
