import './standInHost';
import { createRef, useRef, useState } from 'react';
import { AppRegistry, ScrollView, View } from 'react-native';
import AppViewDescription from '@/view-description/AppViewDescription';
const run = async (kind: string) => {
  const handle: any = createRef();
  const calls: any[] = [];
  function Page() {
    const scroll = useRef<ScrollView>(null);
    const [bare] = useState(() => ({ scrollTo: (t: any) => { calls.push(t); scroll.current?.scrollTo({ ...t, animated: false }); } }));
    return <ScrollView ref={scroll} style={{ height: 500 }}>
      <View style={{ height: 300 }} />
      <AppViewDescription ref={handle} scrollRef={kind === 'bare' ? bare : scroll} offset={-40} data={[
        { componentName: 'VerticalContainer', id: 'gap', styleSheet: { height: 700 } },
        { componentName: 'ScrollToContainer', id: 'target', children: [{ componentName: 'Title', text: 'here', id: 't' }] },
        { componentName: 'VerticalContainer', id: 'gap2', styleSheet: { height: 2000 } },
      ]} />
    </ScrollView>;
  }
  AppRegistry.registerComponent(kind, () => Page);
  const view = document.body.appendChild(document.createElement('div'));
  view.style.cssText = 'display:flex;height:500px;width:390px';
  const app: any = AppRegistry.runApplication(kind, { rootTag: view, initialProps: {} });
  await new Promise((r) => setTimeout(r, 200));
  handle.current.scrollTo('nowhere');
  handle.current.scrollTo('target');
  await new Promise((r) => setTimeout(r, 1200));
  const scroller = [...view.querySelectorAll('*')].find((n) => n.scrollTop > 0);
  const top = scroller?.scrollTop;
  handle.current.scrollTo('target');
  await new Promise((r) => setTimeout(r, 1000));
  const result = [kind, top, scroller?.scrollTop, JSON.stringify(calls), Object.keys(handle.current.scrollableComponents)];
  app.unmount(); view.remove();
  return result;
};
Object.assign(globalThis, { tryScroll: async () => [await run('ref'), await run('bare')] });
