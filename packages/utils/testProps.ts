/** Names a control for tests, and for nobody else: a screen reader would read it out in place of the words. */
export const createTestProps = (testID = '') => (testID ? { testID } : {});
