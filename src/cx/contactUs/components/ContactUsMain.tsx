import type { ReactNode } from 'react';
import {
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { MerchandisingParamsReplacer } from '@/cx/merchandising/MerchandisingParamsReplacer';
import type { TokenValues } from '@/cx/merchandising/replaceTokens';
import { ChatIcon } from '@/kits/common/pictures/ChatIcon';
import { PhoneIcon } from '@/kits/common/pictures/PhoneIcon';
import { ZNKButton, ZNKImage, ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { NativeMerchandisingView } from '@/merchandising/NativeMerchandisingView';

/** One way to reach customer service. Title and subtitle are text keys. */
export interface ContactOption {
  title: string;
  subtitle: string;
  icon: ReactNode;
  handlePress?: () => void;
  customStyle?: StyleProp<ViewStyle>;
}

interface ContactUsMainProps {
  contactUsImage?: ImageSourcePropType;
  title?: string;
  subtitle?: string;
  /** What speaks for customer service, point by point. */
  description?: readonly string[];
  /** Marks each of these points. */
  iconCheckmark?: ReactNode;
  isQuorvantaPriority?: boolean;
  merchandisingCTAData?: {
    isEnabled?: boolean;
    props?: {
      storefront?: string;
      pageName?: string;
      /** The page for customers with priority access. Without it there is no merchandising at all. */
      pageNameVIP?: string;
      /** What the texts of the page say of the customer. */
      params?: TokenValues;
    };
  };
  /** A text key. */
  buttonTextSmartKey?: string;
  /** Begins a chat. */
  onPressButton?: () => void;
  /** Draws an option; needed for customers with priority access. */
  renderButton?: (option: ContactOption) => ReactNode;
  bookingId?: string;
}

/** Invites customers to get in touch. */
export function ContactUsMain({
  contactUsImage,
  title,
  subtitle,
  description = [],
  iconCheckmark,
  isQuorvantaPriority = false,
  merchandisingCTAData,
  buttonTextSmartKey,
  onPressButton,
  renderButton,
  bookingId,
}: ContactUsMainProps) {
  const { isEnabled, props: page = {} } = merchandisingCTAData ?? {};
  const hasMerchandising = Boolean(isEnabled && page.pageNameVIP);

  /** The merchandising page, or where there is none the control that does the same. */
  const orMerchandising = (pageName: string | undefined, control: ReactNode) =>
    hasMerchandising ? (
      <MerchandisingParamsReplacer
        storefront={page.storefront}
        pageName={pageName}
        params={page.params}
        isEnabled
        forceReplaceParams
      >
        {({ props, hasFailed }) =>
          hasFailed || !props ? control : <NativeMerchandisingView {...props} />
        }
      </MerchandisingParamsReplacer>
    ) : (
      control
    );

  return (
    <View style={styles.column}>
      <View style={styles.header}>
        {contactUsImage && (
          <ZNKImage source={contactUsImage} resizeMode="contain" style={styles.image} />
        )}
        <ZNKText variant="title-2" ink="white" style={styles.centred}>
          {title}
        </ZNKText>
        <ZNKText variant="title-2" ink="white" style={styles.centred}>
          {subtitle}
        </ZNKText>
      </View>
      {description.map((point) => (
        <View key={point} style={styles.point}>
          <View style={[styles.disc, styles.bullet]}>
            <View style={[styles.disc, styles.mark]}>{iconCheckmark}</View>
          </View>
          <ZNKText variant="ui-small" ink="white" style={styles.pointText}>
            {point}
          </ZNKText>
        </View>
      ))}
      {isQuorvantaPriority ? (
        <View>
          <ZNKText
            variant="title-2"
            ink="white"
            smartKey="cx_contactus_vip_title"
            style={styles.question}
          />
          {orMerchandising(
            page.pageNameVIP,
            renderButton?.({
              title: 'cx_contactus_vip_chat_title',
              subtitle: 'cx_contactus_vip_chat_subtitle',
              icon: <ChatIcon accentColor={appResources.color.uiDarkSecondary} />,
              handlePress: onPressButton,
            }),
          )}
          {renderButton?.({
            title: 'cx_contactus_vip_other_option_call_title',
            subtitle: bookingId
              ? 'cx_contactus_vip_other_option_call_subtitle'
              : 'cx_contactus_vip_other_option_call_subtitle_without_bid',
            icon: <PhoneIcon accentColor={appResources.color.uiDarkSecondary} />,
            // Merchandising sections end with a margin of their own.
            customStyle: { marginTop: hasMerchandising ? -appResources.spacing.m : 0 },
          })}
        </View>
      ) : (
        orMerchandising(
          page.pageName,
          <ZNKButton variant="primary" smartKey={buttonTextSmartKey} onPress={onPressButton} />,
        )
      )}
    </View>
  );
}

const { spacing, color } = appResources;
const styles = StyleSheet.create({
  column: { gap: spacing.m, padding: spacing.m, backgroundColor: color.brandKarvelBlue },
  header: { alignItems: 'center', gap: spacing.xs },
  image: { width: 230, height: 227 },
  centred: { textAlign: 'center' },
  point: { flexDirection: 'row', alignItems: 'center', gap: spacing.s },
  disc: { alignItems: 'center', justifyContent: 'center', borderRadius: 13 },
  bullet: { width: 26, height: 26, backgroundColor: 'white' },
  mark: { width: 20, height: 20, backgroundColor: color.uiGreenPrimary },
  question: { marginBottom: spacing.xs },
  pointText: { flex: 1 },
});
