import type { StyleProp, TextStyle } from 'react-native';
import { baseStyleGuide } from '#/utils/styleGuide';
import { LinkText } from './Link';
import { Text } from './Text';

/** A full stop or a bracket behind an address belongs to the sentence. */
const ADDRESS = /(https?:\/\/[^\s]*[^\s.,;:!?)])/;

type Props = { children: string; style?: StyleProp<TextStyle> };

/** Text in which every web address is a link that opens outside the app. */
export const LinkedText = ({ children, style }: Props) => (
  <Text style={style}>
    {children.split(ADDRESS).map((part, index) =>
      index % 2 === 0 ? (
        part
      ) : (
        // biome-ignore lint/suspicious/noArrayIndexKey: an address may stand in the text twice
        <LinkText key={index} external to={part} style={{ color: baseStyleGuide.primaryColor }}>
          {part}
        </LinkText>
      ),
    )}
  </Text>
);
