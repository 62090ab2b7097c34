/**
 * Resolves when the server has answered the load's first request. The app gets that answer only when
 * the given function is called, which waits for the load's end.
 */
export function holdAnswer(load: () => Promise<unknown>): Promise<() => Promise<unknown>> {
  const send = globalThis.fetch;
  return new Promise((isAnswered) => {
    jest.spyOn(globalThis, 'fetch').mockImplementationOnce(async (...request) => {
      const answer = await send(...request);
      return new Promise((deliver) =>
        isAnswered(() => {
          deliver(answer);
          return loading;
        }),
      );
    });
    const loading = load();
  });
}
