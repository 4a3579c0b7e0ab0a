import { Indonesia, UnitedStatesAmerica } from 'packages/icons';

/** Each language by its own name, so that whoever landed in the wrong one finds back. */
export const languages = [
  { value: 'id', name: 'Bahasa Indonesia', Flag: Indonesia, testID: 'radio-button-bahasa-indonesia' },
  { value: 'en', name: 'English', Flag: UnitedStatesAmerica, testID: 'radio-button-english' },
] as const;
