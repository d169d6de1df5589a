/** A section of offers as vacation's pages list it. */
export interface VacationMerchandisingSection {
  sectionId?: string;
  sectionName?: string;
  title?: string;
  subtitle?: string;
  iconTitle?: string;
  style?: { titleColor?: string; subtitleColor?: string };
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
  attributes?: {
    cornerLabelText?: string;
    ribbonText?: string;
    countdownTimestamp?: number;
  };
  style?: {
    properties?: {
      cornerLabelBackgroundColor?: string;
      cornerLabelTextColor?: string;
      ribbonPosition?: 'TOP' | 'BOTTOM';
      ribbonBackgroundColor?: string;
      ribbonTextColor?: string;
    };
  };
}
