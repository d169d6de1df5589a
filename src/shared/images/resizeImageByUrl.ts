import { appendQueryString } from '@/shared/links/queryStringUtil';

interface ImageSize {
  width?: number;
  height?: number;
}

/** The one side by which a picture is scaled; the other follows. */
type ChosenDimension = { w: number; h?: undefined } | { h: number; w?: undefined };

const DEFAULT_WIDTH = 300;

/** The distribution that serves the application's own pictures. */
export const IMAGE_CDN_HOST = 'images.quorvanta.com';

export const imgixImageUtil = (url: string, { w, h }: ChosenDimension) =>
  appendQueryString(url, { w, h });

/** This service takes the width as a suffix of the picture's name and serves none below 300. */
export function cloudFrontImageUtil(url: string, { w = 0 }: ChosenDimension): string {
  if (url.includes('_w=')) return url;
  const queryStart = url.indexOf('?');
  const end = queryStart < 0 ? url.length : queryStart;
  return `${url.slice(0, end)}_w=${Math.max(w, DEFAULT_WIDTH)}${url.slice(end)}`;
}

const imageKitUtil = (url: string, { w, h }: ChosenDimension) =>
  appendQueryString(url, { tr: w ? `w-${w}` : `h-${h}` });

/** What an address contains tells its service; the first that fits decides. */
const SERVICES = [
  { marker: 'imgix', resize: imgixImageUtil },
  { marker: IMAGE_CDN_HOST, resize: cloudFrontImageUtil },
  { marker: 'imagekit', resize: imageKitUtil },
];

function chooseDimension({ width, height }: ImageSize): ChosenDimension {
  if (width) return { w: width };
  return height ? { h: height } : { w: DEFAULT_WIDTH };
}

/** The address at which a picture's service scales it to this size; any other value stays as it is. */
export function resizeImageByUrl<Address>(url: Address, size: ImageSize = {}): Address | string {
  if (typeof url !== 'string') return url;
  const service = SERVICES.find(({ marker }) => url.includes(marker));
  return service ? service.resize(url, chooseDimension(size)) : url;
}
