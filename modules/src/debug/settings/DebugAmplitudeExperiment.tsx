/*
 * Shows on the device whether experiments are resolved. Two fixed keys are tried through the
 * components that the app has for experiments, and below them comes each variant that the
 * experiment client holds, with its value and description. The texts are plain samples, so what
 * appears tells which branch was taken.
 */
import { useNavigation } from '@react-navigation/native';
import {
  AmplitudeExperiment,
  AmplitudeExperimentSelector,
  type ExperimentVariant,
  useExperimentContext,
} from 'packages/experiments';
import { Box, Text, useNavigationHeader } from 'packages/tessel-ui';
import { ScrollView } from 'react-native';

/**
 * Asked for twice below, with "on" and with "off" as the target, so the line that appears tells
 * which variant this device has.
 */
const K_FLAG_TESTING_EMPLOYEE_ONLY = 'testing-feature-employee-only';
const K_EXPERIMENT_TESTING_SAMPLE = 'testing-sample-experiment';

/**
 * The cast only informs the type checker. A missing payload, or one without a description, gives
 * undefined instead of an error.
 */
const describe = (payload: unknown) => (payload as { description?: string } | undefined)?.description;

const Line = ({ text }: { text?: string }) => (
  <Text variant="label14" mx="m" my="s">
    {text}
  </Text>
);

/**
 * Passes its whole argument on as the payload, and does not look for a payload field inside it.
 */
const Description = (payload: unknown) => <Line text={describe(payload)} />;

function Variant({ name, variant }: { name: string; variant: ExperimentVariant }) {
  return (
    <Box px="m" py="s" borderTopWidth={1} borderBottomWidth={1} borderColor="outline">
      <Text variant="label16" fontFamily="Inter-SemiBold">
        {name}
      </Text>
      <Text variant="label16">Value: {variant.value}</Text>
      <Text variant="label16">{describe(variant.payload) ?? 'no description'}</Text>
    </Box>
  );
}

/** Two gates of our own that show whether experiments work at all, and the variants that this device holds. */
export default function DebugAmplitudeExperiment() {
  useNavigationHeader({ navigation: useNavigation(), title: 'Experiments' });
  // The experiment client can be absent; the list of variants is then empty, and the samples above
  // it are still drawn.
  const { experiment } = useExperimentContext();
  return (
    <ScrollView scrollIndicatorInsets={{ right: 1 }}>
      <AmplitudeExperiment variantKey={K_FLAG_TESTING_EMPLOYEE_ONLY} targetVariant="on">
        <Line text="Hello World!" />
      </AmplitudeExperiment>
      <AmplitudeExperiment variantKey={K_FLAG_TESTING_EMPLOYEE_ONLY} targetVariant="off">
        <Line text="Message cannot be shown!" />
      </AmplitudeExperiment>
      <AmplitudeExperimentSelector
        variantKey={K_EXPERIMENT_TESTING_SAMPLE}
        renderLoading={() => <Line text="Loading...." />}
        variants={{ control: Description, treatment: Description, off: () => <Line text="Off variant" /> }}
      />
      {Object.entries(experiment?.all() ?? {}).map(([name, variant]) => (
        <Variant key={name} name={name} variant={variant} />
      ))}
    </ScrollView>
  );
}
