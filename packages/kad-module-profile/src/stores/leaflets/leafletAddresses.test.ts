import { coverUrlOf, isSafeLeafletUrl, pdfUrlOf } from './leafletAddresses';

test.each(['https://site.example/a/week-9/', 'https://site.example/a/week-9/index.html'])('the PDF of %s', (url) => {
  expect(pdfUrlOf(url)).toBe('https://site.example/a/week-9/files/assets/common/downloads/week-9.pdf');
});

test.each([
  ['https://site.example/a/', true],
  ['http://localhost:4000/web-site/leaflets/a/', true],
  ['http://localhost:4000@other.example/a/', false],
  ['http://site.example/a/', false],
  ['file:///data/a/', false],
])('%s may be loaded: %s', (url, isSafe) => {
  expect(isSafeLeafletUrl(url)).toBe(isSafe);
});

test('a cover cannot change the host', () => {
  expect(coverUrlOf('https://site.example', '/a.jpg')).toBe('https://site.example/a.jpg');
  expect(coverUrlOf('https://site.example', '@other.example/a.jpg')).toBeUndefined();
});
