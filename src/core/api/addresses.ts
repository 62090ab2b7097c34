import config, { buildSettings } from '@/core/config';
import { getPageHost, getPageProtocol } from '@/platform/page';

export interface AddressOptions {
  /** Takes the place of the configured API base for this call. */
  base_api_url?: string;
}

const isWebBuild = () => buildSettings.platform === 'web';

/** The address of a path of the API. */
export function buildApiUrl(path: string, options: AddressOptions = {}): string {
  if (isWebBuild()) return path;
  return `${options.base_api_url ?? config.app.base_api_url}${path}`;
}

/** The base that paths of `get` requests are appended to. */
export function getBaseApiUrl(): string {
  const pageHost = getPageHost();
  if (!isWebBuild() || !pageHost) return config.app.base_api_url;
  const separator = pageHost.split('.').length === 3 ? '-' : '.';
  return `${getPageProtocol()}//api${separator}${pageHost}`;
}

type PathValue = string | number | boolean;

/** "." and ".." would climb to another path, even when encoded once. */
const encodePathValue = (value: PathValue) =>
  /^\.{1,2}$/.test(String(value))
    ? String(value).replaceAll('.', '%252E')
    : encodeURIComponent(value);

/** Writes values into a path, each as one encoded piece: pathOf`/players/${sport}/${playerId}` */
export const pathOf = (texts: TemplateStringsArray, ...values: PathValue[]) =>
  String.raw({ raw: texts }, ...values.map(encodePathValue));

type QueryValue = PathValue | null | undefined;
export type QueryParams = Record<string, QueryValue | readonly PathValue[]>;

const compareValues = (a: PathValue, b: PathValue) => (a < b ? -1 : a > b ? 1 : 0);

/** "?season=2024&weeks[]=1&weeks[]=2"; lists in ascending order, values not given left out. */
export function buildQueryText(params: QueryParams = {}): string {
  const pieces = Object.entries(params).flatMap(([name, value]) => {
    const key = encodeURIComponent(name);
    if (value === undefined || value === null) return [];
    if (typeof value !== 'object') return [`${key}=${encodeURIComponent(value)}`];
    return [...value].sort(compareValues).map((item) => `${key}[]=${encodeURIComponent(item)}`);
  });
  return pieces.length > 0 ? `?${pieces.join('&')}` : '';
}
