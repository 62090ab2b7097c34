/*
 * Collects what the update gate needs to know and answers two questions about it: is the build
 * under the server's minimum version, and must an update be installed first. gatherFacts looks for
 * a crash first, because that sets how long it waits for the server, and then asks for all else at
 * once. The two predicates read the finished facts, and a missing fact never demands anything.
 */
import { CAUGHT_ERROR, logException } from '@/core/crash';
import { ChunkedStorage } from '@/core/storage';
import type { AppDispatch } from '@/core/store';
import { getAppVersion } from '@/platform/device_info';
import { didCrashLastLaunch } from '@/platform/last_launch';
import { type UpdateMetadata, updateService } from '@/platform/updates';
import { type AppInfo, getAppInfo } from '@/state/preference';
import { Duration } from '@/utils/duration';
import { compareVersionNumbers } from '@/utils/versions';
import { getFlavour } from './deployment_key';
import type { StepTrail } from './step_trail';

/** What the gate decides on. Whatever could not be found out is missing. */
export interface UpdateFacts {
  didCrash: boolean;
  running?: UpdateMetadata;
  pending?: UpdateMetadata;
  appInfo?: AppInfo;
}

export const QUERY = '_queryUpdateState';

async function findCrash(trail: StepTrail): Promise<boolean> {
  const hasDied = await trail.attempt(`${QUERY}:didCrashLastLaunch`, didCrashLastLaunch());
  // The mark is reset once read, so one caught error counts for a single start.
  const mark = await trail.survive(`${QUERY}:caughtError`, ChunkedStorage.getItem(CAUGHT_ERROR));
  if (mark !== 'true') return Boolean(hasDied);
  trail.note(`${QUERY}:caughtError`);
  ChunkedStorage.setItem(CAUGHT_ERROR, 'false').catch(logException);
  return true;
}

export async function gatherFacts(dispatch: AppDispatch, trail: StepTrail): Promise<UpdateFacts> {
  const didCrash = await findCrash(trail);
  trail.note(`${QUERY}:didCrash:${didCrash}`);

  // After a crash it is worth waiting longer for word of a repair.
  const timeout = Duration.seconds(didCrash ? 15 : 5);
  // One rejection among the three loses all three answers; the gate then decides on didCrash
  // alone.
  const answers = Promise.all([
    trail.follow(`${QUERY}:getUpdateMetadata`, updateService.getRunning()),
    trail.follow(`${QUERY}:getUpdateMetadataPending`, updateService.getPending()),
    trail.follow(`${QUERY}:getAppInfo`, dispatch(getAppInfo({ timeout }))),
  ]);
  const [running, pending, outcome] =
    (await trail.attempt(`${QUERY}:getMetadataAndAppInfo`, answers)) ?? [];

  const appInfo = outcome?.errors ? undefined : outcome?.appInfo;
  // No usable answer came in time, so a more patient request is sent. It is not awaited, and its
  // answer does not reach these facts.
  if (!Object.keys(appInfo ?? {}).length) {
    const step = `${QUERY}:getAppInfo:retry`;
    trail.note(step);
    dispatch(getAppInfo({ timeout: Duration.minutes(1), retry: 2 })).then(({ errors }) =>
      trail.note(`${step}:${errors ? 'failure' : 'success'}`),
    );
  }
  return { didCrash, running, pending, appInfo };
}

/**
 * Parts compare as numbers: 5.1.0 is lower than 5.10. No demand means not lower.
 */
const isLower = (own: string, demanded: unknown) =>
  typeof demanded === 'string' && compareVersionNumbers(own, demanded) === -1;

export const isBelowMinimumVersion = ({ appInfo }: UpdateFacts): boolean =>
  isLower(getAppVersion(), appInfo?.min_versions?.[getFlavour()]);

export function isUpdateRequired({ appInfo, running, pending }: UpdateFacts): boolean {
  // Version 5.1.0 is looked up as 5_1_0. With v10 required, a running v9 compares 9 with 10 and is
  // behind; without a running update, 0 is compared.
  const required = appInfo?.codepush?.[getFlavour()]?.[getAppVersion().replaceAll('.', '_')];
  const isBehind = isLower((running?.label ?? 'v0').slice(1), required?.slice(1));
  return isBehind || Boolean(pending?.isMandatory);
}
