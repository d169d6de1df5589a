import { gather } from '../areas/index';
import { createStandInHost, type HostSettings, notingCalls } from '../standInHost';
import { createRootMessages } from './rootMessages';
import './bookingPriceElement';
import './pickers/DateTimeDialog';
import './videoPlayerElement';
import './vintrelElement';

interface AppRegistry {
  getAppKeys(): string[];
  runApplication(root: string, parameters: { rootTag: Element; initialProps: object }): object;
  unmountApplicationComponentAtRootTag(application: object): void;
}

interface DeviceEvents {
  emit(name: string, body?: unknown): void;
}

/** A native view that holds a root, or a screen of the application with roots in it. */
interface OpenView {
  tag: number;
  root: string;
  props: object;
  element: HTMLElement;
  /** What runs in it, by root tag. */
  applications: Map<number, object>;
}

/** React Native counts its root tags in steps of ten. */
const TAG_STEP = 10;

const packageOfRoot = gather('packageOfRoot');
const screens = gather('screens');
const packages = new Map<string, Promise<void>>();

function loadPackage(name: string): Promise<void> {
  const loading = packages.get(name) ?? runScript(`/packages/${name}.js`);
  packages.set(name, loading);
  return loading;
}

async function runScript(address: string): Promise<void> {
  const script = document.createElement('script');
  script.src = address;
  const loaded = new Promise((resolve, reject) => {
    script.onload = resolve;
    script.onerror = reject;
  });
  document.head.append(script);
  try {
    await loaded;
  } catch {
    const answer = await (await fetch(address)).text();
    throw new Error(answer.startsWith('{') ? JSON.parse(answer).message : answer);
  }
}

/**
 * The phone application around the screens: it runs the packages, opens roots in views of its own, one above
 * the other, and does what the screens ask of it.
 */
export function createPhone(
  givenSettings: HostSettings,
  { onlyShared, call }: { onlyShared: boolean; call: string },
) {
  const host = createStandInHost(givenSettings, emit);
  const { settings } = host;
  const views: OpenView[] = [];
  const callableModules = new Map<string, () => unknown>();
  let lastTag = 1;

  const messages = createRootMessages(emit);
  host.voice.follow(call);

  const callable = <Module>(name: string) => callableModules.get(name)?.() as Module;

  Object.assign(globalThis, {
    RN$registerCallableModule: (name: string, module: () => unknown) =>
      callableModules.set(name, module),
    nativeModuleProxy: {
      ...host.modules,
      DeviceEventManager: notingCalls(host, 'DeviceEventManager', {
        invokeDefaultBackPressHandler: () => closeFrontView(),
      }),
      LinkingManager: notingCalls(host, 'LinkingManager', {
        canOpenURL: async () => true,
        openURL: async () => {},
      }),
      PermissionsAndroid: notingCalls(host, 'PermissionsAndroid', {
        checkPermission: async () => false,
        requestPermission: async (permission: string) =>
          permission.endsWith('RECORD_AUDIO') ? settings.microphone : 'granted',
      }),
      VintrelEventNotifier: notingCalls(host, 'VintrelEventNotifier', messages.module),
    },
  });

  /** Nobody listens until the shared package runs. */
  function emit(name: string, body?: unknown): void {
    callable<DeviceEvents | undefined>('RCTDeviceEventEmitter')?.emit(name, body);
  }

  function tellFocus(isAppFocused: boolean): void {
    const front = views.at(-1);
    if (front) emit(`APP_FOCUS_CHANGED_${front.tag}`, { isAppFocused });
  }

  /** The names of the roots that can be opened. */
  async function loadRoots(): Promise<string[]> {
    await loadPackage('shared');
    return callable<AppRegistry>('AppRegistry').getAppKeys();
  }

  /** Opens a root above the others; resolves with the tag under which it can be closed. */
  async function open(root: string, props: object = {}): Promise<number> {
    await loadPackage('shared');
    const feature = packageOfRoot[root];
    if (feature && !onlyShared) await loadPackage(feature);
    const roots = await loadRoots();
    if (!roots.includes(root)) throw new Error(`There is no root named "${root}".`);

    tellFocus(false);
    const element = document.createElement('div');
    element.className = 'view';
    element.dataset.root = root;
    document.body.append(element);
    const applications = new Map<number, object>();
    function run(name: string, properties: object, place: Element): number {
      lastTag += TAG_STEP;
      const initialProps = { ...properties, rootTag: lastTag };
      const application = callable<AppRegistry>('AppRegistry').runApplication(name, {
        rootTag: place,
        initialProps,
      });
      applications.set(lastTag, application);
      return lastTag;
    }
    const showScreen = screens[root];
    const tag = showScreen
      ? showScreen({ element, props, run, messages })
      : run(root, props, element);
    views.push({ tag, root, props, element, applications });
    phone.onViewsChanged?.();
    return tag;
  }

  function close(tag: number): void {
    const index = views.findIndex((view) => view.tag === tag);
    if (index < 0) return;
    const [view] = views.splice(index, 1);
    for (const [rootTag, application] of view.applications) {
      messages.forget(rootTag);
      callable<AppRegistry>('AppRegistry').unmountApplicationComponentAtRootTag(application);
    }
    view.element.remove();
    tellFocus(true);
    phone.onViewsChanged?.();
  }

  function closeFrontView(): void {
    const front = views.at(-1);
    if (front) close(front.tag);
  }

  async function recreateFrontView(): Promise<void> {
    const front = views.at(-1);
    if (!front) return;
    close(front.tag);
    await open(front.root, front.props);
  }

  const phone = {
    host,
    views,
    onViewsChanged: undefined as (() => void) | undefined,
    loadRoots,
    open,
    close,
    closeFrontView,
    recreateFrontView,
    emit,
  };
  return phone;
}

export type Phone = ReturnType<typeof createPhone>;
