/*
 * Shows the phone and web advertisement components against a locally installed ad service,
 * including an ad unit meant to have nothing to show.
 */
import { useState } from 'react';
import { GoogleAds } from '@/merchandising/ads/GoogleAds';
import { GoogleAdsMobile } from '@/merchandising/ads/GoogleAdsMobile';
import { installAdService } from '../../merchandising/adService';
import { Sample } from '../Sample';

const section = (adUnitId: string) => ({
  sectionId: adUnitId,
  title: 'From Our Partners',
  attributes: { adUnitId },
  style: { properties: { ratio: '3:1' } },
});

/** Advertisements, which only browsers show. */
export default function GoogleAdsSamples() {
  // Passed as a lazy initialiser, so it runs during the first render, before the ad components
  // below render; an effect here would run after theirs.
  useState(installAdService);
  return (
    <>
      <Sample label="on a phone">
        <GoogleAdsMobile {...section('/phone')} />
      </Sample>
      <Sample label="on a web page">
        <GoogleAds {...section('/page')} />
      </Sample>
      <Sample label="nothing to show">
        <GoogleAds {...section('/empty')} />
      </Sample>
    </>
  );
}
