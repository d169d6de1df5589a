import type { FeatureControl } from '@/platform/hostModules';

/** The remote settings that the phone application knows. */
export const features: Record<string, FeatureControl | undefined> = {
  'callcenter-ivr-bid-enable': { enabled: true, properties: { contactUsLanding: '2' } },
  'helpcenter-article-vote-tray': {
    enabled: true,
    properties: { withOptions: 'true', withTextInput: 'true' },
  },
  'helpcenter-important-notice': {
    enabled: true,
    properties: {
      isImportantNoticeEnabled: 'false',
      isFindMoreHelpEnabled: 'false',
      isImportantNoticeNewCTAEnabled: 'false',
    },
  },
};
