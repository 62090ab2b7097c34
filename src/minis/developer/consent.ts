import { ask, showToast } from '@/core/message_bus';
import type { Hello } from './wire';

const IP_ADDRESS = /^(?:(?:25[0-5]|2[0-4]\d|1\d\d|[1-9]?\d)(?:\.(?!$)|$)){4}$/;

/** It stands in the question to the user, and may add nothing to that. */
const NAME = /^.{1,40}$/;

const isText = (value: unknown): value is string => typeof value === 'string';

/**
 * The app loads code from the address that a mini names: it must be a machine's, and no more. The
 * rest is drawn in the list of minis.
 */
export function isHello(message: object): message is Hello {
  const { _ip, _name, _description, _entitlements }: Partial<Hello> = message;
  return (
    isText(_ip) &&
    IP_ADDRESS.test(_ip) &&
    isText(_name) &&
    NAME.test(_name) &&
    isText(_description ?? '') &&
    Array.isArray(_entitlements ?? []) &&
    (_entitlements ?? []).every(isText)
  );
}

async function askToConnect({ _ip, _name }: Hello, caller: string): Promise<boolean> {
  const machine = caller === _ip ? _ip : `${caller}, with code from ${_ip},`;
  const isWanted = await ask({
    title: `Connect “${_name}”?`,
    message: `The computer at ${machine} gets your leagues, your location and all that you allow its mini. Its code runs unchecked and can reach everything in the app, also your account. Connect only a computer of your own.`,
    confirm: 'Connect',
    cancelable: false,
  });
  if (!isWanted) showToast({ text: 'Turn Dev Mode off and on to be asked again.' });
  return isWanted;
}

/**
 * Asks the user once about each machine, and again when it names another address for its code. One
 * that he has refused can ask no more. In another network the same address is somebody else's, so
 * each gets a consent of its own.
 */
export function createConsent() {
  const admitted = new Set<string>();
  /** By machine: each question waits for the answer to the one before. */
  const answers = new Map<string, Promise<boolean>>();
  return (hello: Hello, caller: string): Promise<boolean> => {
    const key = `${caller} ${hello._ip}`;
    const decide = async (isWelcome: boolean) => {
      if (!isWelcome || admitted.has(key)) return isWelcome;
      const isAdmitted = await askToConnect(hello, caller);
      if (isAdmitted) admitted.add(key);
      return isAdmitted;
    };
    const answer = (answers.get(caller) ?? Promise.resolve(true)).then(decide);
    answers.set(caller, answer);
    return answer;
  };
}
