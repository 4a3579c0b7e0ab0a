import { yupResolver } from '@hookform/resolvers/yup';
import { createContext, type ReactElement, useContext, useMemo, useRef } from 'react';
import {
  Controller,
  type ControllerProps,
  type FieldPath,
  type FieldValues,
  FormProvider,
  type Resolver,
  type SubmitErrorHandler,
  type SubmitHandler,
  type UseFormProps,
  type UseFormReturn,
  useFormContext as useEnclosingForm,
  useFormState,
  useForm as useHookForm,
  useWatch,
} from 'react-hook-form';
import type { ObjectSchema } from 'yup';

/** The form kit's form. What its `handleSubmit` gives is a handler for presses. */
type FormOf<Values extends FieldValues> = Omit<UseFormReturn<Values>, 'handleSubmit'> & {
  handleSubmit: <Result>(
    onValid: SubmitHandler<Values, Result>,
    onInvalid?: SubmitErrorHandler<Values>,
  ) => () => Promise<Awaited<Result> | undefined>;
};

/**
 * Creates a form. Its schema checks all values, and each field's error carries the schema's message. It is sent once at a
 * time: a second press is another one only when what the handler returned has ended.
 */
export function useForm<Values extends FieldValues>({
  schema,
  ...options
}: UseFormProps<Values> & { schema?: ObjectSchema<Values> } = {}): FormOf<Values> {
  // The kit works out the same type from the schema, which the compiler cannot see while `Values` is open.
  const resolver = schema && (yupResolver(schema) as unknown as Resolver<Values>);
  const form = useHookForm<Values>(resolver ? { ...options, resolver } : options);
  const sending = useRef<Promise<unknown>>(undefined);
  return {
    ...form,
    handleSubmit: <Result,>(...handlers: Parameters<FormOf<Values>['handleSubmit']>) => {
      const submit = form.handleSubmit(...handlers);
      return () => {
        sending.current ??= submit().finally(() => {
          sending.current = undefined;
        });
        return sending.current as Promise<Awaited<Result> | undefined>;
      };
    },
  };
}

/** Takes what `useForm` gave, `<Form {...form}>`, and hands it to the fields inside. */
export const Form = FormProvider;

export const useFormContext = <Values extends FieldValues = FieldValues>(): FormOf<Values> =>
  useEnclosingForm<Values>();
export const useFormWatch = useWatch;

export const FormFieldContext = createContext<{ name?: string }>({});

/** Binds one value of the form to the element that edits it. */
export function FormField<Values extends FieldValues, Name extends FieldPath<Values>>(
  props: ControllerProps<Values, Name>,
): ReactElement {
  const field = useMemo(() => ({ name: props.name }), [props.name]);
  return (
    <FormFieldContext value={field}>
      <Controller {...props} />
    </FormFieldContext>
  );
}

/** The state of the field around the caller: for an input that shows its own error. */
export function useFormField() {
  const { name } = useContext(FormFieldContext);
  if (!name) throw new Error('useFormField should be used within <FormField>');
  const { getFieldState, resetField } = useEnclosingForm();
  const formState = useFormState({ name });
  return {
    name,
    resetField: (options?: Parameters<typeof resetField>[1]) => resetField(name, options),
    ...getFieldState(name, formState),
  };
}
