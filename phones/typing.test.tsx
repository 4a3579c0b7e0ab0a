/*
 * Checks what five kinds of number fields show, and where the caret stands, when keys come faster
 * than the app answers. PhoneField plays the native side with a text, a caret and a count of
 * edits: press queues events, tell hands them to the drawn input, and takeWrites applies what the
 * app has written back to mockWrites. type sets the rhythm of these three. All fields share
 * mockWrites, so each run has to end with it emptied.
 */
import { act, cleanup, render, screen } from '@testing-library/react-native/pure';
import { AmountField as OrderField } from 'modules/pro/trade/controls/AmountField';
import { AmountInput } from 'modules/shared/amount/AmountInput';
import { readTyped } from 'modules/shared/amount/entry';
import { typePrice } from 'modules/shared/amount/priceEntry';
import { useRupiahText } from 'modules/shared/amount/useRupiahText';
import { BareInput } from 'packages/tessel-ui/fields/BareInput';
import { useState } from 'react';

// The preset draws a field that knows nothing of the phone's own.
jest.mock('react-native/Libraries/Components/TextInput/TextInput', () =>
  jest.requireActual('react-native/Libraries/Components/TextInput/TextInput'),
);
jest.mock('react-native/Libraries/Utilities/codegenNativeCommands', () => ({
  __esModule: true,
  // mockWrites is touched only when a command is sent, so it can be declared further down although
  // jest lifts this mock to the top.
  default: () => ({ setTextAndSelection: (_field: unknown, ...write: Write) => void mockWrites.push(write) }),
}));

/**
 * A null text leaves the text as it is, and a negative start leaves the caret where it is.
 */
type Write = [eventCount: number, text: string | null, start: number, end: number];
const mockWrites: Write[] = [];

afterEach(cleanup);

const inCoins = (decimals: number) => () => {
  const [value, setValue] = useState('0');
  return <AmountInput currencySymbol="BTC" value={value} onChange={setValue} decimals={decimals} />;
};
const fields = {
  coins: inCoins(8),
  rupiah: inCoins(0),
  price: () => {
    const [value, setValue] = useState('0');
    return <AmountInput currencySymbol="Rp" value={value} onChange={setValue} read={typePrice} />;
  },
  order: () => {
    const [value, setValue] = useState<string>();
    // Starts from the latest state and not from the drawn value, since several changes can come
    // before the next draw.
    const type = (typed: string) => setValue((last = '0') => readTyped(last, typed, 8));
    return <OrderField label="Price" value={value} onChangeText={type} decimals={8} />;
  },
  plan: () => {
    const [digits, setDigits] = useState('');
    // The state holds bare digits, but "Rp " is part of the field's text, so the caret counts it:
    // the first digit stands at 3.
    const { value, onChangeText } = useRupiahText(digits, setDigits);
    return <BareInput isGrouped value={`Rp ${value}`} onChangeText={onChangeText} />;
  },
};

/** Android's own field: it drops what is written for an older text than the one that it holds. */
class PhoneField {
  /**
   * Read from the drawn input, so the field has to be rendered before a PhoneField is made.
   */
  text = this.view.props.text as string;
  caret = this.text.length;
  private count = 0;
  private events: object[] = [];

  /**
   * Looked up on each use, because a new draw brings new props and a new handler.
   */
  private get view() {
    return screen.container.queryAll(({ props }) => props.mostRecentEventCount !== undefined)[0]!;
  }

  /**
   * Puts the key in at the caret, or takes away the character before it: "1|2,5" and "0" make
   * "10|2,5". At the very start "←" changes nothing, and edit then drops it.
   */
  press(key: string) {
    const isBack = key === '←';
    const before = this.text.slice(0, isBack ? Math.max(this.caret - 1, 0) : this.caret) + (isBack ? '' : key);
    this.edit(before + this.text.slice(this.caret), before.length);
  }

  edit(text: string, caret = text.length) {
    // An edit without a change must not raise the count, or writes for the text still shown would
    // be taken for outdated ones.
    if (text === this.text) return;
    this.count += 1;
    Object.assign(this, { text, caret });
    this.events.push({ text, eventCount: this.count, selection: { start: caret, end: caret } });
  }

