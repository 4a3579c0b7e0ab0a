/** One text names a control for screen readers and for tests alike. */
export const createTestProps = (label = '') => (label ? { accessibilityLabel: label, testID: label } : {});
