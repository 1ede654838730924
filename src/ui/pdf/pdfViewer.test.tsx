/*
 * Checks that a PDF from an address is fetched once and shown where streams lack working async
 * iteration.
 */
import { draw, screen, servers } from '@/testing/app';
import { PDFViewer } from './PDFViewer';

test('a document from the web also opens in a browser that can’t iterate over a stream', async () => {
  // This is the prototype that streams share, so the spy also reaches the body of the response
  // served below.
  const stream: ReadableStream = Object.getPrototypeOf(new Response('%PDF-1.7').body);
  jest.spyOn(stream, Symbol.asyncIterator).mockImplementation(() => {
    throw new TypeError('undefined is not a function');
  });
  servers.answer('/manual.pdf', () => new Response('%PDF-1.7'));
  await draw(<PDFViewer data={{ type: 'URL', content: 'http://localhost/manual.pdf' }} />);
  expect(servers.sent('/manual.pdf')).toHaveLength(1);
  expect(screen.getByTestId('pdf-document')).toBeVisible();
});
