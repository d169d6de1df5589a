/** Runs a task after the work at hand. As on the phones, an animation under way holds nothing back. */
export const InteractionManager = {
  runAfterInteractions(task?: () => unknown) {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const done = new Promise<void>((resolve) => {
      timer = setTimeout(() => {
        task?.();
        resolve();
      });
    });
    // biome-ignore lint/suspicious/noThenProperty: callers may wait for the task itself.
    return { then: done.then.bind(done), cancel: () => clearTimeout(timer) };
  },
  createInteractionHandle: () => -1,
  clearInteractionHandle() {},
};
