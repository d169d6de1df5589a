import type { ComponentType, ReactNode, Ref, RefObject } from 'react';
import type { TextStyle, View } from 'react-native';

/** One node of a view description, as a server sends it. What else it holds is for its component. */
export interface ViewDescriptionNode {
  id?: string;
  componentName: string;
  /** "FORM" groups fields, "FIELD" is bound to a field of the nearest form. */
  type?: string;
  children?: ViewDescriptionNode[];
  /** Styles the component's part `container`. */
  styleSheet?: object;
  styleSheetGroup?: Record<string, object>;
  /** The tracking payload of each event that the component reports. */
  trackingSpec?: Record<string, object>;
  validations?: unknown;
  [property: string]: unknown;
}

export type ViewDescriptionData = ViewDescriptionNode | readonly ViewDescriptionNode[] | string;

// biome-ignore lint/suspicious/noExplicitAny: what a component reads beyond the contract comes from a server.
export type NodeComponent = ComponentType<any>;

export type ComponentMap = Readonly<Record<string, NodeComponent>>;

export type FieldValues = Record<string, unknown>;
export type FieldErrors = { [field: string]: string | FieldErrors };

/** What the description asks of the form objects that are registered with it. */
export interface DescribedForm {
  validate(): FieldErrors | null | undefined;
  /** The values of the fields that count. */
  getShownValue(): FieldValues;
  setErrorField(field: string, error: string): void;
  setError(errors: FieldErrors): void;
}

export type ScrollTarget = View | RefObject<View | null> | null;

export interface ScrollHandle {
  scrollTo(target: { y: number; animated?: boolean }): void;
  getInnerViewRef?(): View | null;
}

export interface AutofillController {
  show(
    config: { data: unknown[]; onItemPress: (item: never) => void },
    initialKeyword?: unknown,
  ): void;
  close(): void;
  setKeyword(keyword: unknown): void;
}

export type TrackNode = (eventType: string, payload?: object) => void;

/** What the renderer's reference offers. */
export interface ViewDescriptionHandle {
  /** The errors of each form by its id, null for a valid one. */
  validate(): Record<string, FieldErrors | null>;
  getValues(): Record<string, FieldValues>;
  getForms(): Record<string, DescribedForm>;
  scrollTo(containerId: string): void;
  readonly scrollableComponents: Record<string, ScrollTarget>;
}

/** Every further property reaches every component. */
export interface ViewDescriptionProps {
  data?: ViewDescriptionData | null;
  componentByName?: ComponentMap;
  /** Null silences a description within another one, which else tracks as that one does. */
  onTrack?: TrackNode | null;
  onInteraction?: (interactionType: string, payload: { id?: string }) => void;
  /** Called with the values of the form that changed, under its id. */
  onChange?: (values: Record<string, FieldValues>) => void;
  extraData?: object;
  extraStyle?: Record<string, { styleSheet?: object; styleSheetGroup?: Record<string, object> }>;
  selfRenderer?: NodeComponent;
  prefill?: Record<string, unknown> | null;
  autofill?: Record<string, unknown> | null;
  AutofillInstance?: AutofillController;
  scrollRef?: RefObject<ScrollHandle | null> | ScrollHandle | null;
  /** Added to the position of what the description scrolls to. */
  offset?: number;
  /** Makes the rules of a field from the `validations` of its node, and tells of those that it can't read. */
  createRules?: (validations: unknown, addFault?: (fault: string) => void) => unknown;
  ref?: Ref<ViewDescriptionHandle>;
  [property: string]: unknown;
}

/** The styles of a component's named parts. */
export type StyleParts<Part extends string> = { [part in Part]?: TextStyle };

/** What every component of a description receives, beside the fields of its node. */
export interface NodeProps<Part extends string = 'container'> {
  id?: string;
  style: StyleParts<Part>;
  /** The drawn children of the node, a list. */
  children?: ReactNode;
  onTrack?: TrackNode;
  trackingSpec?: Record<string, object>;
  registerScrollableComponent?: (containerId: string) => (target: ScrollTarget) => void;
  scrollTo?: (containerId: string) => () => void;
}
