import { PixelRatio } from 'react-native';
import type { Numeric } from '../MerchandisingSection';

/** The services that send a picture in the size that its address asks for. */
const IMGIX = '.imgix';
const IMAGE_KIT = '.imagekit';

const DENSITIES = [1, 2, 3];

/** What a caller asks of the picture, in place of the size at which it is drawn. */
export interface ImageQuery {
  w?: Numeric;
  h?: Numeric;
  fit?: string;
  auto?: string;
  'cm-pad_resize'?: boolean | string;
}

interface ImageAddress {
  src: string;
  srcSet?: string;
}

type Transforms = Record<string, unknown>;

const isSize = (value: unknown): value is Numeric =>
  Boolean(value) && Number(value) !== 0 && Number.isFinite(Number(value));

const withParameter = (url: string, parameter: string) =>
  `${url}${url.includes('?') ? '&' : '?'}${parameter}`;

const listDensities = (src: string, atDensity: (src: string, density: number) => string) =>
  DENSITIES.map((density) => `${density === 1 ? src : atDensity(src, density)} ${density}x`).join(
    ', ',
  );

/** The address of a picture in the size in which it is drawn, in the pixels of the device. */
export function getContentProviderImageUrl(
  src: string,
  srcSet?: string,
  width?: Numeric,
  height?: Numeric,
  query?: ImageQuery,
): ImageAddress {
  if (src.includes(IMGIX)) return getImgixUrl(src, width, height, query);
  if (!src.includes(IMAGE_KIT)) return { src, srcSet };
  const address = query?.['cm-pad_resize'] ? getImageKitUrlV2(src, { cm: 'pad_resize' }) : src;
  const sized = getImageKitUrl(address, query?.w ?? width, query?.h ?? height);
  return { src: sized, srcSet: listDensities(sized, imageKitAtDensity) };
}

function getImgixUrl(url: string, width?: Numeric, height?: Numeric, query?: ImageQuery) {
  const { w, h, fit, auto } = query ?? { w: width, h: height };
  const parameters = [
    isSize(h) && `h=${h}`,
    isSize(w) && `w=${w}`,
    fit && `fit=${fit}`,
    auto && `auto=${auto}`,
  ].filter(Boolean);
  const src = parameters.length > 0 ? withParameter(url, parameters.join('&')) : url;
  return { src, srcSet: listDensities(src, imgixAtDensity) };
}

const imgixAtDensity = (src: string, density: number) =>
  /dpr=./.test(src) ? src.replace(/dpr=./, `dpr=${density}`) : withParameter(src, `dpr=${density}`);

/** The address of a picture that is asked for in points, at the density of the device. */
export const atDeviceDensity = (src: string) =>
  src.includes(IMGIX) ? imgixAtDensity(src, PixelRatio.get()) : src;

function imageKitAtDensity(src: string, density: number) {
  if (/dpr-./.test(src)) return src.replace(/dpr-./, `dpr-${density}`);
  if (src.includes('tr=')) return src.replace('tr=', `tr=dpr-${density},`);
  return withParameter(src, `tr=dpr-${density}`);
}

export const getImageKitUrl = (url: string, width?: Numeric, height?: Numeric) =>
  getImageKitUrlV2(url, {
    ...(isSize(width) && { w: width }),
    ...(isSize(height) && { h: height }),
  });

/** The address with these transforms beside or in place of its own. */
export function getImageKitUrlV2(url: string | null | undefined, changes?: Transforms | null) {
  if (!url) return '';
  if (!url.includes(IMAGE_KIT)) return url;

  const [, written = ''] = /tr=([^&]*)/.exec(url) ?? [];
  const transforms: Transforms = Object.fromEntries(
    written
      .split(',')
      .filter(Boolean)
      .map((transform) => transform.split('-', 2)),
  );
  let address = url;
  if (changes) {
    for (const [name, value] of Object.entries(changes)) {
      if (value != null && value !== 'undefined') transforms[name] = `${value}`;
    }
    address = withoutTransforms(url);
  }
  const list = Object.entries(transforms).map(([name, value]) => `${name}-${value}`);
  return list.length > 0 ? withParameter(address, `tr=${list.join(',')}`) : address;
}

function withoutTransforms(url: string) {
  const [address, ...query] = url.split('?');
  const others = query
    .join('?')
    .split('&')
    .filter((parameter) => parameter && !parameter.startsWith('tr='));
  return others.length > 0 ? `${address}?${others.join('&')}` : address;
}
