import { useEffect } from 'react';
import { scriptLiteral } from '@/platform/scriptLiteral';
import { insertScript } from './insertScript';

/** The ad service's own script. */
const PUBLISHER_TAG = 'https://securepubads.g.doubleclick.net/tag/js/gpt.js';

/** Of the element around an advertisement, its heading included where it has one of its own. */
export const handleCreateContainerId = (adUnitId: string) => `container-gts_${adUnitId}`;

/** Loads the ad service into the page, which keeps it. */
export function GooglePublisherTagLoader() {
  useEffect(() => {
    insertScript('google-gpt', { src: PUBLISHER_TAG });
  }, []);
  return null;
}

interface GoogleTagServiceSlotProps {
  /** Of the element that the advertisement is drawn into. */
  id: string;
  adPathId: string;
}

/** Asks the ad service for an advertisement. When it has none, the widget around the element is hidden. */
export function GoogleTagServiceSlot({ id, adPathId }: GoogleTagServiceSlotProps) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: a slot keeps the advertisement that it was made for.
  useEffect(() => {
    const text = slotScript(id, adPathId);
    const script = insertScript(`google-tag-service_${id}`, { type: 'module', text });
    return () => script?.remove();
  }, []);
  return null;
}

/** Runs in the page as soon as the ad service is there. */
const slotScript = (id: string, adPathId: string) => `
  window.googletag = window.googletag || {};
  googletag.cmd = googletag.cmd || [];
  googletag.cmd.push(() => {
    const slot = googletag.defineSlot(${scriptLiteral(adPathId)}, 'fluid', ${scriptLiteral(id)});
    if (!slot) return;
    const ads = googletag.pubads();
    slot.addService(ads);
    ads.addEventListener('slotRenderEnded', (event) => {
      if (event.slot !== slot || !event.isEmpty) return;
      const container = document.getElementById(${scriptLiteral(handleCreateContainerId(adPathId))});
      const frame = container?.parentElement?.parentElement?.parentElement;
      const widget = frame?.id === 'fvd-widget' ? frame : container;
      if (widget) widget.style.display = 'none';
    });
    googletag.enableServices();
    googletag.display(${scriptLiteral(id)});
  });
`;
