import type { Command, Domain, World } from '../domain';
import { parseBody, recordCall, requireKey } from './recorder';

declare module '../domain' {
  interface WorldRecords {
    /** Links that were pressed where the app was not yet installed, each for one first start. */
    installLinks: Map<string, string>;
  }
}

/**
 * An invitation's address ends in its code; the record that the service keeps of it is flat. Whether
 * the code is still good, or ever was, only the platform knows.
 */
function findInvitation(world: World, path: string): object {
  const code = path.match(/^\/i\/([\w-]+)$/)?.[1];
  const invite = world.invites.get(code ?? '');
  return code ? { ...invite?.metadata, type: invite?.type ?? 'league_invite', code } : {};
}

/** The link of a promotion, such as the one for somebody's friends, ends in its code. */
function findPromotion(path: string): string | undefined {
  const code = path.match(/^\/promo\/([\w%-]+)$/)?.[1];
  return code && `vevoreruza://onboarding/picks?promoCode=${decodeURIComponent(code)}`;
}

type Reader = (link: URL, isFirstSession: boolean, world: World) => object;

const queryOf = (link: URL) => Object.fromEntries(link.searchParams);

/** Any other link says in its query what it stands for, in place of a record kept by the service. */
const READERS: Record<string, Reader> = {
  branch: (link, isFirstSession, world) => ({
    '~id': world.nextId(),
    '+click_timestamp': Math.floor(world.now() / 1000),
    ...findInvitation(world, link.pathname),
    ...queryOf(link),
    '+clicked_branch_link': true,
    '+is_first_session': isFirstSession,
  }),
  singular: (link) => ({ deeplink: queryOf(link).deeplink ?? findPromotion(link.pathname) }),
};

export const linkPosts: Domain['posts'] = Object.fromEntries(
  Object.entries(READERS).map(([service, read]) => [
    `/outside/${service}/open`,
    ({ query, body }, { world }) => {
      requireKey(query);
      const question = parseBody<{ link?: string }>(body);
      recordCall(world, { service, event: '$open', properties: question });
      const link = question.link ?? world.installLinks.get(service);
      if (!question.link) world.installLinks.delete(service);
      if (!link || !URL.canParse(link)) return {};
      return read(new URL(link), !question.link, world);
    },
  ]),
);

/** The next app that starts for the first time was installed from `{ link }`. */
export const setInstallLink: Command = (world, { link }: { link: string }) => {
  for (const service of Object.keys(READERS)) world.installLinks.set(service, link);
};
