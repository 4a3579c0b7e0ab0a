/*
 * Shows the local feature flags as rows with a switch each, or a short text when there are none; a
 * switch passes on only its key, and useFeatureFlags works out the new value and reads the flags
 * again.
 */
import { Text } from 'packages/tessel-ui';
import { Switch } from 'react-native';
import { Heading } from '../menu/Heading';
import { ToolRow } from '../menu/ToolRow';
import { useFeatureFlags } from './useFeatureFlags';

export function FeatureFlagsList() {
  const { flags, toggleFlag } = useFeatureFlags();
  const entries = Object.entries(flags);
  if (!entries.length) {
    return (
      <Text variant="label14" m="m">
        No feature flags available
      </Text>
    );
  }
  return (
    <>
      <Heading title="Feature Flags" />
      {entries.map(([key, { title, enabled }]) => (
        <ToolRow key={key} label={title}>
          <Switch accessibilityLabel={title} value={enabled} onValueChange={() => toggleFlag(key)} />
        </ToolRow>
      ))}
    </>
  );
}
