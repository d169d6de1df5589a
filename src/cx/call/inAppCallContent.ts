import { FETCH_METHOD } from '@/cx/shared/cxConstants';
import { GET_CR } from '@/shared/content/contentPaths';
import { contentService } from '@/shared/services/clients/contentService';

const textKeys = {
  InApp_Call: [
    'Header_Message_Below_Ten_Seconds',
    'Header_Message_Below_Twenty_Seconds',
    'Header_Message_Below_Thirty_Seconds',
    'Header_Message_Below_FourtyFive_Seconds',
    'Header_Message_Below_One_Minute',
    'Header_Message_Below_OneHalf_Minutes',
    'Header_Message_Below_Five_Minutes',
    'Header_Message_Below_Ten_Minutes',
    'Header_Message_Over_Ten_Minutes',
    'WaitingCall_Audio_URL',
    'Title_Infobox_Below_One_Minute',
    'Description_Infobox_Below_One_Minute',
    'Title_Infobox_Over_One_Minute',
    'Description_Infobox_Over_One_Minute',
    'Title_Confirmation_Hang_Up_Tray',
    'Description_Confirmation_Hang_Up_Tray',
    'Label_Button_Stay_In_Call_Tray',
    'Label_Button_Hang_Up_Tray',
    'Title_Pro_Tip_Message',
    'Description_Pro_Tip_Message',
  ],
  InApp_Call_Survey: [
    'Headline_Text',
    'Poor_Vote_Label',
    'Good_Vote_Label',
    'Submit_Button_Label',
    'Character_Indicator_Label',
    'Description_Feedback_Label',
    'Feedback_Success_Submitted',
    'Feedback_Failed_Submitted',
    'SnackBar_Close_Button_Label',
  ],
} as const;

type TextsOf<Group extends keyof typeof textKeys> = Partial<
  Record<(typeof textKeys)[Group][number], string>
>;

export type InAppCallTexts = TextsOf<'InApp_Call'>;
export type InAppCallSurveyTexts = TextsOf<'InApp_Call_Survey'>;

/** The texts of a call; any of them may be missing. */
export interface InAppCallContent {
  InApp_Call?: InAppCallTexts;
  InApp_Call_Survey?: InAppCallSurveyTexts;
}

export const actionFetchInAppCallCR = () =>
  contentService.fetch<InAppCallContent>(FETCH_METHOD, GET_CR, textKeys);
