import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { deepLinkOpener } from '@/platform/deepLinkOpener';
import { createComponentMap } from '@/platform/viewDescription/createComponentMap';
import { DefaultComponentMap } from './defaultComponentMap';
import { preset } from './preset';
import { withValidation } from './withValidation';

const { brandKarvelBlue } = appResources.color;

/** Calls with the link alone: what else a component reports is not for the host. */
const openURL = (url: string): void => {
  deepLinkOpener.openURL(url)?.catch(() => {});
};

const onPress = { onPress: openURL };
export const onLinkPress = { onLinkPress: openURL };

/** The components of descriptions inside the application. */
export const AppComponentMap = createComponentMap(
  {
    CopyText: () => require('./components/CopyWithNotice').default,
    CountryField: () =>
      preset(DefaultComponentMap.CountryField, () => ({
        headerColor: brandKarvelBlue,
        searchPlaceholderText: getText('general_form_vd_country_field_placeholder'),
        actionText: getText('general_form_vd_country_field_action_button'),
      })),
    DateField: () => withValidation(DefaultComponentMap.DateField),
    DeepLinkButton: () => preset(DefaultComponentMap.DeepLinkButton, onPress),
    DeepLinkLabel: () => preset(DefaultComponentMap.DeepLinkLabel, onPress),
    Divider: () => require('./components/Divider').default,
    HorizontalContainer: () => preset(DefaultComponentMap.HorizontalContainer, onPress),
    Image: () => require('./components/MeasuredImage').default,
    OrderedList: () => preset(DefaultComponentMap.OrderedList, onLinkPress),
    Paragraph: () => preset(DefaultComponentMap.Paragraph, onLinkPress),
    PhoneNumberField: () =>
      preset(DefaultComponentMap.PhoneNumberField, () => ({
        headerColor: brandKarvelBlue,
        countryCodeLabel: getText('general_country_code_input_label'),
        actionText: getText('general_button_close'),
      })),
    ProductWidget: () => preset(DefaultComponentMap.ProductWidget, onPress),
    SelfRender: () => require('./selfRender/SelfRenderFetcher').SelfRenderFetcher,
    StepperGroupField: () =>
      preset(DefaultComponentMap.StepperGroupField, () => ({
        buttonText: getText('general_form_vd_stepper_group_field_action_button'),
      })),
    Tags: () => preset(DefaultComponentMap.Tags, onPress),
    UnorderedList: () => preset(DefaultComponentMap.UnorderedList, onLinkPress),
    VerticalContainer: () => preset(DefaultComponentMap.VerticalContainer, onPress),
    Video: () => require('./components/VideoCard').default,
  },
  DefaultComponentMap,
);

export default AppComponentMap;
