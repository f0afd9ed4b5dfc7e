import type { StyleProp, TextStyle } from 'react-native';
import { baseStyleSheet } from '#/utils/styleGuide';
import { Text } from './Text';

/** A text in parts, of which every second one stands out. */
export const PartlyBold = ({ parts, style }: { parts: readonly string[]; style?: StyleProp<TextStyle> }) => (
  <Text style={style}>
    {parts.map((part, index) => (
      <Text key={part} style={index % 2 === 1 && baseStyleSheet.boldStyle}>
        {part}
      </Text>
    ))}
  </Text>
);
