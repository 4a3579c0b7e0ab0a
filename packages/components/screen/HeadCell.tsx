/** Phones know where a head lies that stays at the top. */
export const HeadCell = undefined;
