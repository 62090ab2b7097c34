import { takeTurns } from '@/utils/take_turns';

/** Phones run the app once; browsers may show it on several pages. */
export function onStorageChangedElsewhere(
  _listener: (key: string | null, text: string | null) => void,
): void {}

/** Like `takeTurns`, together with this browser's other pages: nothing, if one of them stays at it. */
export const takeTurnOnDevice: <Result>(
  name: string,
  task: () => Promise<Result>,
) => Promise<Result | undefined> = takeTurns();
