import type { Texts } from 'packages/i18n';
import network from 'packages/network/text/id.json';
import tesselUI from 'packages/tessel-ui/text/id.json';
import utils from 'packages/utils/text/id.json';

const texts: Texts = {
  ...network,
  ...tesselUI,
  ...utils,
};

export default texts;
