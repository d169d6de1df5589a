/** Milliseconds after which a storage that doesn't answer is given up. */
const TIME_LIMIT = 2000;

/** A task of the phone's storage that ends in any case, so that nothing waits for it forever. */
export function withinTimeLimit<Result>(task: Promise<Result>): Promise<Result> {
  return new Promise((resolve, reject) => {
    const timer = setTimeout(() => reject(new Error('The storage gives no answer.')), TIME_LIMIT);
    task.then(resolve, reject).finally(() => clearTimeout(timer));
  });
}
