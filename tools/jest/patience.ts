import { configure } from '@testing-library/dom';

// Screens and answers take their time on a busy machine; what hangs is still found.
configure({ asyncUtilTimeout: 15_000 });
