import type { PropsWithChildren } from 'react';
import { useFormState } from '@/form-kit/useFormState';

interface WhenTickedProps {
  /** Of the box. */
  name: string;
}

/** Fields that a box of their form brings. */
export const WhenTicked = ({ name, children }: PropsWithChildren<WhenTickedProps>) =>
  useFormState(({ values }) => Boolean(values[name])) && children;
