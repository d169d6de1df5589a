/** The support survey as a dialog over a chat. It is still to come, and draws nothing. */
export const VNCXBotSurveyModalContainer = () => null;
