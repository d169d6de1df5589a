import { NavigationContext } from '@react-navigation/native';
import {
  type ComponentType,
  createContext,
  type Ref,
  useContext,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { useRootPlace } from '../OpenRoot';
import { getScreenRegion } from './getScreenRegion';
import { isAppHidden } from './lookAround';
import { intersect, type Measurable, type Region, regionOf } from './Region';

export interface VisibilityContainer {
  /** The part of the screen in which its content can be seen; nothing while none of it can. */
  findRegion(lookNumber: number): Region | undefined;
}

/** Nothing outside a root of the monitoring, where nobody asks what is seen. */
export const VisibilityContainerContext = createContext<VisibilityContainer | undefined>(undefined);

/** A list as it is held by reference, or a plain view. */
type Instance = Partial<Measurable> & { getNativeScrollRef?(): unknown };

function findElement(instance: Instance | null): Measurable | undefined {
  const element = (instance?.getNativeScrollRef?.() ?? instance) as Instance | null;
  return element?.getBoundingClientRect ? (element as Measurable) : undefined;
}

/**
 * Makes a scroll view, a list or any other view that cuts off its content a container of the monitoring: what
 * lies inside it is seen only where the container itself is. It takes the properties of the original.
 */
export function withVisibilityContainerMonitor<Props extends object>(
  Original: ComponentType<Props>,
): ComponentType<Props & { ref?: Ref<never> }> {
  const Inner = Original as ComponentType<object>;

  return function VisibilityContainerMonitor({ ref, ...props }) {
    const instance = useRef<Instance>(null);
    useImperativeHandle(ref as Ref<unknown>, () => instance.current);
    const around = useContext(VisibilityContainerContext);
    const navigation = useContext(NavigationContext);
    const place = useRootPlace();

    const [container] = useState<VisibilityContainer>(() => {
      let latest: { lookNumber?: number; region?: Region } = {};

      function look(lookNumber: number): Region | undefined {
        // A page under another one, or under another root, keeps its place.
        const isCovered = navigation && !(navigation.isFocused() && place.isInFront());
        if (isAppHidden() || isCovered) return undefined;
        const element = findElement(instance.current);
        if (!element) return around?.findRegion(lookNumber);
        const region = around ? around.findRegion(lookNumber) : getScreenRegion(element);
        return region && intersect(region, regionOf(element));
      }

      return {
        findRegion(lookNumber) {
          if (latest.lookNumber !== lookNumber) latest = { lookNumber, region: look(lookNumber) };
          return latest.region;
        },
      };
    });

    return (
      <VisibilityContainerContext value={container}>
        <Inner {...props} {...{ ref: instance }} />
      </VisibilityContainerContext>
    );
  };
}
