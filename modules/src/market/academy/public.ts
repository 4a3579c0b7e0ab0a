// Apart from the feature's other public parts: its cards must not load with them at start-up.
export { AcademySliderItem } from './AcademySliderItem';
export { ACADEMY_API_URL, type AcademyPost, fetchPosts } from './api';
export { parseHtmlEntities } from './parseHtmlEntities';
export { useAcademyAddress } from './useAcademyAddress';
