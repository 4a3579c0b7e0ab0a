import states from 'modules/shared/states/text/id.json';
import shared from 'modules/shared/text/id.json';
import components from 'packages/components/text/id.json';
import type { Texts } from 'packages/i18n';
import network from 'packages/network/text/id.json';
import tesselUI from 'packages/tessel-ui/text/id.json';
import utils from 'packages/utils/text/id.json';
import shell from '../../text/id.json';

/** What the welcome pages say, and what stands around all pages. */
const texts: Texts = { ...shell, ...components, ...network, ...tesselUI, ...utils, ...shared, ...states };

export default texts;
