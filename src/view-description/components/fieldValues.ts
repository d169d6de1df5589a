/** What a text field can show: servers also fill in numbers. */
export const isText = (value: unknown) => typeof value === 'string' || typeof value === 'number';

/** What an option can stand for. */
export const isPlainValue = (value: unknown) => typeof value !== 'object';

export const isList = (value: unknown) => Array.isArray(value);
