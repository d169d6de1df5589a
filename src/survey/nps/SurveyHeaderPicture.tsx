import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Path, Rect } from 'react-native-svg';
import { GradientFill } from '@/kits/common/GradientFill';
import { ZNKImage, ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { useHeaderHeight } from '@/shared/navigation/headers/HeaderStrip';

const HEADER_PICTURE_HEIGHT = 200;

interface SurveyHeaderPictureProps {
  /** The survey's own picture. */
  address?: string;
  title?: string;
}

/** The picture above a survey, which also lies under the screen's header. */
export const SurveyHeaderPicture = ({ address, title }: SurveyHeaderPictureProps) => (
  <View style={[styles.place, { minHeight: useHeaderHeight() }]}>
    <DefaultBackground />
    {address ? (
      <>
        <ZNKImage source={{ uri: address }} resizeMode="cover" style={StyleSheet.absoluteFill} />
        <GradientFill stops={shade} />
      </>
    ) : null}
    {/* Browsers would draw a fifth line into the text's own padding. */}
    <View style={styles.title}>
      <ZNKText variant="title-1" ink="white" numberOfLines={4}>
        {title}
      </ZNKText>
    </View>
  </View>
);

const { color, spacing } = appResources;

/** The arrow above and the title below are white on whatever picture there is. */
const shade = [
  { at: 0, color: color.uiDarkPrimary, opacity: 0.4 },
  { at: 0.5, color: color.uiDarkPrimary, opacity: 0.1 },
  { at: 1, color: color.uiDarkPrimary, opacity: 0.6 },
];

/** Speech bubbles in a blue sky. */
const DefaultBackground = () => (
  <View aria-hidden style={StyleSheet.absoluteFill}>
    <Svg width="100%" height="100%" viewBox="0 0 390 200" preserveAspectRatio="xMidYMid slice">
      <Rect x={-400} width={1200} height={200} fill={color.brandKarvelBlue} />
      <Circle cx={40} cy={180} r={90} fill="#FFFFFF" fillOpacity={0.07} />
      <Path
        d="M252 52h84a14 14 0 0 1 14 14v38a14 14 0 0 1-14 14h-52l-20 18v-18h-12a14 14 0 0 1-14-14V66a14 14 0 0 1 14-14z"
        fill="#FFFFFF"
        fillOpacity={0.14}
      />
      <Path
        d="M190 88h44a10 10 0 0 1 10 10v22a10 10 0 0 1-10 10h-4v12l-14-12h-26a10 10 0 0 1-10-10V98a10 10 0 0 1 10-10z"
        fill="#FFFFFF"
        fillOpacity={0.1}
      />
    </Svg>
  </View>
);

const styles = StyleSheet.create({
  place: { flexShrink: 1, height: HEADER_PICTURE_HEIGHT, justifyContent: 'flex-end' },
  title: { paddingHorizontal: spacing.m, paddingBottom: spacing.xl },
});
