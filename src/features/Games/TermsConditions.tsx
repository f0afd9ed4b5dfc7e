import { StyleSheet, View } from 'react-native';
import { LinkedText } from '#/components/LinkedText';
import { Text } from '#/components/Text';
import { settings } from '#/utils/settings';
import { baseStyleGuide } from '#/utils/styleGuide';
import { termsOf } from './terms';

export const TermsConditions = () =>
  termsOf(settings.staticPagesUrl).map(({ heading, items }) => (
    <View key={heading}>
      <Text role="heading" aria-level={3} style={styles.heading}>
        {heading}
      </Text>
      <ol className="game-terms">
        {items.map((item) => (
          <li key={item}>
            <LinkedText>{item}</LinkedText>
          </li>
        ))}
      </ol>
    </View>
  ));

const styles = StyleSheet.create({
  heading: {
    width: '90%',
    marginTop: 8,
    fontSize: baseStyleGuide.pseudoMediumFontSize,
    fontWeight: baseStyleGuide.semiBoldFontWeight,
  },
});
