/*
 * Answers a request for one feature control with its value from a fixed table. The values range
 * from a boolean to objects of lists, so the result is typed unknown and the caller must know
 * which shape to expect.
 */
import { sample } from '@host/sample';
import type { CxFeatureControlName } from '@/cx/shared/useFeatureControl';

/**
 * The Record type demands an entry for each control name, so a new name needs a value here.
 */
const settings: Record<CxFeatureControlName, unknown> = {
  'cc/hcn/contact-us/enable-help-center-web-view': false,
  'cc/hcn/contact-us/enable-commcent-banner': true,
  'cc/hcn/contact-us/popular-topics-product': {
    id: ['flight', 'hotel', 'train', 'insurance'],
    sg: ['flight', 'hotel'],
  },
  'cc/hcn/contact-us/self-service-entrypoint': ['FLIGHT', 'HOTEL'],
  'cc/frontend/allowed-survey-url': ['https://survey.quorvanta.com/support/'],
  'cc/cxp/telephony/in-app-survey-options': {
    positive: ['Friendly_Agent', 'Quick_Solution', 'Clear_Explanation'],
    negative: ['Long_Waiting_Time', 'Unclear_Explanation', 'Bad_Connection'],
  },
};

interface FeatureControl {
  data: { featureControlName: CxFeatureControlName };
  answer: { result?: unknown };
}

export default sample<FeatureControl>(({ data }) => ({
  result: settings[data.featureControlName],
}));
