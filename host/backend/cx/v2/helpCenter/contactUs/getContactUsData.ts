import { sample } from '@host/sample';
import type { ContactUsData } from '@/cx/contactUs/data/contactUsData';
import { listLanguages } from '../../../callCenters';
import { lifeOf } from '../../../lives';
import { productIcon, products } from '../../../products';

export default sample<{ answer: ContactUsData }>(({ customer, country }) => {
  const { bookings, access = 'CONTACT_US', closedChannels = [], isBusy = false } = lifeOf(customer);
  return {
    transactionDetail: bookings,
    supportedLangAndPhone: listLanguages(country),
    productCategoryList: Object.entries(products).flatMap(([name, { label, categoryId }]) =>
      categoryId && label
        ? {
            productCategoryId: categoryId,
            productCategoryName: label,
            productCategoryImageUrl: productIcon(name),
            helpCenterCategoryId: name,
            copsProductId: `4${categoryId}`,
          }
        : [],
    ),
    userAccessValue: { routingAccess: access, isEligibleInAppCall: true },
    contentFeatureControl: {
      channelMaintenance: {
        enableCallAction: !closedChannels.includes('enableCallAction'),
        enableChatAction: !closedChannels.includes('enableChatAction'),
        enableEmailAction: !closedChannels.includes('enableEmailAction'),
        enableInternetCallWithNoBID: true,
      },
      backlogAnnouncement: { enableAnnouncement: isBusy, enableVIPAnnouncement: false },
    },
  };
});
