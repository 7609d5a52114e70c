/*
 * Turns a product's image ids and video links into the ordered list of media to show, and builds
 * the addresses that go with it. getProductMedia joins the steps: video links are pulled out of
 * iframe markup or completed with the shop's base, merged with the images, and dropped if no still
 * can be shown for them. Embedding, thumbnails and that last filter all rely on getYoutubeVideoId
 * to recognise a link.
 */
import { settings } from 'kad-platform/settings';
import { getImageURIUsingDimensions } from '../../../shop/catalogue/images';
import type { Product } from '../../../shop/catalogue/product';
import { PDP_HEIGHT, PDP_WIDTH } from '../../../shop/catalogue/sizes';

export type PDPMediaItem = { type: 'image'; imageId: string } | { type: 'video'; videoUrl: string };

/** A product's link from one of these hosts is a video. */
const YOUTUBE_HOSTS = settings.videoHosts;
/**
 * Read by position, so reordering settings.videoHosts would break the embedded addresses and the
 * short links.
 */
const [, WWW_HOST, , SHORT_LINK_HOST] = YOUTUBE_HOSTS;

/**
 * The URL constructor throws on relative or malformed text; undefined lets callers treat both as
 * "no full address".
 */
function parseUrl(link: string): URL | undefined {
  try {
    return new URL(link);
  } catch {
    return undefined;
  }
}

/** Nothing for a path such as "@other.host/x", which would lead away from the base. */
function addressUnder(base: string, path: string): string | undefined {
  const url = parseUrl(base + path);
  return url && url.origin === parseUrl(base)?.origin ? url.href : undefined;
}

export function getYoutubeVideoId(link: string): string | undefined {
  const url = parseUrl(link);
  const host = url?.hostname.toLowerCase() ?? '';
  // Whole names are compared, so a longer host that contains a known one does not match.
  if (!url || !YOUTUBE_HOSTS.includes(host)) return undefined;
  let candidate = /^\/embed\/([^/]+)\/?$/.exec(url.pathname)?.[1];
  // On the short link host the id is the first part of the path: "/ID/more" splits into an empty
  // part, the id and "more".
  if (host === SHORT_LINK_HOST) candidate = url.pathname.split('/')[1];
  else if (url.pathname === '/watch') candidate = url.searchParams.get('v') ?? undefined;
  // Exactly eleven letters, digits, underscores or hyphens, which lets the id go into an address
  // without escaping.
  return candidate && /^[\w-]{11}$/.test(candidate) ? candidate : undefined;
}

export const checkIfStringIsYoutubeLink = (link: string) => !!getYoutubeVideoId(link);

/**
 * A link without a video id comes back unchanged, so callers can't take the result for an embedded
 * address.
 */
export function getYoutubeEmbedUrl(link: string, origin: string, autoPlay = false, playsInline = false): string {
  const id = getYoutubeVideoId(link);
  if (!id) return link;
  const query = new URLSearchParams({
    origin,
    playsinline: playsInline ? '1' : '0',
    ...(autoPlay && { autoplay: '1' }),
  });
  return `https://${WWW_HOST}/embed/${id}?${query}`;
}

/** Catalogue text becomes a web view's address only when it is https or the shop's own. */
export function isPlayableLink(link: string): boolean {
  const url = parseUrl(link);
  return !!url && (url.protocol === 'https:' || url.origin === parseUrl(settings.webApi)?.origin);
}

export const getPDPImageUrl = (imageId: string) => getImageURIUsingDimensions(PDP_HEIGHT, PDP_WIDTH, imageId);

function getYoutubeThumbnailUrl(link: string): string | undefined {
  const id = getYoutubeVideoId(link);
  return id && `https://${settings.videoThumbnailHost}/vi/${id}/mqdefault.jpg`;
}

export function getPDPVideoThumbnailImageUrl(link: string, fallbackImageId?: string): string | undefined {
  return getYoutubeThumbnailUrl(link) ?? (fallbackImageId && `${getPDPImageUrl(fallbackImageId)}?thumbnail`);
}

function returnUrlFromIframeString(text: string): string {
  // Takes a src in double quotes, in single quotes or bare; the groups that did not match are
  // undefined and fall through. Text without a src is taken to be the link itself.
  const match = /src=(?:"([^"]*)"|'([^']*)'|([^\s"']*))/.exec(text);
  return match ? (match[1] ?? match[2] ?? match[3] ?? '') : text;
}

/** The first video follows the first image; a second one comes last. */
export function getPDPMediaArray(
  imageIds?: string[] | null,
  embeddedVideo?: string | null,
  relatedVideo?: string | null,
): PDPMediaItem[] {
  const images = (imageIds ?? []).map((imageId): PDPMediaItem => ({ type: 'image', imageId }));
  // The order decides which video counts as the first: the embedded one goes before the related
  // one.
  const links = [
    embeddedVideo && returnUrlFromIframeString(embeddedVideo),
    relatedVideo && (parseUrl(relatedVideo) ? relatedVideo : addressUnder(settings.webApi, relatedVideo)),
  ];
  // Leaves out missing, empty and refused links, so a related video moves up when there is no
  // embedded one.
  const videos = links.flatMap((videoUrl): PDPMediaItem[] => (videoUrl ? [{ type: 'video', videoUrl }] : []));
  // Images a and b with videos v and w give a, v, b, w; without images the result is v, w.
  return [...images.slice(0, 1), ...videos.slice(0, 1), ...images.slice(1), ...videos.slice(1)];
}

/** Without an image to stand in, only videos with a thumbnail of their own can be shown. */
export function getRenderablePDPMedia(items: PDPMediaItem[]): PDPMediaItem[] {
  // One image is enough to keep all videos, since each can borrow it as its still.
  if (getFirstPDPMediaImageId(items)) return items;
  return items.filter((item) => item.type === 'video' && checkIfStringIsYoutubeLink(item.videoUrl));
}

export const getProductMedia = ({ imageIds, media }: Product) =>
  getRenderablePDPMedia(getPDPMediaArray(imageIds, media?.embeddedVideoFromExternalSource, media?.relatedVideos?.url));

export const getFirstPDPMediaImageId = (items: PDPMediaItem[]) => items.find((item) => item.type === 'image')?.imageId;

/**
 * Repeats when a product lists the same image twice, which is why PDPMediaPagination adds the
 * position to its keys.
 */
export const getPDPMediaItemKey = (item: PDPMediaItem) =>
  item.type === 'image' ? `image-${item.imageId}` : `video-${item.videoUrl}`;

/**
 * Undefined for a missing document, an empty path or a refused one, and the leaflet section is
 * then left out.
 */
export const getPDFUrl = (document?: { url?: string } | null) =>
  document?.url ? addressUnder(settings.mediaApi, document.url) : undefined;
