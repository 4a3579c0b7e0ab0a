// The exchange trades the rupiah as a token of its own, and calls it "IDRT" or "Rupiah Token" in places.

export const isIndonesianRupiah = (symbol = '') => /^idrt?$/i.test(symbol);

export const renameIDRT = (symbol: string) => (symbol === 'IDR' ? 'IDRT' : symbol);
export const renameToIDR = (symbol: string) => (symbol === 'IDRT' ? 'IDR' : symbol);
export const renameRupiah = (name: string) => (name === 'Rupiah Token' ? 'Rupiah' : name);
export const renameRupiahToken = (name: string) => (name === 'Rupiah' ? 'Rupiah Token' : name);
