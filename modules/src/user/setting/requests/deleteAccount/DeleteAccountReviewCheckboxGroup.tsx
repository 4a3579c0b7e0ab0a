/*
 * Shows points to tick, each with a title and a description. The caller owns the ticked titles: a
 * tap hands a new list to onChange, and the boxes follow once it comes back as value.
 */
import { useTranslation } from 'packages/i18n';
import { Box, Checkbox, CheckboxState, Text } from 'packages/tessel-ui';

type Props = {
  options: { title: string; description: string }[];
  /** The titles of those that are ticked. */
  value: string[];
  /**
   * Gets the whole new list, not just the title that was tapped.
   */
  onChange: (titles: string[]) => void;
};

export function DeleteAccountReviewCheckboxGroup({ options, value, onChange }: Props) {
  const { t } = useTranslation();
  // Builds a new array and leaves value untouched. From ['a', 'b'] a tap on 'a' gives ['b'], and
  // another gives ['b', 'a']: the order is that of ticking, not of the options.
  const toggle = (title: string) =>
    onChange(value.includes(title) ? value.filter((ticked) => ticked !== title) : [...value, title]);
  // The group takes a map from title to state; titles that are not ticked are simply left out of
  // it.
  return (
    <Checkbox.Group
      value={Object.fromEntries(value.map((title) => [title, CheckboxState.CHECKED]))}
      onValueChange={toggle}
    >
      {options.map(({ title, description }) => (
        <Checkbox.Item key={title} value={title} borderBottomWidth={1} borderColor="outline">
          <Box flex={1} py="m">
            <Text fontFamily="Inter-SemiBold">{t(title)}</Text>
            <Text color="inkTertiary" mt="xxxs">
              {t(description)}
            </Text>
          </Box>
        </Checkbox.Item>
      ))}
    </Checkbox.Group>
  );
}
