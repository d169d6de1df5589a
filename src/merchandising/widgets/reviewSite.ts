/** The review site whose rating pictures web pages show. Without its host the ratings are drawn. */
const REVIEW_SITE = { imageHost: '', campaign: '' };

/** The review site's own picture of a rating out of 5. */
export const getRatingPicture = (rating: number, { imageHost, campaign } = REVIEW_SITE) =>
  imageHost && `https://${imageHost}/img/cdsi/img2/ratings/traveler/${rating}-${campaign}-5.svg`;
