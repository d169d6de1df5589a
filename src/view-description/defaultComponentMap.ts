import { createComponentMap } from '@/platform/viewDescription/createComponentMap';
import { isDrawable } from '@/platform/viewDescription/takeNodes';
import { preset } from './preset';

/** Every component that a description can name. Feature maps are built on it with `createComponentMap`. */
export const DefaultComponentMap = createComponentMap({
  Accordion: () => require('./components/Accordion').default,
  AvatarImage: () => require('./components/AvatarImage').default,
  BoxAccordionField: () => require('./components/BoxAccordionField').default,
  CardView: () => require('./components/CardView').default,
  Carousel: () => require('./components/Carousel').default,
  CheckboxConditionalField: () => require('./components/CheckboxConditionalField').default,
  CheckboxField: () => require('./components/CheckboxField').default,
  CheckboxGroupField: () => require('./components/CheckboxGroupField').default,
  CopyText: () => require('./components/CopyText').default,
  Countdown: () => require('./components/Countdown').default,
  CountryField: () => require('./components/CountryField').default,
  DateField: () => require('./components/DateField').default,
  DeepLinkButton: () => require('./components/DeepLinkButton').default,
  DeepLinkLabel: () => require('./components/DeepLinkLabel').default,
  FullScreenModal: () => require('./components/FullScreenModal').default,
  HiddenField: () => require('./components/HiddenField').default,
  HorizontalContainer: () => require('./components/HorizontalContainer').default,
  Image: () => require('./components/Image').default,
  ImageContainer: () => require('./components/ImageContainer').default,
  ImageGallery: () => require('./components/ImageGallery').default,
  InputField: () => require('./components/InputField').default,
  NestedSelectField: () => require('./components/NestedSelectField').default,
  OrderedList: () => require('./components/OrderedList').default,
  Paragraph: () => require('./components/Paragraph').default,
  PhoneNumberField: () => require('./components/PhoneNumberField').default,
  Popup: () => require('./components/Popup').default,
  ProductWidget: () => require('./components/ProductWidget').default,
  QuotedText: () => require('./components/QuotedText').default,
  RadioButtonGroupField: () => require('./components/RadioButtonGroupField').default,
  RatingLabel: () => require('./components/RatingLabel').default,
  ScrollToContainer: () => require('./components/ScrollToContainer').default,
  SelectConditionalField: () => require('./components/SelectConditionalField').default,
  SelectField: () => require('./components/SelectField').default,
  ShareButton: () => require('./components/ShareButton').default,
  SimpleForm: () => require('./components/SimpleForm').default,
  StepperGroupField: () => require('./components/StepperGroupField').default,
  SwitchField: () => require('./components/SwitchField').default,
  TabView: () => require('./components/TabView').default,
  Table: () => require('./components/Table').default,
  Tags: () => require('./components/Tags').default,
  TextAreaField: () => preset(require('./components/InputField').default, { multiline: true }),
  TimeField: () => require('./components/TimeField').default,
  Title: () => require('./components/Title').default,
  Tray: () => require('./components/Tray').default,
  UnorderedList: () => require('./components/UnorderedList').default,
  VerticalContainer: () => require('./components/VerticalContainer').default,
  Video: () => require('./components/Video').default,
});

/** Whether these components can draw a node. */
export const DefaultPredicate = ({ componentName }: { componentName?: unknown }) =>
  isDrawable(DefaultComponentMap, componentName);
