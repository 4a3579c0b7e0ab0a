import { FormField, useFormContext } from 'modules/shared/form/form';
import { FieldLabel, FramedInput, LabelledInput } from 'modules/shared/form/LabelledInput';
import type { TextInputProps } from 'modules/shared/form/TextInput';
import { DateTextInput } from 'modules/shared/pickers/DateTextInput';
import type { Item } from 'modules/shared/pickers/items';
import type { SearchListProps } from 'modules/shared/pickers/SearchList';
import { withBottomSheet } from 'modules/shared/pickers/withBottomSheet';
import { withSearchList } from 'modules/shared/pickers/withSearchList';
import { useRetry } from 'packages/components/states/useRetry';
import { useTranslation } from 'packages/i18n';
import type { QueryState } from 'packages/network';
import { Box, Text, TouchableOpacity } from 'packages/tessel-ui';
import { fromDate, toDate } from '../../birthDate';

type Named = { name: string; label: string };

/** What a rule of the form says, for the customer to read. */
function useErrorText() {
  const { t } = useTranslation();
  return (error?: { message?: string }) => error?.message && t(error.message);
}

type TextFieldProps = Named & TextInputProps & { clean?: (text: string) => string };

export function TextField({ name, clean = (text) => text, ...input }: TextFieldProps) {
  const errorText = useErrorText();
  return (
    <FormField
      name={name}
      render={({ field: { value, onChange, onBlur, ref }, fieldState: { error } }) => (
        <LabelledInput
          // What stands on somebody's papers is in no dictionary.
          autoCorrect={false}
          {...input}
          inputRef={ref}
          value={clean(value ?? '')}
          onChange={(text) => onChange(clean(text))}
          onBlur={onBlur}
          error={errorText(error)}
        />
      )}
    />
  );
}

/** For a day of birth: in the year in which many customers were born the wheels have the shortest way. */
const FIRST_SHOWN = new Date(1990, 0, 1);

export function BirthDateField({ name, label, ...input }: Named & { testID: string }) {
  const errorText = useErrorText();
  return (
    <Box>
      <FieldLabel>{label}</FieldLabel>
      <FormField
        name={name}
        render={({ field: { value, onChange }, fieldState: { error } }) => (
          <DateTextInput
            {...input}
            accessibilityLabel={label}
            value={value ? toDate(value) : undefined}
            startValue={FIRST_SHOWN}
            format={fromDate}
            onChange={(date) => onChange(fromDate(date))}
            error={errorText(error)}
          />
        )}
      />
    </Box>
  );
}

/** What the exchange has verified once, and only support can change. */
export const LockedField = ({ label, value, testID }: { label: string; value: string; testID: string }) => (
  <Box mb="l">
    <FieldLabel>{label}</FieldLabel>
    <Box bg="canvasSecondary" borderRadius="s" px="s" py="s">
      <Text variant="label14" color="inkSecondary" testID={testID}>
        {value}
      </Text>
    </Box>
  </Box>
);

const BottomSheetPicker = withBottomSheet(FramedInput);
const SearchPicker = withSearchList(FramedInput);

type ChoiceProps<Choice> = Named & {
  of: QueryState<Choice[]>;
  /** The title of the choices, where it is not the label. */
  placeholder?: string;
  /** For long lists. */
  hasSearch?: boolean;
  /** How that list shows them, where names alone don't do. */
  list?: Pick<SearchListProps<Choice>, 'filterData' | 'renderItem' | 'isOff'>;
  disabled?: boolean;
  /** Runs before the form takes another choice. */
  beforeChange?: () => void;
  testID: string;
};

/** A value out of a list of the exchange's. What was chosen stays while the list is on its way. */
export function ChoiceField<Choice extends Item>({
  name,
  label,
  of: query,
  placeholder,
  hasSearch = false,
  list,
  disabled = false,
  beforeChange,
  testID,
}: ChoiceProps<Choice>) {
  const { t } = useTranslation();
  const errorText = useErrorText();
  const { getValues } = useFormContext();
  const { hasFailed, retry } = useRetry(query);
  const { data } = query;
  return (
    <Box>
      <FieldLabel>{label}</FieldLabel>
      <FormField
        name={name}
        render={({ field: { value, onChange }, fieldState: { error } }) => {
          const settings = {
            accessibilityLabel: label,
            placeholder,
            value,
            disabled: disabled || !data,
            error: errorText(error),
            testID,
            onChange: (choice: Choice) => {
              if (choice === getValues(name)) return;
              beforeChange?.();
              onChange(choice);
            },
          };
          return hasSearch ? (
            <SearchPicker isV2 {...list} {...settings} data={data} />
          ) : (
            <BottomSheetPicker {...settings} data={data} bottomSheetPlaceholder={placeholder ?? label} />
          );
        }}
      />
      {hasFailed && !disabled ? (
        <TouchableOpacity mb="m" onPress={() => void retry()}>
          <Text variant="label12" color="inkDanger" role="alert">
            {t('section_failed_to_load.title')}{' '}
            <Text variant="label12" fontFamily="Inter-SemiBold" color="productPrimary">
              {t('section_failed_to_load.cta')}
            </Text>
          </Text>
        </TouchableOpacity>
      ) : null}
    </Box>
  );
}
