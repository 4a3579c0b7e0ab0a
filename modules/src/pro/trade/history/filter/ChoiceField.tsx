/*
 * Shows the chosen label in a field and opens a bottom sheet to choose another. The sheet holds a
 * list with a search of its own; a press there, or on a recent choice, runs the same callback,
 * which reports the id and closes the sheet. The chosen value belongs to the parent, which has to
 * pass it back for the field to change.
 */
import { AssetPairSearchTextInput } from 'modules/shared/form/AssetPairSearchTextInput';
import { TextInputBase } from 'modules/shared/form/TextInputBase';
import { PickerField } from 'modules/shared/pickers/PickerField';
import { StyledFlatList } from 'packages/components/screen/themedLists';
import { useTranslation } from 'packages/i18n';
import { Check } from 'packages/icons';
import { BottomSheetService, Box, Text, TouchableHighlight, useTheme } from 'packages/tessel-ui';
import { type ReactNode, useState } from 'react';

/** A search finds a choice by its label and by its name. */
type Choice = { id: string; label: string; logo?: ReactNode; name?: string };

type Props = {
  label: string;
  value: string;
  /**
   * The ids serve as list keys and must be unique, also against the id of `all`.
   */
  choices: Choice[];
  /** Stands for all of them, first in the list. */
  all: Choice;
  searchHint: string;
  onChange: (id: string) => void;
  /** Between the search and the list. */
  renderRecent?: (choose: (id: string) => void) => ReactNode;
  testID?: string;
};

/** One market, or one asset, out of a list that can be searched. */
export function ChoiceField({ label, value, choices, all, searchHint, onChange, renderRecent, testID }: Props) {
  // Tells the field how to look; the sheet itself is shown by the service.
  const [isOpen, setIsOpen] = useState(false);
  const open = () => {
    setIsOpen(true);
    void BottomSheetService.show({
      title: label,
      // Uses the choices and the value as they were when the field was pressed. Later renders of
      // the field don't replace this function.
      renderContent: ({ close }) => (
        <ChoiceList
          {...{ choices, all, value, searchHint, renderRecent }}
          onChoose={(id) => {
            onChange(id);
            close();
          }}
        />
      ),
      onCancelCallback: () => setIsOpen(false),
    });
  };
  // The id of `all` isn't among the choices and ends in the fallback, as does a value that no
  // choice has, so the field has a label in either case.
  const chosen = choices.find(({ id }) => id === value) ?? all;
  return (
    <PickerField
      Field={TextInputBase}
      label={label}
      value={chosen.label}
      isShowErrorMessage={false}
      isOpen={isOpen}
      onOpen={open}
      testID={testID}
    />
  );
}

type ListProps = Pick<Props, 'choices' | 'all' | 'value' | 'searchHint' | 'renderRecent'> & {
  onChoose: (id: string) => void;
};

/**
 * The search is kept in here and not in the field, so typing renders the list alone.
 */
function ChoiceList({ choices, all, value, searchHint, renderRecent, onChoose }: ListProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const [search, setSearch] = useState('');
  // ' BTC ' becomes 'btc', so spaces around the word and its case don't matter.
  const word = search.trim().toLowerCase();
  // A choice may have no name, hence the default. A blank search is contained in any text, so it
  // finds the whole list.
  const holds = (text = '') => text.toLowerCase().includes(word);
  // The entry for all is searched like the others and drops out when it doesn't match. Looking at
  // the id as well finds a choice by its raw code where the label shows a different one.
  const found = [all, ...choices].filter(({ label, name, id }) => holds(label) || holds(name) || holds(id));
  // The fixed height keeps the sheet from jumping as the results get fewer. With taps 'handled', a
  // press on a row chooses it at once while the keyboard is open, instead of just closing the
  // keyboard.
  return (
    <Box height={480}>
      <AssetPairSearchTextInput
        value={search}
        onChangeText={setSearch}
        placeholderText={searchHint}
        showCancelButton={false}
        containerProps={{ mx: 'm', mb: 'xs' }}
      />
      {renderRecent?.(onChoose)}
      <StyledFlatList
        data={found}
        keyExtractor={({ id }) => id}
        keyboardShouldPersistTaps="handled"
        ListEmptyComponent={
          <Text color="inkSecondary" textAlign="center" p="xl">
            {t('pro.market.search.not_found.desc')}
          </Text>
        }
        renderItem={({ item: { id, label, logo } }) => (
          <TouchableHighlight
            flexDirection="row"
            alignItems="center"
            gap="s"
            minHeight={52}
            px="m"
            borderRadius="none"
            borderBottomWidth={1}
            borderColor="borderSecondary"
            onPress={() => onChoose(id)}
            accessibilityState={{ selected: id === value }}
          >
            {logo}
            <Box flex={1}>
              <Text variant="label14" fontFamily={id === value ? 'Inter-SemiBold' : undefined}>
                {label}
              </Text>
            </Box>
            {id === value && <Check color={colors.productPrimary} aria-hidden />}
          </TouchableHighlight>
        )}
      />
    </Box>
  );
}
