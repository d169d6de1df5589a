/**
 * For tests that follow something on its way: as in a browser, the script moves it, and time passes when a test says
 * so.
 */
export function moveByScript(): void {
  beforeEach(() => {
    jest.useFakeTimers();
    Object.assign(globalThis, { document: {} });
  });
  afterEach(() => {
    jest.useRealTimers();
    Reflect.deleteProperty(globalThis, 'document');
  });
}
