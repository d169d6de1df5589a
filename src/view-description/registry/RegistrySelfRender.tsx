import { use } from 'react';
import { DescriptionContext } from '@/platform/viewDescription/DescriptionContext';
import type { NodeProps } from '@/platform/viewDescription/types';
import { withStyleProvider } from '@/platform/viewDescription/withStyleProvider';
import { isSelfRenderer } from '../selfRender/CustomSelfRenderer';
import { SelfRenderFetcher } from '../selfRender/SelfRenderFetcher';
import { NativeElementView } from './NativeElementView';
import { RegistryFieldView } from './RegistryFieldView';

interface RegistrySelfRenderProps extends NodeProps {
  id: string;
  renderer?: string;
  type?: string;
  validations?: unknown;
  /** What the renderer adds to a field of a form. */
  rules?: unknown;
  autofill?: unknown;
}

/** A node that fetches its own content, or one that the host draws. */
function RegistrySelfRender(props: RegistrySelfRenderProps) {
  const { shared = {} } = use(DescriptionContext) ?? {};
  const { id, renderer, type, validations } = props;
  if (isSelfRenderer(renderer)) return <SelfRenderFetcher key={id} {...props} />;

  const { style, children, onTrack, rules, autofill, ...fields } = props;
  // The host takes plain data, which what all components of a description share is not.
  const data = Object.fromEntries(Object.entries(fields).filter(([name]) => !(name in shared)));
  const View = type === 'FIELD' ? RegistryFieldView : NativeElementView;
  return (
    <View
      key={id}
      nativeID={id}
      id={id}
      data={data}
      style={style.container}
      validations={validations}
    />
  );
}

export default withStyleProvider()(RegistrySelfRender);
