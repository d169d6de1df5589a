import { createContext } from 'react';
import type { FormStore } from './FormStore';

/** The form that the fields below it belong to. */
export const FormContext = createContext<FormStore | null>(null);

/** Whether the fields below are out of sight, and draw no controls. */
export const HiddenContext = createContext(false);
