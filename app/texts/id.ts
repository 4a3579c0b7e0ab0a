import type { Texts } from 'packages/i18n';
import utils from 'packages/utils/text/id.json';

const texts: Texts = {
  ...utils,
};

export default texts;
