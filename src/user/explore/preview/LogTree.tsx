import { useState } from 'react';
import { Animated, type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { ChevronDownIcon } from '@/kits/common/pictures/ChevronDownIcon';
import { ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { useChevronTurn } from '@/kits/znk/controls/TurningChevron';
import { appResources } from '@/kits/znk/theme/appResources';
import { LogItem } from './LogItem';

interface LogTreeProps {
  title: string;
  object: object;
  /** How far it is indented. */
  margin?: number;
  textStyle?: StyleProp<TextStyle>;
}

const STEP = 10;

const isBranch = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && Object.keys(value).length > 0;

/** A record whose fields show when it is pressed. */
export function LogTree({ title, object, margin = 0, textStyle }: LogTreeProps) {
  const [isOpen, setIsOpen] = useState(false);
  const turn = useChevronTurn(isOpen);
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['-90deg', '0deg'] });
  const entries = Object.entries(object);
  const indent = margin + STEP;
  return (
    <View>
      <ZNKTouchableWrapper
        accessibilityState={{ expanded: isOpen }}
        onPress={() => setIsOpen(!isOpen)}
      >
        <View style={[styles.head, { marginLeft: margin }]}>
          <Animated.View style={{ transform: [{ rotate }] }}>
            <ChevronDownIcon width={12} height={12} />
          </Animated.View>
          <ZNKText style={textStyle}>{`${title} `}</ZNKText>
          <ZNKText style={styles.count}>{`... ${entries.length}item(s)`}</ZNKText>
        </View>
      </ZNKTouchableWrapper>
      {isOpen &&
        entries.map(([key, value]) =>
          isBranch(value) ? (
            <LogTree
              key={key}
              title={`${key}: {`}
              object={value}
              margin={indent}
              textStyle={textStyle}
            />
          ) : (
            <LogItem
              key={key}
              title={key}
              content={JSON.stringify(value)}
              margin={indent}
              textStyle={textStyle}
            />
          ),
        )}
      <ZNKText style={[textStyle, { marginLeft: margin }]}>{'}'}</ZNKText>
    </View>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center' },
  count: { flexShrink: 1, fontSize: 10, color: appResources.color.uiLightSecondary },
});
