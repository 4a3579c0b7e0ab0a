import type { Texts } from 'packages/i18n';
import network from 'packages/network/text/id.json';
import utils from 'packages/utils/text/id.json';

const texts: Texts = {
  ...network,
  ...utils,
};

export default texts;
