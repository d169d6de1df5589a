import type { Normalizer } from './types';

type Text = string | null | undefined;

/** What a text field keeps of what is typed. */
export const normalizer = {
  numberOnly: (text: Text) => (text ?? '').replace(/\D/g, ''),
  maxLength: (limit: number) => (text: Text) => (text ?? '').slice(0, limit),
};

/** One normaliser that applies these in turn. Each also gets the value that the field held before. */
export const normalizerMerger =
  (...normalizers: Normalizer[]) =>
  (value: unknown, heldValue?: unknown): unknown =>
    normalizers.reduce(
      (result, normalize) => normalize(result as never, heldValue as never),
      value,
    );
