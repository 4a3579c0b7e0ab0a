export type { ExperimentVariant } from 'packages/platform/experiments';
export { AmplitudeExperiment, AmplitudeExperimentSelector } from './AmplitudeExperiment';
export {
  AmplitudeExperimentContext,
  AmplitudeExperimentProvider,
  useExperimentContext,
} from './AmplitudeExperimentProvider';
export { useQueryExperiment } from './useQueryExperiment';
