import LanguageScreen from './LanguageScreen';

/** The same page in the Pro area; it leads back to that area's home. */
export default function ProLanguageScreen() {
  return <LanguageScreen isPro />;
}
