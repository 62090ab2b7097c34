import { LocalCache } from '@/core/storage';
import { type Properties, tell } from './services';

const SAMPLE_MARK = '@tavolen/logrocket/is_sampled_user/v1';
const SAMPLED_SHARE = 0.1;
const MOST_IDENTIFICATIONS = 10;

/** A recording that was stopped is not begun again in the same process. */
const recording = { phase: 'new' as 'new' | 'running' | 'stopped', identifications: 0 };

export function logRocketInit(): void {
  if (recording.phase !== 'new') return;
  recording.phase = 'running';
  tell('logRocket', '$start');
}

export function logRocketShutdown(): void {
  logRocketEvent('$stop');
  if (recording.phase === 'running') recording.phase = 'stopped';
}

export function logRocketEvent(event: string, properties?: Properties): void {
  if (recording.phase === 'running') tell('logRocket', event, properties);
}

export function logRocketIdentify(userId: string, traits: Properties): void {
  if (recording.phase !== 'running' || recording.identifications >= MOST_IDENTIFICATIONS) return;
  recording.identifications += 1;
  logRocketEvent('$set_user_id', { ...traits, userId });
}

/** Headers, queries and bodies hold tokens, passwords and bank numbers: none of them is recorded. */
export function recordRequest(method: string, address: string, status?: number): void {
  logRocketEvent('$request', { method, address: address.split('?')[0], status });
}

/** Nothing while it is not decided. */
export async function checkIsSampledUser(): Promise<boolean | undefined> {
  const mark = await LocalCache.get(SAMPLE_MARK);
  return mark === undefined ? undefined : mark === 'true';
}

/** Decides, once for an install, whether its sessions are recorded. */
export async function sampleUser(): Promise<void> {
  if ((await checkIsSampledUser()) !== undefined) return;
  await LocalCache.set(SAMPLE_MARK, Math.random() < SAMPLED_SHARE);
}
