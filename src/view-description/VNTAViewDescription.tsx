import type { ViewDescriptionData } from '@/platform/viewDescription/types';
import { EmbeddedRoot } from '@/shared/embedded/EmbeddedRoot';
import AppViewDescription from './AppViewDescription';
import { useExtraStyleByVariant } from './vnta/useExtraStyleByVariant';
import { vntaComponentMap } from './vnta/vntaComponentMap';

interface VNTAViewDescriptionProps {
  rootTag: number;
  /** The description, on Android as a JSON text. */
  data?: ViewDescriptionData;
  /** The look: "preview-set", "detail-tray-set" or "detail-set". */
  variant?: string;
}

/** A description that the host shows inside a screen of its own. */
export function VNTAViewDescription({ rootTag, data, variant }: VNTAViewDescriptionProps) {
  const extraStyle = useExtraStyleByVariant(variant);
  return (
    <EmbeddedRoot rootTag={rootTag}>
      <AppViewDescription
        data={data}
        variant={variant}
        rootTag={rootTag}
        componentByName={vntaComponentMap}
        extraStyle={extraStyle}
      />
    </EmbeddedRoot>
  );
}
