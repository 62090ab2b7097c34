// npm run sandbox: the platform's server alone.
import { readArguments } from '../scripts/arguments.mjs';
import { startSandbox } from '.';

async function main() {
  readArguments();
  const sandbox = await startSandbox({
    usual: { draftPace: 2, feedPace: 5, marketPace: 5, hasLolLeagues: true, hasLolPool: true },
  });
  const stop = () => sandbox.stop().then(() => process.exit(0));
  process.once('SIGINT', stop);
  process.once('SIGTERM', stop);
}

main().catch((error: Error) => {
  console.error(error.message);
  process.exit(1);
});
