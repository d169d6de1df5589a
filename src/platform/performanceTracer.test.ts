import { host } from '@host/testing/host';
import { withTrace } from './performanceTracer';

test('a run is measured, and one that fails doesn’t count', async () => {
  const load = withTrace('article', async (id: number) => {
    if (id === 0) throw new Error('No such article');
    return `article ${id}`;
  });
  await expect(load(7)).resolves.toBe('article 7');
  await expect(load(0)).rejects.toThrow('No such article');
  expect(host.calls.map(({ method, args }) => [method, ...args])).toEqual([
    ['startTrace', 'article'],
    ['stopTrace', 'article'],
    ['startTrace', 'article'],
    ['cancelTrace', 'article'],
  ]);
});
