import { createRef } from 'react';
import type { View } from 'react-native';
import { bringIntoSight } from '@/platform/bringIntoSight';
import { isRecord } from '@/platform/isRecord';
import { isPlain, isSameContent } from '@/platform/isSameContent';
import type {
  FieldObject,
  FormChangeHandler,
  FormErrors,
  FormObject,
  FormState,
  Rule,
} from './types';

type Error = string | FormErrors | undefined;
export type Rules = Rule | readonly Rule[] | null | undefined;

/** The text of the first rule that a value breaks. */
export function findError(rules: Rules, value: unknown): string | undefined {
  for (const rule of [rules].flat()) {
    const error = typeof rule === 'function' && rule(value as never);
    if (error) return error;
  }
  return undefined;
}

/** What a name of a form stands for: a field, or a form of its own. */
abstract class Member {
  /** Whether it was ever mounted. Until then it only keeps what waits for it. */
  isKnown = false;
  /** How many components stand for it now. */
  private mounted = 0;
  private listeners = new Set<() => void>();

  constructor(readonly owner?: FormStore) {}

  abstract readonly isDirty: boolean;
  abstract readonly hasError: boolean;
  /** Where its errors are shown. */
  abstract readonly wrongPlaces: View[];
  abstract readonly value: unknown;
  /** The value without the fields that don't count. */
  abstract readonly shownValue: unknown;
  /** Takes a value without a report, and tells whether anything changed. */
  abstract write(value: unknown): boolean;
  abstract check(): Error;
  abstract showError(error: unknown): void;
  /** Back to the default value without a report; tells whether anything changed. */
  abstract restore(): boolean;

  subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => {
      this.listeners.delete(listener);
    };
  };

  announce(): void {
    for (const listener of this.listeners) listener();
    if (this.isKnown) this.owner?.announce();
  }

  /** Whether it counts: a condition that takes a field away takes its value and its errors out of the form. */
  get isShown() {
    return this.mounted > 0;
  }

  /** A component stands for it from now on, until the result is called. */
  show = () => {
    this.isKnown = true;
    this.countMounted(1);
    return () => this.countMounted(-1);
  };

  private countMounted(difference: number): void {
    const wasShown = this.isShown;
    this.mounted += difference;
    if (this.isShown !== wasShown) this.owner?.announce();
  }

  getValue = <Value>() => copy(this.value) as Value;
  getShownValue = <Value>() => copy(this.shownValue) as Value;

  setValue = (value?: unknown) => {
    if (this.write(value)) this.reportChange();
  };

  reset = () => {
    if (this.restore()) this.reportChange();
  };

  reportChange(): void {
    this.owner?.reportChange();
  }
}

interface FieldState {
  value: unknown;
  error?: string;
}

export class FieldStore extends Member implements FieldObject {
  rules?: Rules;
  defaultValue?: unknown;
  accepts?: (value: unknown) => boolean;
  isEntered = false;
  /** Where its control stands, if that tells. */
  readonly place = createRef<View>();
  private state: FieldState = { value: undefined };

  getState = () => this.state;

  get value() {
    return this.state.value;
  }

  get shownValue() {
    return this.state.value;
  }

  get isDirty() {
    return !isSameContent(this.state.value, this.clean(this.defaultValue));
  }

  get hasError() {
    return Boolean(this.state.error);
  }

  get wrongPlaces() {
    return this.hasError && this.place.current ? [this.place.current] : [];
  }

  /** A field starts with this value unless one has been waiting for it. */
  startWith(value: unknown, accepts: FieldStore['accepts']): this {
    this.accepts = accepts;
    const held = this.state.value;
    const first = this.clean(this.isKnown || held !== undefined ? held : value);
    if (!Object.is(first, held)) this.state = { value: first };
    return this;
  }

  write(given: unknown): boolean {
    const value = this.clean(given);
    if (isSameContent(value, this.state.value)) return false;
    this.isEntered = false;
    // An error that is shown follows the value; a new one waits until the form is checked.
    this.change({ value, error: this.state.error && this.findError(value) });
    return true;
  }

  check() {
    const error = this.isShown ? this.findError(this.state.value) : undefined;
    this.showError(error);
    return error;
  }

  showError(error: unknown): void {
    const text = typeof error === 'string' && error ? error : undefined;
    if (text !== this.state.error) this.change({ ...this.state, error: text });
  }

  restore(): boolean {
    const isChanged = this.isDirty;
    this.isEntered = false;
    this.change({ value: this.clean(this.defaultValue) });
    return isChanged;
  }

