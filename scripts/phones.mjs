// Android phones and emulators that are plugged into this machine.
import { ports, run } from './machine.mjs';

const adb = (...args) => run('adb', args, { shown: false });

/** Makes "localhost" on it lead to the servers here, and says how that went. */
async function forwardPorts(phone) {
  const answers = await Promise.all(
    Object.values(ports).map((port) => adb('-s', phone, 'reverse', `tcp:${port}`, `tcp:${port}`)),
  );
  const refusal = answers.find(({ code }) => code !== 0);
  return refusal
    ? `The phone ${phone} cannot reach the sandbox: ${refusal.output.trim()}`
    : `The phone ${phone} reaches the sandbox.`;
}

/** What was last said of each. */
let said = new Map();

/** Without `adb` there are none. */
async function forwardPortsToPresent() {
  const { output } = await adb('devices');
  const phones = [...output.matchAll(/^(\S+)\t/gm)].map(([, serial]) => serial);
  const news = await Promise.all(phones.map(async (phone) => [phone, await forwardPorts(phone)]));
  for (const [phone, sentence] of news) {
    if (said.get(phone) !== sentence) console.log(sentence);
  }
  said = new Map(news);
}

/** Also leads those here that are plugged in, or permit it, later. One that was unplugged has forgotten it. */
export async function forwardPortsToPhones() {
  await forwardPortsToPresent();
  if (said.size === 0) console.log('No Android phone is plugged in: see README.md for that.');
  const lookAgain = () => setTimeout(() => forwardPortsToPresent().then(lookAgain), 3000).unref();
  lookAgain();
}
