/** The support survey as a bubble of a chat. It is still to come, and draws nothing. */
export const VNCXChatBubbleContainer = () => null;
