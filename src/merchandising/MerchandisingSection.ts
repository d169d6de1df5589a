import type { ViewStyle } from 'react-native';

/** The backend writes most numbers as texts, too. */
export type Numeric = number | string;

export type HorizontalAlignment = 'LEFT' | 'CENTER' | 'RIGHT';
export type VerticalAlignment = 'TOP' | 'MIDDLE' | 'BOTTOM';
/** On the picture, or below it. */
export type TextPlacement = 'INSIDE' | 'OUTSIDE';
/** A video opens in the screens' own player. */
export type LinkType = 'DEEPLINK' | 'VIDEO' | 'VIDEO_360' | (string & {});

/** One part of a merchandising page: a banner, a carousel, a list. Its `style.type` chooses the widget that draws it. */
export interface MerchandisingSection {
  sectionId: Numeric;
  sectionName?: string;
  title?: string;
  subtitle?: string;
  /** A small line above the title. */
  titleContext?: string;
  iconTitle?: string;
  /** A picture in place of the title. */
  imageTitle?: string;
  link?: string;
  linkLabel?: string;
  countdown?: SectionCountdown;
  style?: SectionStyle;
  attributes?: SectionAttributes;
  items?: MerchandisingSectionItem[];
  /** One filter alone doesn't count. */
  filters?: SectionFilter[];
  tailButton?: TailButtonSpec;
  /** The backend holds no further items. */
  endOfItems?: boolean;
  /** Of the answer that brought the section. */
  requestId?: string;
  isLoadingNextItems?: boolean;
}

interface SectionCountdown {
  /** Milliseconds since the epoch. */
  endTimestamp?: Numeric;
  label?: string;
  labelColor?: string;
  style?: string;
  boxColor?: string;
  textColor?: string;
}

interface SectionStyle {
  type?: string;
  titleColor?: string;
  subtitleColor?: string;
  titleContextColor?: string;
  headingHorizontalAlignment?: HorizontalAlignment;
  sectionMargin?: Numeric;
  itemMargin?: Numeric;
  properties?: SectionProperties;
}

/** What one widget or another reads. */
interface SectionProperties {
  /** Lies behind the whole section. */
  backgroundImage?: string;
  /** Width to height of the items' pictures, such as "16:9". */
  ratio?: string;
  /** How many items stand side by side; a fraction lets the next one look in. */
  visibleItems?: Numeric;
  columns?: Numeric;
  itemWidthType?: string;
  listType?: string;
}

interface SectionAttributes {
  /** The first item is drawn apart and larger. */
  highlighted?: boolean;
  specialItemFront?: boolean;
  specialItemBack?: boolean;
  /** A picture behind the beginning of a carousel. */
  indentItem?: { image?: string; link?: string; linkType?: LinkType };
  /** Of an advertisement. */
  adUnitId?: string;
}

export interface SectionFilter {
  value: string;
  label?: string;
  icon?: string;
  style?: {
    backgroundColor?: string;
    selectedBackgroundColor?: string;
    textColor?: string;
    selectedTextColor?: string;
  };
  /** Takes the place of the section's own while the filter is chosen. */
  tailButton?: TailButtonSpec;
}

export interface TailButtonSpec {
  text?: string;
  link?: string;
  style?: {
    horizontalAlignment?: HorizontalAlignment;
    textColor?: string;
    backgroundColor?: string;
  };
}

export interface MerchandisingSectionItem {
  id?: Numeric;
  type?: string;
  link?: string;
  linkType?: LinkType;
  merchandisingId?: string;
  /** The filters that the item belongs to, by their values. */
  filter?: string[];
  /** A video that plays on the card. */
  itemDetail?: { videoUrl?: string; videoMp4Url?: string; backgroundImage?: string };
  attributes?: ItemAttributes;
  style?: { properties?: ItemProperties };
  /** Added by a widget that reports the item: the filter under which it was shown. */
  activeFilter?: string;
}

