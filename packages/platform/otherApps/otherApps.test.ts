/*
 * Addresses that the page itself would run, or without a scheme, give false.
 */
import { openOtherApp } from '.';

test.each(['javascript:alert(1)', ' java\nscript:alert(1)', 'data:text/html,<script>alert(1)</script>', 'wallet'])(
  '%j is no other app',
  async (address) => {
    expect(await openOtherApp(address)).toBe(false);
  },
);
