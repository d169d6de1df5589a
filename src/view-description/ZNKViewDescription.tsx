import { useMemo, useRef } from 'react';
import { isAndroid } from '@/platform/operatingSystem';
import { analyticsTracker } from '@/platform/tracking/analyticsTracker';
import { readJson } from '@/platform/viewDescription/readJson';
import type { ViewDescriptionData, ViewDescriptionHandle } from '@/platform/viewDescription/types';
import { EmbeddedRoot } from '@/shared/embedded/EmbeddedRoot';
import { useVintrelNativeCall } from '@/shared/embedded/useVintrelNativeCall';
import { vintrelEventNotifier } from '@/shared/embedded/vintrelEventNotifier';
import AppViewDescription from './AppViewDescription';
import { createFormCalls } from './registry/createFormCalls';
import { createSuggestions } from './registry/createSuggestions';
import { FeedSelfRenderer } from './registry/FeedSelfRenderer';
import { registryComponentMap } from './registry/registryComponentMap';

type Fields = Record<string, unknown>;

interface ZNKViewDescriptionProps {
  rootTag: number;
  /** On Android these three are JSON texts. */
  data?: ViewDescriptionData;
  /** The values that the fields open with, by form and field. */
  prefill?: Fields | string;
  /** The suggestions of the fields. */
  autofill?: Fields | string;
}

/**
 * A form inside a screen of the host. The host reads and checks it, and shows the suggestions for its fields
 * in a second root.
 */
export function ZNKViewDescription({ rootTag, data, prefill, autofill }: ZNKViewDescriptionProps) {
  const description = useRef<ViewDescriptionHandle>(null);
  const suggestions = useMemo(() => createSuggestions(rootTag), [rootTag]);
  useVintrelNativeCall(rootTag, createFormCalls(description, suggestions));

  return (
    <EmbeddedRoot rootTag={rootTag}>
      <AppViewDescription
        ref={description}
        data={data}
        prefill={useFields(prefill)}
        autofill={useFields(autofill)}
        onInteraction={(interactionType, payload) =>
          vintrelEventNotifier.onNotify(rootTag, payload.id ?? null, interactionType, payload)
        }
        AutofillInstance={suggestions}
        componentByName={registryComponentMap}
        selfRenderer={FeedSelfRenderer}
      />
    </EmbeddedRoot>
  );
}

const reportFault = (fault: string) => analyticsTracker.trackError(`Form of the host: ${fault}`);

function useFields(given: Fields | string | undefined): Fields | undefined {
  return useMemo(() => {
    const isText = isAndroid() && typeof given === 'string' && given !== '';
    return (isText ? readJson(given, reportFault) : given) as Fields | undefined;
  }, [given]);
}
