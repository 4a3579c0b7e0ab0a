/** At most two letters that stand for a name, "budi santoso" is "BS". */
export const getInitial = (name = '') => (name.match(/\b\w/g) ?? []).slice(0, 2).join('').toUpperCase();
