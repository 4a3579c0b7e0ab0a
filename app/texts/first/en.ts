import states from 'modules/shared/states/text/en.json';
import shared from 'modules/shared/text/en.json';
import components from 'packages/components/text/en.json';
import type { Texts } from 'packages/i18n';
import network from 'packages/network/text/en.json';
import tesselUI from 'packages/tessel-ui/text/en.json';
import utils from 'packages/utils/text/en.json';
import shell from '../../text/en.json';

/** What the welcome pages say, and what stands around all pages. */
const texts: Texts = { ...shell, ...components, ...network, ...tesselUI, ...utils, ...shared, ...states };

export default texts;
