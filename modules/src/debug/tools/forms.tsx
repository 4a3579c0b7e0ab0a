/*
 * Shows the same two-field form in three variants: without validation, with a schema, and with an
 * input that looks up its own error. Demo builds all three and differs only by its props. Valid
 * values go from the submit button into local state and are printed below it as JSON; they go
 * nowhere else.
 */
import { Form, FormField, useForm, useFormField } from 'modules/shared/form/form';
import { RetailTextInput } from 'modules/shared/form/RetailTextInput';
import { KeyboardAwareScrollView } from 'packages/components';
import { Box, Button, Text } from 'packages/tessel-ui';
import { type ComponentProps, type ComponentType, useState } from 'react';
import { type ObjectSchema, object, string } from 'yup';

type Values = { email: string; name: string };
/**
 * Taken from the input itself, so that a replacement for it accepts the same props.
 */
type InputProps = ComponentProps<typeof RetailTextInput>;

/**
 * The name's bounds are inclusive and count characters: "Sari" with 4 is refused, "Kawung" with 6
 * passes, and 11 are too many.
 */
const schema = object({ email: string().required().email(), name: string().required().min(5).max(10) });

/** Finds the error of its field by itself. */
const CustomTextInput = (props: InputProps) => (
  <RetailTextInput {...props} errorLabel={useFormField().error?.message} />
);

/**
 * Without a schema the form takes any input. Without Input the plain text field is used and Demo
 * hands it the error; a given Input gets no error and has to find it through the form field around
 * it.
 */
type DemoProps = { heading: string; schema?: ObjectSchema<Values>; Input?: ComponentType<InputProps> };

/**
 * The schema prop hides the constant of the same name above, so a variant is validated only if it
 * passes one in.
 */
function Demo({ heading, schema, Input }: DemoProps) {
  const form = useForm<Values>({ schema, defaultValues: { email: '', name: '' } });
  // Undefined until the first valid submit, which keeps the result line away; a refused submit
  // leaves the last result standing.
  const [submitted, setSubmitted] = useState<Values>();
  return (
    <Form {...form}>
      <KeyboardAwareScrollView>
        <Box p="m" gap="m">
          <Text variant="h3" accessibilityRole="header">
            {heading}
          </Text>
          {(['name', 'email'] as const).map((name) => (
            <FormField
              key={name}
              control={form.control}
              name={name}
              render={({ field: { onChange, ...field }, fieldState: { error } }) =>
                Input ? (
                  <Input {...field} onChangeText={onChange} placeholder={name} />
                ) : (
                  <RetailTextInput {...field} onChangeText={onChange} placeholder={name} errorLabel={error?.message} />
                )
              }
            />
          ))}
          <Button onPress={form.handleSubmit(setSubmitted)}>Submit</Button>
          {submitted ? <Text variant="label14">Submitted data: {JSON.stringify(submitted)}</Text> : null}
        </Box>
      </KeyboardAwareScrollView>
    </Form>
  );
}

/**
 * Even two empty fields can be submitted here, and are printed as empty texts.
 */
export const SimpleForm = () => <Demo heading="Simple Form" />;
export const SchemaValidationForm = () => <Demo heading="Schema Validation Form" schema={schema} />;
export const NestedInputForm = () => <Demo heading="Schema Validation Form" schema={schema} Input={CustomTextInput} />;
