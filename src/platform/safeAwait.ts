/** Turns a rejection into a value: the pair holds the result, or null and the reason. */
export async function safeAwait<Value, Reason = Error>(
  promise: PromiseLike<Value> | Value,
): Promise<[Value, null] | [null, Reason]> {
  try {
    return [await promise, null];
  } catch (reason) {
    return [null, reason as Reason];
  }
}
