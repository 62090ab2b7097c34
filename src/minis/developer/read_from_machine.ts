import { getTcp } from '@/platform/tcp';
import { Duration } from '@/utils/duration';
import { readText } from './wire';

const TIME_LIMIT = Duration.seconds(30);

/**
 * A file that a developer's machine serves. Released apps on Android may send plain requests only
 * to hosts that are known when they are built, and his address isn't: so this speaks for itself.
 */
export function readFromMachine(address: string): Promise<string> {
  const tcp = getTcp();
  if (!tcp) return Promise.reject(new Error("This build can't connect to a developer's machine"));
  const { hostname: host, port, pathname } = new URL(address);
  return new Promise((resolve, reject) => {
    let answer = '';
    const fail = (reason: unknown) => reject(new Error(`${address} can't be had: ${reason}`));
    const socket = tcp.createConnection({ host, port: Number(port) }, () => {
      const request = `GET ${pathname} HTTP/1.0\r\nHost: ${host}:${port}\r\n\r\n`;
      socket.write(request, 'utf8', (error) => error && fail(error));
    });
    const timer = setTimeout(() => {
      fail('it takes too long');
      socket.destroy();
    }, TIME_LIMIT);
    socket.on(
      'data',
      readText((text) => {
        answer += text;
      }),
    );
    socket.on('error', fail);
    socket.on('close', () => {
      clearTimeout(timer);
      const headSize = answer.indexOf('\r\n\r\n');
      const head = answer.slice(0, headSize);
      if (headSize < 0 || !/^HTTP\/1\.\d 200 /.test(head)) return fail(answer.split('\r\n', 1));
      const body = answer.slice(headSize + 4);
      const [, size = 0] = /^content-length: *(\d+)/im.exec(head) ?? [];
      if (new TextEncoder().encode(body).length < Number(size)) fail('it broke off');
      else resolve(body);
    });
  });
}
