import { Children, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { DotSeparator } from '#/components/DotSeparator';

const DOT_WIDTH = 14;

type Props = { children: ReactNode; dotStyle?: StyleProp<TextStyle> };

/** Parts with dots between them, on as many lines as they need. Every part has a dot; at the start of a line it is cut off. */
export const DottedLine = ({ children, dotStyle }: Props) => (
  <View style={styles.frame}>
    <View style={styles.parts}>
      {Children.map(children, (part) => (
        <View style={styles.part}>
          <DotSeparator extStyles={{ wrapper: styles.dot, label: dotStyle }} />
          {part}
        </View>
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  frame: { flexShrink: 1, overflow: 'hidden' },
  parts: { flexDirection: 'row', flexWrap: 'wrap', marginLeft: -DOT_WIDTH },
  part: { flexDirection: 'row', alignItems: 'center' },
  dot: { width: DOT_WIDTH, marginHorizontal: 0, alignItems: 'center' },
});
