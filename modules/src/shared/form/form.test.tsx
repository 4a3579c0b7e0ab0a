/*
 * Runs the form kit through the DOM as a user would: typing, leaving a field, pressing Send, the
 * return key and pasting. Two small forms serve as stages, one with three required fields and a
 * field that can be hidden, the other for starting anew. Checks and sending end in promises, so
 * the tests wait with `findBy`, `waitFor` or an async `act` before they look at the result. The
 * last table tries `transliterate` by itself.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { useState } from 'react';
import { Text, View } from 'react-native';
import { object, string } from 'yup';
import { AutoFocusTextInputContainerV2 } from './AutoFocusTextInputContainerV2';
import { Form, FormField, useForm, useFormField } from './form';
import { TextInput } from './TextInput';
import { transliterate } from './transliterate';

const schema = object({
  name: string().required().min(5, 'Name is too short'),
  city: string().required(),
  email: string().required().email('Check the email'),
});

/**
 * Reads the error from the `FormField` around it instead of being handed it, so it has to be
 * rendered inside one.
 */
const OwnError = () => <Text>{useFormField().error ? 'City is missing' : ''}</Text>;

/**
 * Its fields differ on purpose-relevant points: "city" shows its error through `OwnError` and can
 * be taken away, and "email" lies one `View` deeper than the others. React Hook Form's `ref` goes
 * to `inputRef`, as the form needs the input itself to focus it.
 */
function Registration({ onSubmit }: { onSubmit: (values: object) => void }) {
  const form = useForm({ schema, defaultValues: { name: '', city: '', email: '' } });
  const [hasCity, setHasCity] = useState(true);
  const { control, handleSubmit } = form;
  return (
    <Form {...form}>
      <AutoFocusTextInputContainerV2>
        <FormField
          control={control}
          name="name"
          render={({ field: { ref, ...field }, fieldState: { error } }) => (
            <TextInput {...field} inputRef={ref} label="name" error={error?.message} />
          )}
        />
        {hasCity && (
          <FormField
            control={control}
            name="city"
            render={({ field: { ref, ...field } }) => (
              <TextInput {...field} inputRef={ref} label="city" customHelperText={<OwnError />} />
            )}
          />
        )}
        <View>
          <FormField
            control={control}
            name="email"
            render={({ field: { ref, ...field }, fieldState: { error } }) => (
              <TextInput {...field} inputRef={ref} label="email" error={error?.message} />
            )}
          />
        </View>
      </AutoFocusTextInputContainerV2>
      <Text onPress={handleSubmit(onSubmit)}>Send</Text>
      <Text onPress={() => setHasCity(false)}>Hide city</Text>
    </Form>
  );
}

const field = (label: string) => screen.getByLabelText<HTMLInputElement>(label);
/**
 * Sets the whole value and does not append: "Ayu" followed by "Ayu Lestari" leaves "Ayu Lestari".
 */
const type = (label: string, value: string) => fireEvent.change(field(label), { target: { value } });

test('a form is sent once its schema has nothing to say', async () => {
  const onSubmit = jest.fn();
  render(<Registration onSubmit={onSubmit} />);
  // Three letters where the schema wants five, an address without "@", and a city left empty: each
  // field has one reason to fail.
  type('name', 'Ayu');
  type('email', 'ayu');
  fireEvent.click(screen.getByText('Send'));
  // The schema answers asynchronously, so the first message has to be awaited; the other two come
  // with the same answer and can be read at once.
  await screen.findByText('Name is too short');
  screen.getByText('Check the email');
  screen.getByText('City is missing');
  expect(onSubmit).not.toHaveBeenCalled();

  type('name', 'Ayu Lestari');
  type('city', 'Bogor');
  type('email', 'ayu@dovra.test');
  fireEvent.click(screen.getByText('Send'));
  await waitFor(() => expect(onSubmit).toHaveBeenCalledTimes(1));
  // Only the first argument is compared, as React Hook Form also passes the event to the handler.
  expect(onSubmit.mock.calls[0][0]).toEqual({ name: 'Ayu Lestari', city: 'Bogor', email: 'ayu@dovra.test' });
  expect(screen.queryByText('Name is too short')).toBeNull();
});

function Restart() {
  const form = useForm({
    schema: object({ name: string().required() }),
    defaultValues: { name: '' },
    mode: 'onTouched',
  });
  // With `onTouched` a field is first checked when it is left, and from then on at each change.
  // The reset has to bring back that first state too, not just the empty value.
  return (
    <Form {...form}>
      <FormField
        name="name"
        render={({ field: { ref, ...field }, fieldState: { error } }) => (
          <TextInput {...field} inputRef={ref} label="name" error={error && 'Name is missing'} />
        )}
      />
      <Text onPress={() => form.reset()}>Start anew</Text>
    </Form>
  );
}

