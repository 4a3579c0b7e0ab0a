import { Glow as ColoredGlow } from 'modules/shared/pictures/Glow';

/** A soft light behind the top of a page of the web3 wallet. It fills its box, and comes first in it. */
export const Glow = () => <ColoredGlow color="#9B33F0" />;
