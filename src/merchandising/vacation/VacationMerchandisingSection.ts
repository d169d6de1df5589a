/** A section of offers as vacation's pages list it. */
export interface VacationMerchandisingSection {
  sectionId?: string;
  sectionName?: string;
  title?: string;
  subtitle?: string;
  iconTitle?: string;
  style?: {
    /** How the section is drawn. */
    type?: string;
    titleColor?: string;
    subtitleColor?: string;
    properties?: {
      /** How many cards stand side by side. */
      visibleItems?: number | string;
      /** Width to height of a card's picture, such as "4:5". */
      ratio?: string;
      backgroundImage?: string;
    };
  };
  link?: string;
  linkDisplayText?: string;
  /** What stands for the link where it has no text. */
  linkDisplayType?: 'ARROW' | 'MEATBALLS' | 'TEXT';
  countdown?: {
    /** Milliseconds since the epoch. */
    endTimestamp?: number;
    boxColor?: string;
    textColor?: string;
  };
  items?: VacationMerchandisingItem[];
}

export interface VacationMerchandisingItem {
  id?: string;
  link?: string;
  attributes?: {
    title?: string;
    subtitle?: string;
    image?: string;
    /** What there is to read about the item; may hold markup. */
    fullContent?: string;
    cornerLabelText?: string;
    ribbonText?: string;
    countdownTimestamp?: number;
    countdownSubtitle?: string;
  };
  style?: {
    properties?: {
      titleColor?: string;
      subtitleColor?: string;
      /** Whether the picture is darkened. */
      overlay?: boolean;
      countdownBoxColor?: string;
      countdownTextColor?: string;
      cornerLabelBackgroundColor?: string;
      cornerLabelTextColor?: string;
      ribbonPosition?: 'TOP' | 'BOTTOM';
      ribbonBackgroundColor?: string;
      ribbonTextColor?: string;
    };
  };
}
