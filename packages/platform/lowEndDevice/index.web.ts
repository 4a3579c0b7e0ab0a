/**
 * In a browser no device is asked: the answer is fixed.
 */
export const isLowEndDevice = () => false;
