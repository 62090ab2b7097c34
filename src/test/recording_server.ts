import { createServer, type IncomingHttpHeaders } from 'node:http';
import { close, listen, readBody } from '@sandbox/server/http';
import config from '@/core/config';

export interface RecordedRequest {
  method: string;
  url: string;
  headers: IncomingHttpHeaders;
  body: string;
}

export interface GivenAnswer {
  status?: number;
  headers?: Record<string, string>;
  /** Sent as JSON; a text goes out as it is. */
  body?: unknown;
}

export interface RecordingServer {
  url: string;
  /** What was asked, without the questions that browsers ask beforehand. */
  requests: RecordedRequest[];
  /** Decides the answers from now on. */
  answer(handler: (request: RecordedRequest) => GivenAnswer | Promise<GivenAnswer>): void;
  close(): Promise<void>;
}

const CROSS_ORIGIN_HEADERS = {
  'Access-Control-Allow-Origin': '*',
  'Access-Control-Allow-Methods': 'GET, POST',
  'Access-Control-Allow-Headers':
    'Accept, Authorization, Content-Type, If-None-Match, X-Amp-Session, X-Build, X-Bundle, X-Device-ID, X-Platform',
};

/** Takes the platform's place for a test: keeps what the app asks and answers as the test says. */
export async function startRecordingServer(): Promise<RecordingServer> {
  const requests: RecordedRequest[] = [];
  let handler: Parameters<RecordingServer['answer']>[0] = () => ({});

  const server = createServer(async (incoming, outgoing) => {
    const body = await readBody(incoming);
    if (incoming.method === 'OPTIONS') {
      outgoing.writeHead(204, CROSS_ORIGIN_HEADERS).end();
      return;
    }
    const { method = '', url = '', headers } = incoming;
    const request = { method, url, headers, body: body.toString() };
    requests.push(request);
    const { status = 200, headers: answerHeaders, body: answerBody = '' } = await handler(request);
    outgoing.writeHead(status, { ...CROSS_ORIGIN_HEADERS, ...answerHeaders });
    outgoing.end(typeof answerBody === 'string' ? answerBody : JSON.stringify(answerBody));
  });

  const url = `http://localhost:${await listen(server, 0)}`;
  config.app.base_api_url = url;
  return {
    url,
    requests,
    answer: (next) => {
      handler = next;
    },
    close: () => close(server),
  };
}
