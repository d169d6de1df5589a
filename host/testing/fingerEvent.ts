/** What the system tells a view when a finger has moved up or down; `time` must grow from event to event. */
export const fingerEvent = (time: number, y: number, previousY = 0) => ({
  nativeEvent: { touches: [{}] },
  touchHistory: {
    mostRecentTimeStamp: time,
    numberActiveTouches: 1,
    indexOfSingleActiveTouch: 0,
    touchBank: [
      {
        touchActive: true,
        currentTimeStamp: time,
        currentPageX: 0,
        previousPageX: 0,
        currentPageY: y,
        previousPageY: previousY,
      },
    ],
  },
});
