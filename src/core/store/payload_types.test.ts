import { cachedRead } from '@/core/api';
import { type AppDispatch, createReducer, serverOperation, storeAction } from '.';

declare module './types' {
  interface ActionPayloads {
    'test/RENAME_COMPLETED': { name: string; nickname?: string };
  }
}

const request = async () => ({ data: 'Ada' });
const failed = { type: 'test/RENAME_ERROR' } as const;

/** Never run: the type check fails when one of these mistakes is no longer found. */
void ((dispatch: AppDispatch) => {
  const type = 'test/RENAME_COMPLETED';
  // @ts-expect-error: no such action
  dispatch({ type: 'test/RENAMED', name: 'Ada' });
  // @ts-expect-error: a misspelt field
  dispatch({ type, name: 'Ada', nickName: 'A' });
  // @ts-expect-error: a misspelt field
  storeAction({ type, name: 'Ada', nickName: 'A' });
  // @ts-expect-error: a field is missing
  dispatch({ type });
  // @ts-expect-error: a field is missing
  serverOperation({ start: { type }, request, completed: () => ({ type, name: 'Ada' }), failed });
  // @ts-expect-error: a misspelt field that the action needs
  serverOperation({ request, completed: () => ({ type, nmae: 'Ada' }), failed });
  // @ts-expect-error: a misspelt field that it can do without
  serverOperation({ request, completed: () => ({ type, name: 'Ada', nickName: 'A' }), failed });
  serverOperation({
    request,
    completed: () => ({ type, name: 'Ada' }),
    // @ts-expect-error: a field that this failure does not carry
    failed: { type: 'test/RENAME_ERROR', name: 'Ada' },
  });
  // @ts-expect-error: the answer may lack the name
  serverOperation({ request, completed: (name) => ({ type, name }), failed });
  // @ts-expect-error: a misspelt field
  cachedRead({ type, path: [], minutes: 1, url: '/', payload: () => ({ nmae: 'A' }), failed });
  // @ts-expect-error: a misspelt field
  createReducer({ name: '' }, { [type]: (_, { nmae }) => ({ name: nmae }) });
  // @ts-expect-error: no such action
  createReducer({ name: '' }, { 'test/RENAMED': () => undefined });
});

it('gives the caller the payload once the errors are ruled out', async () => {
  const rename = serverOperation({
    request,
    completed: (name = '') => ({ type: 'test/RENAME_COMPLETED', name }),
    failed,
  });
  const outcome = await rename(
    ((action: object) => action) as AppDispatch,
    jest.fn().mockReturnValue({}),
  );
  // @ts-expect-error: it may have failed
  outcome.name satisfies string;
  expect(outcome.errors ? undefined : (outcome.name satisfies string)).toBe('Ada');
});
