import { randomUUID } from 'node:crypto';
import type { Domain } from '../domain';
import { captchaRoutes, demandCaptcha } from './captcha';
import { gifRoutes } from './gifs/routes';
import { linkPosts, setInstallLink } from './links';
import { geocodingRoutes, locationPosts, setPlace, setProxy } from './location';
import { placesRoutes } from './places';
import { listCalls, parseBody, recordCall, requireKey, type ServiceCall } from './recorder';
import { supportRoutes } from './support';
import { textDetectionPosts } from './text_detection';

/** Stands in for every service outside the platform, and shows at /outside what each was sent. */
export const outsideServicesDomain: Domain = {
  directory: __dirname,
  records: {
    serviceCalls: () => [],
    captcha: () => ({ demand: 'nothing' }),
    fraudChecks: () => ({ proxy: false }),
    commonPlace: () => ({}),
    installLinks: () => new Map(),
  },
  resolvers: {},
  routes: {
    '/outside': ({ query }, { world }) => listCalls(world, query.get('service')),
    ...captchaRoutes,
    ...geocodingRoutes,
    ...gifRoutes,
    '/outside/store': (_, { world }) => ({ results: [{ version: world.appInfo.store_version }] }),
    ...placesRoutes,
    ...supportRoutes,
  },
  posts: {
    ...locationPosts,
    ...linkPosts,
    ...textDetectionPosts,
    /** Reads an identity document; the check of somebody's identity knows it by this id. */
    '/outside/document_scan'({ query }, { world }) {
      requireKey(query);
      recordCall(world, { service: 'documents', event: 'scan', properties: {} });
      return { documentUuid: randomUUID() };
    },
    '/outside/:service'({ params: { service }, query, body }, { world }) {
      requireKey(query);
      for (const call of parseBody<{ calls?: ServiceCall[] }>(body).calls ?? []) {
        recordCall(world, { ...call, service });
      }
      return {};
    },
    /** A crash report is three lines: its id, its type, and the report. */
    '/api/:project/envelope/'({ query, body = '' }, { world }) {
      requireKey(query, 'sentry_key');
      const [, header, report] = body.split('\n');
      const event = parseBody<{ type: string }>(header).type;
      recordCall(world, { service: 'crashes', event, properties: parseBody(report) });
      return {};
    },
  },
  commands: {
    install_link: setInstallLink,
    /** From now on guarded requests need `{ demand }`: "checkbox", "score" or "nothing". */
    captcha: demandCaptcha,
    proxy: setProxy,
    place: setPlace,
    /** What the services were sent, oldest first: `{ service }` for one of them. */
    sent: (world, { service }: { service?: string }) => listCalls(world, service),
  },
};
