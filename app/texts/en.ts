import type { Texts } from 'packages/i18n';
import utils from 'packages/utils/text/en.json';

const texts: Texts = {
  ...utils,
};

export default texts;
