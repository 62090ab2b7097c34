// Android phones and emulators that are plugged into this machine.
import { ports, run } from './machine.mjs';

const adb = (...args) => run('adb', args, { shown: false });

/** Makes "localhost" on each of them lead to the servers here. Without `adb` there are none. */
export async function forwardPortsToPhones() {
  const { output } = await adb('devices');
  const phones = [...output.matchAll(/^(\S+)\tdevice\b/gm)].map(([, serial]) => serial);
  if (phones.length === 0) console.log('No Android phone is plugged in: see README.md for that.');
  for (const phone of phones) {
    const answers = await Promise.all(
      Object.values(ports).map((port) => adb('-s', phone, 'reverse', `tcp:${port}`, `tcp:${port}`)),
    );
    const refusal = answers.find(({ code }) => code !== 0);
    console.log(
      refusal
        ? `The phone ${phone} cannot reach the sandbox: ${refusal.output.trim()}`
        : `The phone ${phone} reaches the sandbox.`,
    );
  }
}