  /** What the field can't hold counts as nothing. */
  private clean(value: unknown): unknown {
    return value == null || !this.accepts || this.accepts(value) ? value : undefined;
  }

  private change(state: FieldState): void {
    this.state = state;
    this.announce();
  }

  private findError = (value: unknown) => findError(this.rules, value);
}

/** Holds the values of a form's fields. Each field is told of its own changes only. */
export class FormStore extends Member implements FormObject {
  errorField?: string;
  private changeHandlers: { readonly current?: FormChangeHandler }[] = [];
  private members = new Map<string, Member>();
  /** Built when it is asked for. */
  private state?: FormState;

  /** The field of this name, which is made when it is first asked for. */
  field(name: string): FieldStore {
    const member = this.members.get(name);
    if (member instanceof FieldStore) return member;
    return this.add(name, new FieldStore(this));
  }

  /** The form of this name within this one. */
  form(name: string): FormStore {
    const member = this.members.get(name);
    if (member instanceof FormStore) return member;
    const form = this.add(name, new FormStore(this));
    form.write(member?.value);
    return form;
  }

  private add<Added extends Member>(name: string, member: Added): Added {
    this.members.set(name, member);
    return member;
  }

  private get known(): [string, Member][] {
    return [...this.members].filter(([, member]) => member.isKnown);
  }

  private get shown(): [string, Member][] {
    return [...this.members].filter(([, member]) => member.isShown);
  }

  getState = (): FormState => {
    if (!this.state) {
      this.state = {
        isDirty: this.shown.some(([, member]) => member.isDirty),
        hasError: this.shown.some(([, member]) => member.hasError),
        // Unlike an assignment, this takes any name, "__proto__" included.
        values: Object.fromEntries(this.known.map(([name, member]) => [name, member.value])),
      };
    }
    return this.state;
  };

  get value() {
    return this.getState().values;
  }

  get shownValue() {
    return Object.fromEntries(this.shown.map(([name, member]) => [name, member.shownValue]));
  }

  get isDirty() {
    return this.getState().isDirty;
  }

  get hasError() {
    return this.getState().hasError;
  }

  get wrongPlaces() {
    return this.shown.flatMap(([, member]) => member.wrongPlaces);
  }

  get fields() {
    const fields: Record<string, FieldObject> = Object.create(null);
    for (const [name, member] of this.known) fields[name] = member;
    return fields;
  }

  announce(): void {
    this.state = undefined;
    super.announce();
  }

  /**
   * Changes are reported to the component that came last: while a tray opens or closes, two of them may stand for
   * one form.
   */
  reportTo(handler: { readonly current?: FormChangeHandler }): () => void {
    this.changeHandlers.push(handler);
    return () => {
      this.changeHandlers = this.changeHandlers.filter((other) => other !== handler);
    };
  }

  reportChange(): void {
    this.changeHandlers.at(-1)?.current?.(this.value);
    super.reportChange();
  }

  write(values: unknown): boolean {
    if (!isRecord(values)) return false;
    let isChanged = false;
    for (const [name, value] of Object.entries(values)) {
      const member = this.members.get(name) ?? this.field(name);
      if (member.write(value)) isChanged = true;
    }
    return isChanged;
  }

  restore(): boolean {
    const changes = [...this.members.values()].map((member) => member.restore());
    return changes.includes(true);
  }

  check() {
    const errors = this.known.flatMap(([name, member]) => {
      const error = member.check();
      return error ? [[name, error]] : [];
    });
    return errors.length > 0 ? (Object.fromEntries(errors) as FormErrors) : undefined;
  }

  showError(errors: unknown): void {
    const ofFields = isRecord(errors) || !this.errorField ? errors : { [this.errorField]: errors };
    if (!isRecord(ofFields)) return;
    for (const [name, error] of Object.entries(ofFields)) this.members.get(name)?.showError(error);
  }

  validate = () => this.check();
  goToError = () => bringIntoSight(this.wrongPlaces);
  validateField = (name: string) => this.members.get(name)?.check();
  getValueField = <Value>(name: string) => this.fields[name]?.getValue<Value>() as Value;
  setValueField = (name: string, value: unknown) => this.setValue({ [name]: value });
  setError = (errors: FormErrors) => this.showError(errors);
  setErrorField: FormObject['setErrorField'] = (name, error) => this.showError({ [name]: error });
}

function copy(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(copy);
  if (!isPlain(value)) return value;
  return Object.fromEntries(Object.entries(value).map(([name, member]) => [name, copy(member)]));
}
