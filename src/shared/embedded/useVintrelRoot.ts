import { useEffect, useState } from 'react';
import { setLanguage } from '@/localisation/i18nFacade';
import { UserProviderModule } from '@/platform/UserProviderModule';
import { vintrelEventNotifier } from './vintrelEventNotifier';

/**
 * Called first by every root that the host places inside a screen of its own: its texts are in the user's
 * language from the first frame, and the host learns when that frame is there.
 */
export function useVintrelRoot(rootTag: number): void {
  useState(() => setLanguage(UserProviderModule.getLanguage()));
  useEffect(() => vintrelEventNotifier.onRender(rootTag), [rootTag]);
}
