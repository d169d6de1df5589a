/* Puts a changed module into the open page: screens keep their state where React can keep it. */
const refresh = require('react-refresh/runtime');

refresh.injectIntoGlobalHook(globalThis);
globalThis.__ReactRefresh = { ...refresh, performFullRefresh: () => location.reload() };

const socket = new WebSocket(`ws://${location.host}/hot`);

socket.onopen = () => {
  const packages = new PerformanceObserver((loaded) => {
    const entryPoints = loaded
      .getEntries()
      .flatMap(({ name }) => (/\/packages\//.test(name) ? name : []));
    socket.send(JSON.stringify({ type: 'register-entrypoints', entryPoints }));
  });
  packages.observe({ type: 'resource', buffered: true });
};

socket.onmessage = ({ data }) => {
  const { type, body } = JSON.parse(data);
  if (type === 'error') console.error(body.message);
  if (type !== 'update') return;
  for (const { module } of [...body.added, ...body.modified]) {
    const script = document.createElement('script');
    script.textContent = module[1];
    document.head.append(script);
  }
};
