/*
 * Lists the password requirements in one line, coloured and marked by whether the value meets
 * them.
 */
import { Text } from 'packages/tessel-ui';
import { Fragment } from 'react';
import { requirementsOf, usePasswordValidation } from './rules';

/** What a new password needs, ticked off while it is typed. */
export function PasswordHelperText({ value }: { value: string }) {
  const { getRequirementText, validateRequirements } = usePasswordValidation();
  // Both calls use the default options, so each listed key has a result. "abcdefgh" ticks length
  // and lower case and crosses the other two; an empty value gets no marks.
  const isMet = validateRequirements(value);
  return (
    <Text variant="label12" opacity={0.9}>
      {requirementsOf().map((key, index) => (
        <Fragment key={key}>
          {index > 0 ? ' | ' : ''}
          <Text color={value ? (isMet[key] ? 'alertSuccess' : 'alertDanger') : undefined}>
            {getRequirementText(key)}
            {value ? (isMet[key] ? ' ✓' : ' ✕') : ''}
          </Text>
        </Fragment>
      ))}
    </Text>
  );
}
