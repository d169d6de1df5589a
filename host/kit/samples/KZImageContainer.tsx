/*
 * Draws each of three aspect ratios plain, darkened and with a picture that fails, nine samples in
 * all.
 */
import { KZImageContainer } from '@/kits/kz';
import { Sample } from '../Sample';

/**
 * Held inline, so no file is needed. The %23 is an escaped #, which would otherwise begin a
 * fragment and cut the drawing off.
 */
const picture =
  "data:image/svg+xml,%3Csvg xmlns='http://www.w3.org/2000/svg' width='320' height='180'%3E%3Crect width='320' height='180' fill='%2391d6fd'/%3E%3Ccircle cx='160' cy='150' r='80' fill='%230a5c2c'/%3E%3C/svg%3E";

export default function ImageContainerSamples() {
  return (['AVATAR', '16:9', '3:2'] as const).flatMap((aspectRatio) => {
    const container = { aspectRatio, width: 200, alt: 'A hill under a blue sky' };
    // The broken source is no PNG data, so it fails without a network.
    return [
      <Sample key={aspectRatio} label={aspectRatio}>
        <KZImageContainer {...container} src={picture} />
      </Sample>,
      <Sample key={`${aspectRatio} dark`} label={`${aspectRatio}, darkened`}>
        <KZImageContainer {...container} src={picture} useOverlay />
      </Sample>,
      <Sample key={`${aspectRatio} broken`} label={`${aspectRatio}, broken`}>
        <KZImageContainer {...container} src="data:image/png,broken" />
      </Sample>,
    ];
  });
}
