/*
 * Checks the minimum age by moving the birthday 21 years on and comparing it with now.
 */
import { readBirthDate, toDate } from 'modules/identity/ekyc/form/public';

export const K_PERPS_KYC_MIN_AGE_REQUIREMENT = 21;

/** Whose birthday isn't known is not refused for it. */
export function isOldEnough(dob: string | undefined, now = new Date()): boolean {
  // A missing or unreadable date ends here with true.
  const birthDate = readBirthDate(dob);
  if (!birthDate) return true;
  const birthday = toDate(birthDate);
  birthday.setFullYear(
    birthday.getFullYear() + K_PERPS_KYC_MIN_AGE_REQUIREMENT,
    birthday.getMonth(),
    birthday.getDate(),
  );
  // The day itself counts: born on 10 May 2000, one passes on 10 May 2021.
  birthday.setHours(0);
  return birthday <= now;
}
