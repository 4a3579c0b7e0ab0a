const WARNING = 'Non-serializable values were found in the navigation state';

/**
 * Some screens report back through callbacks in their parameters. The library warns about each of them in development,
 * since they are lost on a reload; those screens go home then.
 */
if (__DEV__) {
  const { warn } = console;
  console.warn = (...words: unknown[]) => {
    if (!String(words[0]).startsWith(WARNING)) warn(...words);
  };
}
