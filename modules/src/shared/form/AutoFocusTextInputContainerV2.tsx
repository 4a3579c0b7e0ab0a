import {
  Children,
  cloneElement,
  isValidElement,
  type ReactElement,
  type ReactNode,
  type Ref,
  type RefCallback,
  useState,
} from 'react';
import type { TextInputProps } from 'react-native';
import { FormField } from './form';

type Input = { focus: () => void };
type FieldProps = { name: string; render?: (...binding: unknown[]) => ReactElement<InputProps> };
type InputProps = Pick<TextInputProps, 'onSubmitEditing' | 'returnKeyType'> & { inputRef?: Ref<Input> };

/** The inputs of a form in the order in which their fields first appeared. A field keeps its place for good. */
class Chain {
  private places = new Map<string, number>();
  private inputs: (Input | null)[] = [];

  /** The place of a field in the order of the form, the same at each render. */
  add(name: string): number {
    const place = this.places.get(name) ?? this.places.size;
    this.places.set(name, place);
    return place;
  }

  register(place: number, input: Input | null) {
    this.inputs[place] = input;
  }

  /** The next field that is on the screen. */
  after(place: number) {
    return this.inputs.find((input, other) => other > place && input);
  }
}

/** The return key of a field moves on to the next one. */
export function AutoFocusTextInputContainerV2({ children }: { children?: ReactNode }) {
  const [chain] = useState(() => new Chain());
  return linked(children, chain);
}

const linked = (children: ReactNode, chain: Chain): ReactNode =>
  Children.map(children, (child) => {
    if (!isValidElement<{ children?: ReactNode }>(child)) return child;
    if (child.type === FormField) return linkedField(child as ReactElement<FieldProps>, chain);
    const inner = child.props.children;
    return typeof inner === 'object' && inner ? cloneElement(child, undefined, linked(inner, chain)) : child;
  });

function linkedField(field: ReactElement<FieldProps>, chain: Chain) {
  const { name, render } = field.props;
  if (!render) return field;
  const place = chain.add(name);
  return cloneElement(field, {
    render: (...binding) => {
      const input = render(...binding);
      const { inputRef, onSubmitEditing } = input.props;
      return cloneElement(input, {
        inputRef: (element) => {
          chain.register(place, element);
          give(inputRef, element);
        },
        returnKeyType: chain.after(place) ? 'next' : 'done',
        onSubmitEditing: (event) => {
          chain.after(place)?.focus();
          onSubmitEditing?.(event);
        },
      });
    },
  });
}

function give(ref: Ref<Input> | undefined, input: Input | null) {
  if (typeof ref === 'function') (ref as RefCallback<Input>)(input);
  else if (ref) ref.current = input;
}
