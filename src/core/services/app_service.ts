/*
 * Describes a single query for the app's switches and reads it through a hook. useAppInfo passes
 * useServiceData the description from getAppInfo, which a caller may also give a timeout, and
 * pickAppInfo, which unwraps the one field and gives undefined if the answer lacks it.
 */
import { field, prepareQuery } from '@/core/api';
import type { RootState } from '@/core/store';
import { type DataOptions, describeQuery, inMinutes, useServiceData } from './service_query';

type AppInfo = NonNullable<RootState['preference']['appInfo']>;
type Answer = { app_info?: AppInfo };

const getAppInfoKey = () => ['app', 'app-info'];

const getAppInfo = ({ timeout }: { timeout?: number } = {}) =>
  describeQuery(
    getAppInfoKey(),
    prepareQuery('app_info', { app_info: field<AppInfo>('app_info') }),
    inMinutes(1),
    timeout,
  );

const pickAppInfo = ({ app_info }: Answer) => app_info;

function useAppInfo(options?: DataOptions<Answer, AppInfo | undefined>) {
  return useServiceData(getAppInfo(), pickAppInfo, options);
}

/** The platform's switches for the whole app. */
export const AppService = {
  Cache: { Keys: { getAppInfoKey } },
  QueryGenerators: { getAppInfo },
  Hooks: { useAppInfo },
};