  /** The app gets all that was typed since it was last free, and draws once. */
  async tell() {
    const { view } = this;
    await act(() => {
      for (const nativeEvent of this.events.splice(0)) view.props.onChange({ nativeEvent });
    });
  }

  takeWrites() {
    for (const [count, text, start] of mockWrites.splice(0)) {
      // With three edits made, a write for the second is dropped and one for the third is taken.
      if (count < this.count) continue;
      if (text !== null) {
        // A new text first moves the caret in proportion, rounded down: 2 of 4 in "1000" stays 2
        // in "1.000", and 4 becomes 5. An empty text has no proportion, so the caret goes to the
        // end. A start given with the write then overrides this.
        this.caret = this.text ? Math.floor((this.caret * text.length) / this.text.length) : text.length;
        this.text = text;
      }
      if (start >= 0) this.caret = start;
    }
  }
}

/** How many keys come before the app is free, and how many before what it writes arrives. */
const paces = { slowly: [1, 1], quickly: [1, 2], 'very quickly': [2, 3], 'all at once': [99, 99] };

/**
 * With [2, 3] the app hears of keys after the 2nd, 4th and 6th, and its writes arrive after the
 * 3rd and 6th. What is left over goes through at the end, so with 99 all keys come in a single go.
 */
async function type(field: PhoneField, keys: string, [free, written]: number[]) {
  for (const [place, key] of [...keys].entries()) {
    field.press(key);
    if ((place + 1) % free! === 0) await field.tell();
    if ((place + 1) % written! === 0) field.takeWrites();
  }
  await field.tell();
  field.takeWrites();
}

// "|" is the caret.
test.each<[keyof typeof fields, string, string, string]>([
  ['coins', '', '1000000', '1.000.000|'],
  ['coins', '', '1234,50', '1.234,50|'],
  ['coins', '', '1234.125', '1.234,125|'],
  ['coins', '1.234.567|', '←←←', '1.234|'],
  ['coins', '1.234|', '←←←←←0,5', '0,5|'],
  ['coins', '1|2,5', '000', '10.00|2,5'],
  ['coins', '1|2.500', '.5', '1,5|2500'],
  ['coins', '1|.234.567', '.5', '1,5|234567'],
  ['order', '1.250|.000', '.5', '1.250,5|000'],
  ['rupiah', '', '1000,50', '1.000,|'],
  ['price', '', '1652000000', '1.652.000.000|'],
  ['price', '9|99,5', '12', '91.2|99,'],
  ['order', '', '1650000000', '1.650.000.000|'],
  ['order', '', '0.00125', '0,00125|'],
  ['order', '1.650|.000', '←←←725', '1.725|.000'],
  ['plan', 'Rp 1.5|00.000', '000', 'Rp 1.500.0|00.000'],
])('%s: %j and then "%s" is "%s", however quickly it is typed', async (kind, before, keys, after) => {
  const Field = fields[kind];
  const results: Record<string, string> = {};
  for (const [pace, rhythm] of Object.entries(paces)) {
    await render(<Field />);
    const field = new PhoneField();
    // Separators and "Rp" are left for the field to add: "1|2.500" is typed as "12500" and becomes
    // "12.500". The place of "|" then fits the caret in that grouped text.
    await type(field, before.replace(/[^\d,]/g, ''), paces.slowly);
    if (before) field.caret = before.indexOf('|');
    await type(field, keys, rhythm);
    results[pace] = `${field.text.slice(0, field.caret)}|${field.text.slice(field.caret)}`;
    await cleanup();
  }
  expect(results).toEqual(Object.fromEntries(Object.keys(paces).map((pace) => [pace, after])));
});

test('what is pasted into an emptied field is no key', async () => {
  await render(<fields.coins />);
  const field = new PhoneField();
  for (const text of ['12500', '', '0,5']) {
    // The whole text is replaced in one event, so "0,5" arrives as three characters at once in a
    // field that is empty.
    field.edit(text);
    await field.tell();
    field.takeWrites();
  }
  expect(field.text).toBe('0,5');
});
