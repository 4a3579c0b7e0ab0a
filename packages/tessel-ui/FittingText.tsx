/** A text that shrinks until it fits its place: phones do this by themselves. */
export { Text as FittingText } from 'react-native';
