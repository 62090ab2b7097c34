import { createHash } from 'node:crypto';
import { createServer, type IncomingMessage, type Server, type ServerResponse } from 'node:http';
import { type Context, type Domain, Page, type Person, Refusal, type World } from '../domain';
import { CAPTCHA_SCRIPT_PATH } from '../outside_services/captcha';
import type { createControl } from './control';
import { AnswerLost, Dropped, EmptyAnswer, type Faults } from './faults';
import { createGraphQL, type GraphQLRequest } from './graphql';
import { addressOf, isAllowedOrigin, readBody, readJson, sendJson } from './http';
import { createRouter } from './routes';
import { type FileStore, storeUpload } from './uploads';

export interface ApiSettings {
  world: World;
  domains: Domain[];
  faults: Faults;
  control: ReturnType<typeof createControl>;
  files: FileStore;
  identify(token: string | undefined): Person | undefined;
  renewToken(world: World, token: string | undefined): string | undefined;
}

type Handler = (
  request: IncomingMessage,
  response: ServerResponse,
  context: Context,
) => Promise<void>;

const DAY_IN_SECONDS = 86_400;
const RUN_OUT = { message: 'Your session was renewed. Please try again.', code: 'token_expired' };
const CONTROL_PATH = '/control/';

export function createApiServer(settings: ApiSettings): Server {
  const { world, domains, faults, control, files, identify, renewToken } = settings;
  const answerGraphQL = createGraphQL(domains, faults);
  const findRoute = createRouter(domains);
  const findPost = createRouter(domains, 'posts');

  const posts: Record<string, Handler> = {
    async '/graphql'(request, response, context) {
      const { status, body } = await answerGraphQL(
        await readJson<GraphQLRequest>(request),
        context,
      );
      sendJson(response, status, body);
    },
    // Open to strangers: a new account's avatar is uploaded before the account exists.
    async '/upload'(request, response) {
      await faults.meet(['/upload']);
      sendJson(response, 200, await storeUpload(request, files, world.contentUrl));
    },
  };

  const answerGet: Handler = async (request, response, context) => {
    const { pathname, searchParams } = addressOf(request);
    await faults.meet([pathname]);
    // The app asks here whether anybody answers at all.
    if (pathname === '/') return sendJson(response, 200, {});
    const found = findRoute(pathname);
    const answer = await found?.route({ params: found.params, query: searchParams }, context);
    if (answer === undefined) throw new Refusal('There is nothing here.', 'not_found', 404);
    if (answer instanceof Page) {
      response.writeHead(200, { 'Content-Type': `${answer.type}; charset=utf-8` }).end(answer.text);
    } else sendTagged(request, response, JSON.stringify(answer));
  };

  const answerPost: Handler = async (request, response, context) => {
    const { pathname, searchParams: query } = addressOf(request);
    if (pathname.startsWith(CONTROL_PATH)) {
      const body = await readJson(request);
      return sendJson(response, 200, await control(pathname.slice(CONTROL_PATH.length), body));
    }
    if (Object.hasOwn(posts, pathname)) return posts[pathname](request, response, context);
    const found = findPost(pathname);
    if (!found) throw new Refusal('There is nothing here.', 'not_found', 404);
    const body = (await readBody(request)).toString('utf8');
    sendJson(response, 200, await found.route({ params: found.params, query, body }, context));
  };

  const methods: Record<string, Handler> = { GET: answerGet, POST: answerPost };

  return createServer(async (request, response) => {
    response.setHeader('Date', new Date(world.now()).toUTCString());
    try {
      // A fixed text that tells nothing of the world; its frames have no origin to show.
      if (addressOf(request).pathname !== CAPTCHA_SCRIPT_PATH) allowLocalPages(request, response);
      if (request.method === 'OPTIONS') {
        response.writeHead(204).end();
        return;
      }
      const handler = methods[request.method ?? ''];
      if (!handler) throw new Refusal('Use GET or POST.', 'method_not_allowed', 405);
      const { authorization } = request.headers;
      const token = renewToken(world, authorization);
      if (token) return sendJson(response, 401, { errors: [RUN_OUT], token });
      await handler(request, response, { world, person: identify(authorization) });
    } catch (error) {
      answerFailure(request, response, error);
    }
  });
}

function allowLocalPages(request: IncomingMessage, response: ServerResponse) {
  const { origin } = request.headers;
  if (!isAllowedOrigin(origin)) {
    throw new Refusal('Only pages of this machine are answered.', 'forbidden', 403);
  }
  if (!origin) return;
  response.setHeader('Access-Control-Allow-Origin', origin);
  response.setHeader('Vary', 'Origin');
  response.setHeader('Access-Control-Expose-Headers', 'Date, ETag');
  response.setHeader('Access-Control-Allow-Methods', 'GET, POST');
  response.setHeader('Access-Control-Max-Age', DAY_IN_SECONDS);
  const asked = request.headers['access-control-request-headers'];
  if (asked) response.setHeader('Access-Control-Allow-Headers', asked);
}

function sendTagged(request: IncomingMessage, response: ServerResponse, text: string) {
  const tag = `"${createHash('sha1').update(text).digest('base64url')}"`;
  response.setHeader('ETag', tag);
  response.setHeader('Cache-Control', 'no-cache');
  if (request.headers['if-none-match'] === tag) {
    response.writeHead(304).end();
    return;
  }
  response.writeHead(200, { 'Content-Type': 'application/json; charset=utf-8' }).end(text);
}

function answerFailure(request: IncomingMessage, response: ServerResponse, error: unknown) {
  if (error instanceof AnswerLost) {
    // Browsers send a request again by themselves when not one byte of an answer has come.
    response.writeHead(200, { 'Content-Type': 'application/json' }).end('{"data":');
    return;
  }
  if (error instanceof EmptyAnswer) return sendJson(response, 200, {});
  if (error instanceof Dropped) {
    request.socket.destroy();
    return;
  }
  if (!(error instanceof Refusal)) console.error(error);
  const { message, code, status } =
    error instanceof Refusal
      ? error
      : new Refusal('The sandbox failed; its console says why.', 'failed', 500);
  sendJson(response, status, { errors: [{ message, code }] });
}
