/** Phones draw the two letters of a country as its flag. */
export const canDrawFlags = () => true;
