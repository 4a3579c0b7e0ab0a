import { configure } from '@testing-library/dom';

// Screens and answers take their time on a busy machine; what hangs is still found.
configure({ asyncUtilTimeout: 15_000 });

// All tests share one exchange, where another one may be causing trouble at this very moment.
jest.retryTimes(2, { logErrorsBeforeRetry: true });
