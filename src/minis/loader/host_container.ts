/** The app itself, as minis name it. */
export const HOST_CONTAINER = 'tavolen';

/** What the app offers as modules of its own, loaded when they are first asked for. */
const modules = {
  index: () => import('./host_views'),
};

export type HostModules = {
  [Name in keyof typeof modules]: Awaited<ReturnType<(typeof modules)[Name]>>;
};

export const hasHostModule = (name: string): boolean => Object.hasOwn(modules, name);

export function importHostModule<Name extends keyof HostModules>(
  name: Name,
): Promise<HostModules[Name]> {
  return modules[name]() as Promise<HostModules[Name]>;
}
