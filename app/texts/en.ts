import type { Texts } from 'packages/i18n';
import network from 'packages/network/text/en.json';
import tesselUI from 'packages/tessel-ui/text/en.json';
import utils from 'packages/utils/text/en.json';

const texts: Texts = {
  ...network,
  ...tesselUI,
  ...utils,
};

export default texts;
