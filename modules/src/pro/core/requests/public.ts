// Apart from the feature's other public parts: whoever leaves the app signs out of Pro, and that has to load at start-up.
export { fetchConfigBuilder } from '../fetchConfigBuilder';
export { useProStore } from '../stores/useProStore';
export { useFetch } from '../useFetch';
