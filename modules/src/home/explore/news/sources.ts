import type { TFunction } from 'i18next';
import { K_NEWS_SOURCES } from '../constants';

type Label = { id: number | string; name: string };
export type NewsSource = Label & { title: string; description: string; isRecommended: boolean; testID?: string };

const placeOf = ({ name }: Label) => K_NEWS_SOURCES.findIndex(({ key }) => key === name);

/** The exchange's feeds in our words and order; one that we have no words for comes first, under its own name. */
export const sourcesOf = (labels: Label[], t: TFunction): NewsSource[] =>
  labels
    .map((label) => {
      const known = K_NEWS_SOURCES[placeOf(label)];
      return {
        ...label,
        title: known ? t(known.title) : label.name,
        description: known?.desc ? t(known.desc) : '',
        isRecommended: known?.isRecommended ?? false,
        testID: known?.testID,
      };
    })
    .sort((one, other) => placeOf(one) - placeOf(other));
