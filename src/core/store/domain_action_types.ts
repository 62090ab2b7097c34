import { ActionTypes } from './action_helpers';

/** The action types of a domain: each constant's value is the domain, a slash and its name. */
export function domainActionTypes<const Domain extends string, const Name extends string>(
  domain: Domain,
  names: readonly Name[],
): { [Key in Name]: `${Domain}/${Key}` } {
  const types = Object.fromEntries(names.map((name) => [name, `${domain}/${name}`]));
  return ActionTypes().build(types) as { [Key in Name]: `${Domain}/${Key}` };
}
