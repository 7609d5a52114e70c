/*
 * Checks which links count as videos, how a media list is ordered and which addresses are
 * accepted. Hosts and base addresses come from settings, so the expected values follow the
 * configuration.
 */
import { settings } from 'kad-platform/settings';
import {
  getPDFUrl,
  getPDPMediaArray,
  getPDPMediaItemKey,
  getRenderablePDPMedia,
  getYoutubeEmbedUrl,
  getYoutubeVideoId,
  isPlayableLink,
} from './productMedia';

const ID = 'abc_DEF-123';
/**
 * Taken by position, as productMedia takes the second and fourth.
 */
const [bare, www, mobile, short] = settings.videoHosts;
const WATCH = `https://${www}/watch?v=${ID}`;

// The id has eleven characters, so slice(1) leaves one too few. The host under example.com merely
// begins with a known one, which is not enough.
test.each([
  [WATCH, ID],
  [`https://${mobile?.toUpperCase()}/embed/${ID}/`, ID],
  [`https://${short}/${ID}/more`, ID],
  [`https://${bare}/watch?v=${ID.slice(1)}`, undefined],
  [`https://${bare}/watch/?v=${ID}`, undefined],
  [`https://${bare}.example.com/watch?v=${ID}`, undefined],
  ['no address', undefined],
])('the video id of %s is %s', (link, id) => {
  expect(getYoutubeVideoId(link)).toBe(id);
});

test('the embedded player is told its origin and how to play', () => {
  expect(getYoutubeEmbedUrl(WATCH, 'https://shop.example', true, true)).toBe(
    `https://${www}/embed/${ID}?origin=https%3A%2F%2Fshop.example&playsinline=1&autoplay=1`,
  );
});

/**
 * The key of a related video given as a path, once the shop's base is put before it.
 */
const OWN = `video-${settings.webApi}/x.mp4`;

// With images a and b, the embedded video follows a and the related one ends the list. In the
// third row no image is left to stand in for x.mp4, so it is dropped.
test.each([
  [['a', 'b'], `<iframe src='${WATCH}'>`, '/x.mp4', ['image-a', `video-${WATCH}`, 'image-b', OWN]],
  [['a', 'b'], null, '/x.mp4', ['image-a', OWN, 'image-b']],
  [[], WATCH, '/x.mp4', [`video-${WATCH}`]],
  [['a'], null, '@other.host/x.mp4', ['image-a']],
])('images %j with the videos %s and %s', (imageIds, embedded, related, keys) => {
  expect(getRenderablePDPMedia(getPDPMediaArray(imageIds, embedded, related)).map(getPDPMediaItemKey)).toEqual(keys);
});

// The shop's own base passes by its origin, whatever its protocol; other addresses need https.
test.each([
  ['https://videos.example/x.mp4', true],
  [`${settings.webApi}/x.mp4`, true],
  ['http://videos.example/x.mp4', false],
  ['javascript:alert(1)', false],
  ['file:///etc/passwd', false],
])('%s may be played: %s', (link, isPlayable) => {
  expect(isPlayableLink(link)).toBe(isPlayable);
});

test("a leaflet's path cannot lead to another host", () => {
  expect(getPDFUrl({ url: '/x.pdf' })).toBe(`${settings.mediaApi}/x.pdf`);
  expect(getPDFUrl({ url: '@other.host/x.pdf' })).toBeUndefined();
});
