const http = require('node:http');

/** Hands `/backend/...` on to the local servers, so that the browser sees one origin. */
function forwardToBackend(port) {
  return (request, response, next) => {
    if (!request.url.startsWith('/backend/')) return next();
    const upstream = http.request(
      {
        host: '127.0.0.1',
        port,
        method: request.method,
        path: request.url.slice('/backend'.length),
        headers: {
          ...request.headers,
          // The oldest version of the protocol has none.
          'x-forwarded-host': request.headers.host ?? '',
          'x-forwarded-prefix': '/backend',
        },
      },
      (answer) => {
        response.writeHead(answer.statusCode, answer.headers);
        answer.pipe(response);
      },
    );
    upstream.on('error', () => {
      if (response.headersSent) return response.destroy();
      response.writeHead(502, { 'content-type': 'text/plain' });
      response.end('The local servers do not answer.');
    });
    request.pipe(upstream);
  };
}

module.exports = { forwardToBackend };
