/** Runs in the page before its own code: what has been done by the time that the text is there. */
export function watchStart(text) {
  let modules = 0;
  let define;
  const counted =
    (evaluate) =>
    (...given) => {
      modules += 1;
      return evaluate(...given);
    };
  // The bundler's runtime puts the function here with which every module is defined.
  Object.defineProperty(globalThis, '__d', {
    set: (original) => {
      define = (evaluate, ...rest) => original(counted(evaluate), ...rest);
    },
    get: () => define,
  });
  globalThis.started = new Promise((resolve) => {
    const observer = new MutationObserver(() => {
      if (!document.body?.textContent.includes(text)) return;
      observer.disconnect();
      const bytes = performance
        .getEntriesByType('resource')
        .filter(({ name }) => name.endsWith('.js'))
        .reduce((sum, { encodedBodySize }) => sum + encodedBodySize, 0);
      resolve({ modules, milliseconds: performance.now(), kilobytes: bytes / 1000 });
    });
    observer.observe(document, { childList: true, subtree: true });
  });
}
