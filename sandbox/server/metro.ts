import type { Server } from 'node:http';
import { connect } from 'node:net';

import type { HttpBindings } from '@hono/node-server';
import type { Hono } from 'hono';
import { proxy } from 'hono/proxy';

/**
 * Hands on to Metro what the stand-in server does not answer itself. The app and its server then share one origin
 * while the app is being written, as they do in tests, and a saved file shows at once.
 */
export function handOnToMetro(app: Hono<{ Bindings: HttpBindings }>, http: Server, port: number) {
  app.all('*', c => {
    const { pathname, search } = new URL(c.req.url);
    return proxy(`http://localhost:${port}${pathname}${search}`, c.req);
  });
  http.on('upgrade', (request, socket, head) => {
    if (request.url?.startsWith('/socket.io/')) return;
    const metro = connect(port, 'localhost', () => {
      const { rawHeaders } = request;
      const lines = rawHeaders.flatMap((name, i) => (i % 2 ? [] : [`${name}: ${rawHeaders[i + 1]}`]));
      metro.write(`GET ${request.url} HTTP/1.1\r\n${lines.join('\r\n')}\r\n\r\n`);
      metro.write(head);
      metro.pipe(socket).pipe(metro);
    });
    for (const end of [metro, socket]) end.on('error', () => [metro, socket].map(other => other.destroy()));
  });
}