test('a form that starts anew does not ask for what is missing', async () => {
  render(<Restart />);
  type('name', 'Ayu');
  // Leaves the field while it is filled, so it counts as touched but has no error yet.
  await act(async () => fireEvent.blur(field('name')));
  await act(async () => fireEvent.click(screen.getByText('Start anew')));
  expect(field('name').value).toBe('');
  // Had the form still taken the field for touched, emptying it could have brought up the message.
  expect(screen.queryByText('Name is missing')).toBeNull();
  // The same empty field, now left by the user, does get its message, which shows that the check
  // is still at work after the reset.
  await act(async () => fireEvent.blur(field('name')));
  screen.getByText('Name is missing');
});

test('two presses send a form once', async () => {
  // Replaced each time `onSubmit` runs, so it must be looked up when it is called, as in `() =>
  // end()`; before that it does nothing.
  let end = () => {};
  const onSubmit = jest.fn(() => new Promise<void>((resolve) => (end = resolve)));
  render(<Registration onSubmit={onSubmit} />);
  type('name', 'Ayu Lestari');
  type('city', 'Bogor');
  type('email', 'ayu@dovra.test');
  const press = () => act(async () => void fireEvent.click(screen.getByText('Send')));
  // The second comes before anything is drawn anew.
  await act(async () => {
    // `sending` in `useForm` is a ref and is set within the first press, so the second gets the
    // promise that is already under way. State would still hold its old value here.
    for (let count = 0; count < 2; count += 1) fireEvent.click(screen.getByText('Send'));
  });
  // A third press, in a later `act`, while the handler's promise is still open: three presses, one
  // call.
  await press();
  expect(onSubmit).toHaveBeenCalledTimes(1);
  // Ends the first sending. Its `finally` empties the ref, and only then does the next press count
  // as a new one.
  await act(async () => end());
  await press();
  expect(onSubmit).toHaveBeenCalledTimes(2);
});

test('the return key moves from field to field, past one that is hidden', async () => {
  render(<Registration onSubmit={() => {}} />);
  const next = async (label: string) => {
    // Gives the label of the element that has the focus after Enter, once the updates that the key
    // set off are through.
    await act(async () => fireEvent.keyDown(field(label), { key: 'Enter' }));
    return document.activeElement?.getAttribute('aria-label');
  };
  expect(await next('name')).toBe('city');
  expect(await next('city')).toBe('email');
  fireEvent.click(screen.getByText('Hide city'));
  // With "city" gone, the next field is the one inside the `View`, so the order is not just that
  // of the container's direct children.
  expect(await next('name')).toBe('email');
  type('name', 'A');
  expect(field('name').getAttribute('enterkeyhint')).toBe('next');
  // `enterkeyhint` names the return key on a screen keyboard: "next" as long as a field follows,
  // "done" on the last.
  expect(field('email').getAttribute('enterkeyhint')).toBe('done');
});

test('typed text arrives in plain letters, pasted text as it is, and a refused paste takes nothing away', async () => {
  const readText = jest.fn(async () => 'café');
  Object.assign(navigator, { clipboard: { readText } });
  const onChange = jest.fn();
  render(<TextInput label="bank" onChange={onChange} enableClipboard />);
  // The accent goes, and the script letter becomes a plain "e". The paste below brings "café" and
  // must keep its accent.
  type('bank', 'café ℯ');
  expect(onChange).toHaveBeenLastCalledWith('cafe e');
  await act(async () => fireEvent.click(screen.getByTestId('btn-paste')));
  expect(onChange).toHaveBeenLastCalledWith('café');
  // Browsers reject with this error when reading the clipboard is not allowed.
  readText.mockRejectedValueOnce(new DOMException('', 'NotAllowedError'));
  await act(async () => fireEvent.click(screen.getByTestId('btn-paste')));
  // One call for the typing and one for the first paste; the refused paste adds none, not even one
  // with an empty text.
  expect(onChange).toHaveBeenCalledTimes(2);
});

test.each([
  ['Straße Łódź', 'Strasse Lodz'],
  ['Щука ёж', 'Shchuka yozh'],
  ['Ångström 印尼 한국', 'Angstrom 印尼 한국'],
  ['pass-Word_1!', 'pass-Word_1!'],
])('%s is written %s', (text, latin) => {
  // "ß" and "Ł" come from the table, while "ó" and "ź" only lose their marks. "ё" has to be looked
  // up whole, or it would end as "e" instead of "yo". Korean syllables are taken apart on the way
  // and joined again at the end, and plain ASCII is returned at once.
  expect(transliterate(text)).toBe(latin);
});
