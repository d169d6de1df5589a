/** The picture that the video site has of a video. */
export const thumbnailOf = (videoId: string) =>
  `https://img.youtube.com/vi/${encodeURIComponent(videoId)}/hqdefault.jpg`;
