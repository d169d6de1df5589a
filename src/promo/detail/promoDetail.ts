import type { ViewDescriptionNode } from '@/platform/viewDescription/types';
import type { MinimumTransaction, PromoTime } from '@/promo/shared/promoUtils';

/** A section of the page, as its tab shows it. */
export interface PromoNavigationItem {
  /** The node to which the tab leads. */
  containerId: string;
  title: string;
  activeIconUrl?: string;
  inactiveIconUrl?: string;
}

export interface PromoNavigationStyle {
  backgroundColor?: string;
  /** Of the titles of all tabs but the active one. */
  color?: string;
  activeTextColor?: string;
  activeLineColor?: string;
}

export interface PromoFloatingButtonSpec {
  style?: { backgroundColor?: string; iconColor?: string; showShadow?: boolean };
}

export interface PromoShareButtonSpec extends PromoFloatingButtonSpec {
  /** An app link. */
  url?: string;
  description?: string;
}

export interface PromoDetailPageData {
  promoId?: string;
  promoDetailTitle?: string;
  /** What tracking says of the promotion. */
  promoEntity?: Record<string, unknown>;
  navigation?: { items?: PromoNavigationItem[]; style?: PromoNavigationStyle };
  headerContainerId?: string;
  backToTopButton?: PromoFloatingButtonSpec;
  shareButton?: PromoShareButtonSpec;
  socialThumbnailImage?: string;
  startTime?: PromoTime;
  endTime?: PromoTime;
  minTransaction?: MinimumTransaction;
}

/** The answer to a promotion's link. */
export interface PromoDetailAnswer {
  /** "FOUND", or there is no such promotion. */
  status: string;
  pageData?: PromoDetailPageData;
  viewDescription?: ViewDescriptionNode[];
}
