import { createContext } from 'react';
import type { FieldStore, FormStore } from './FormStore';

/** The form that the fields below it belong to. */
export const FormContext = createContext<FormStore | null>(null);

/** The field whose control is drawn below. */
export const FieldContext = createContext<FieldStore | null>(null);

/** Whether the fields below are out of sight, and draw no controls. */
export const HiddenContext = createContext(false);
