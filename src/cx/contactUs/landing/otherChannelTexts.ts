import type { TextsByKey } from '@/cx/contactUs/data/contactUsData';

const textKeys = {
  OtherChannelEmailTitle: 'OtherChannel_Email_Title',
  OtherChannelEmailSubTitle: 'OtherChannel_Email_SubTitle',
  OtherChannelEmailTitleMaintenance: 'OtherChannel_Email_Title_Maintenance',
  OtherChannelEmailCTA: 'OtherChannel_Email_CTA',
  OtherChannelChatTitle: 'OtherChannel_Chat_Title',
  OtherChannelChatSubTitle: 'OtherChannel_Chat_SubTitle',
  OtherChannelChatTitleMaintenance: 'OtherChannel_Chat_Title_Maintenance',
  OtherChannelChatCTA: 'OtherChannel_Chat_CTA',
  OtherChannelQKredovaTitle: 'OtherChannel_QKredova_Title',
  OtherChannelQKredovaSubTitle: 'OtherChannel_QKredova_SubTitle',
  OtherChannelQKredovaCTA: 'OtherChannel_QKredova_CTA',
};

export type OtherChannelTexts = Partial<Record<keyof typeof textKeys, string>>;

/** The texts of the other ways of contact, from those of the contact-us page. */
export const getOtherChannelTexts = (pageTexts: TextsByKey = {}): OtherChannelTexts =>
  Object.fromEntries(Object.entries(textKeys).map(([name, key]) => [name, pageTexts[key]]));
