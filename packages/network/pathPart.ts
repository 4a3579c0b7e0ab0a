/**
 * A part of an address that comes from outside: from a link, say, which brings any text. Dots alone would lead to another
 * address, and no encoding keeps them from that.
 */
export const pathPart = (text: string): string => encodeURIComponent(text).replace(/^\.+$/, '-');
