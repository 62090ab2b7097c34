import { type Domain, Refusal } from '../domain';
import { captchaRoutes, demandCaptcha } from './captcha';
import { gifRoutes } from './gifs/routes';
import { placesRoutes } from './places';
import { listCalls, recordCall, requireKey, type ServiceCall } from './recorder';
import { supportRoutes } from './support';

function parse<Value>(text = ''): Value {
  try {
    return JSON.parse(text);
  } catch {
    throw new Refusal('The body must be JSON.', 'invalid_request');
  }
}

/** Stands in for every service outside the platform, and shows at /outside what each was sent. */
export const outsideServicesDomain: Domain = {
  directory: __dirname,
  records: { serviceCalls: () => [], captcha: () => ({ demand: 'nothing' }) },
  resolvers: {},
  routes: {
    '/outside': ({ query }, { world }) => listCalls(world, query.get('service')),
    ...captchaRoutes,
    ...gifRoutes,
    ...placesRoutes,
    ...supportRoutes,
  },
  posts: {
    '/outside/:service'({ params: { service }, query, body }, { world }) {
      requireKey(query);
      for (const call of parse<{ calls?: ServiceCall[] }>(body).calls ?? []) {
        recordCall(world, { ...call, service });
      }
      return {};
    },
    /** A crash report is three lines: its id, its type, and the report. */
    '/api/:project/envelope/'({ query, body = '' }, { world }) {
      requireKey(query, 'sentry_key');
      const [, header, report] = body.split('\n');
      const event = parse<{ type: string }>(header).type;
      recordCall(world, { service: 'crashes', event, properties: parse(report) });
      return {};
    },
  },
  commands: {
    /** From now on guarded requests need `{ demand }`: "checkbox", "score" or "nothing". */
    captcha: demandCaptcha,
    /** What the services were sent, oldest first: `{ service }` for one of them. */
    sent: (world, { service }: { service?: string }) => listCalls(world, service),
  },
};
