import { type ComponentType, Fragment, type ReactElement, useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CertificateRow, RowList } from '@/insurance/certificate/CertificateRow';
import { CopyPill } from '@/insurance/certificate/details/CopyPill';
import { Foldable } from '@/insurance/certificate/Foldable';
import { ChatIcon } from '@/kits/common/pictures/ChatIcon';
import { HeadsetIcon } from '@/kits/common/pictures/HeadsetIcon';
import { HelpIcon } from '@/kits/common/pictures/HelpIcon';
import type { PictureProps } from '@/kits/common/pictures/PictureProps';
import { ZNKCardView, ZNKHtmlText, ZNKSnackbarContainer, ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText, type TextKey } from '@/localisation/i18nFacade';
import { itineraryBridge, type OpenedItinerary } from './itineraryBridge';
import type { Itinerary } from './useItinerary';

type HelpSection = 'HELP_CENTER' | 'SEND_MESSAGE' | 'CONTACT_US';
type HelpItem = HelpSection | { id: string; component: ReactElement };

interface BookingDetailsHelpProps {
  itinerary: OpenedItinerary & { data?: Itinerary };
  /** The last rows, in place of the one that leads to contact us. */
  items?: HelpItem[];
  style?: StyleProp<ViewStyle>;
}
