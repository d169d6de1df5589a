import { createContext } from 'react';
import type { FormStore } from './FormStore';

/** The form that the fields below belong to. */
export const FormContext = createContext<FormStore | null>(null);
