const START = 6;
const END = 4;
const CUT = '...';

/** Both ends of a long identifier, which is what people compare: "0x52ab...91fe". */
export const truncateAddress = (text: string) =>
  text.length > START + CUT.length + END ? `${text.slice(0, START)}${CUT}${text.slice(-END)}` : text;