/** The content of an item, of which each widget reads its own part. */
export interface ItemAttributes {
  title?: string;
  subtitle?: string;
  description?: string;
  descriptionObject?: DescriptionObjectAttributes | null;
  backgroundImage?: string;
  backgroundImageAnimated?: string;
  iconImage?: string;
  cornerLabelText?: string;
  cornerLabelLeftIcon?: string;
  ribbonText?: string;
  ctaText?: string;
  progressBar?: { value?: Numeric; label?: string | null; icon?: string };
  countdownTimestamp?: Numeric;
  countdownSubtitle?: string;
  countdownType?: string;
  countdownLabel?: string[];
  /** What the host of the feed offers for the item, such as to save it. */
  action?: ItemAction;
  /** Of a product. */
  additionalText?: string;
  itemRating?: Numeric;
  quorvantaRating?: Numeric;
  thirdPartyRating?: { value?: Numeric };
  /** Of an article. */
  image?: string;
  authorImage?: string;
  authorName?: string;
  bottomText?: string;
  showBookmark?: boolean;
  showShare?: boolean;
  /** Of an entry of a grouped list. */
  groupId?: Numeric;
  /** Added by a carousel that reports the picture behind its beginning. */
  itemType?: string;
  /** Of a card in two columns. */
  caption?: string;
  captionIcon?: string;
  topLine?: string;
  topLineIcon?: string;
  leftText1?: string;
  leftText2?: string;
  rightText1?: string;
  rightText2?: string;
  /** Of a coupon. */
  couponTitle?: string;
  couponSubtitle?: string;
  /** The code that is copied. */
  couponValue?: string;
  /** Its terms, as HTML. */
  couponTnc?: string;
  /** On the button below the terms. */
  couponCtaText?: string;
  enableCouponNavigation?: boolean;
  couponNavigationLink?: string;
}

interface ItemAction {
  actionData?: {
    action?: string;
    spec?: { inventoryType?: string; inventoryId?: string };
  };
}

/** How an item looks, of which each widget reads its own part. A colour replaces the widget's own. */
export interface ItemProperties {
  textPlacement?: TextPlacement;
  textHorizontalAlignment?: HorizontalAlignment;
  textVerticalAlignment?: VerticalAlignment;
  textAlignment?: HorizontalAlignment;
  verticalAlignment?: VerticalAlignment;
  titleType?: string;
  titleColor?: string;
  subtitleColor?: string;
  descriptionColor?: string;
  additionalTextColor?: string;
  descriptionObjectStyle?: DescriptionObjectStyle;
  /** A shade over the picture. */
  overlay?: boolean;
  backgroundShadow?: boolean;
  outsideContentBackground?: string;
  cornerLabelTextColor?: string;
  cornerLabelBackgroundColor?: string;
  ribbonPosition?: string;
  ribbonHorizontalPosition?: string;
  ribbonStyle?: string;
  ribbonTextColor?: string;
  ribbonBackgroundColor?: string;
  countdownTextColor?: string;
  countdownBoxColor?: string;
  progressBarStyle?: { completedBgColor?: string; progressBgColor?: string };
  ctaType?: string;
  ctaTextColor?: string;
  /** Of a coupon: "MEDIUM" is the larger one. */
  iconImageSize?: string;
  /** Of the number on an entry of a grouped list. */
  numberColor?: string;
  /** Of the whole entry. */
  contentStyle?: ViewStyle;
  titleStyle?: TextStyleSpec;
  leftText1Style?: TextStyleSpec;
  rightText1Style?: TextStyleSpec;
  rightText2Style?: TextStyleSpec;
}

/** A block of texts: a title, a rating and up to three lines. */
export interface DescriptionObjectAttributes {
  title?: string;
  ratingText?: string;
  primaryRating?: Rating;
  secondaryRating?: Rating;
  noRatingText?: string;
  firstLine?: string;
  /** Null leaves its room to the line above. */
  secondLine?: string | null;
  thirdLine?: string | null;
  firstLineIcon?: string;
  secondLineIcon?: string;
  thirdLineIcon?: string;
  highlightedText?: string;
  highlightedIcon?: string;
}

export interface DescriptionObjectStyle {
  titleStyle?: TextStyleSpec;
  firstLineStyle?: TextStyleSpec;
  secondLineStyle?: TextStyleSpec;
  thirdLineStyle?: TextStyleSpec;
  highlightedTextStyle?: TextStyleSpec;
  highlightedTextBackgroundColor?: string;
  highlightedIconWidth?: Numeric;
  highlightedIconHeight?: Numeric;
}

/** How the backend wants one text to look. */
export interface TextStyleSpec {
  /** A key of `VariantMap`. */
  variant?: string;
  color?: string;
  decoration?: string;
  style?: string;
  maxLine?: Numeric;
  transform?: string;
}

export interface Rating {
  type?: string;
  max?: Numeric;
  value?: Numeric;
  /** How many have rated. */
  count?: Numeric;
}
