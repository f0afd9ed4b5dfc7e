import { useContext } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { bareInput } from '#/components/bareInput';
import { TextInput } from '#/components/TextInput';
import { Touchable } from '#/components/Touchable';
import { SearchAutocompleteCloseIcon, SearchAutocompleteIcon } from '#/icons';
import { ScreenDimsContext } from '#/utils/ScreenDimsContext';
import { baseStyleGuide } from '#/utils/styleGuide';

const PLACEHOLDER = 'Enter airport code/city';

type Props = {
  text: string;
  onInputChange: (text: string) => void;
  onSubmit: () => void;
  /** Called for the key that leads on to the list. */
  onArrowDown: () => void;
};

export function SearchBox({ text, onInputChange, onSubmit, onArrowDown }: Props) {
  const { isDesktop } = useContext(ScreenDimsContext);
  return (
    <View style={styles.box}>
      <SearchAutocompleteIcon width={14} height={14} fill={baseStyleGuide.boulderApproxColor} />
      <TextInput
        value={text}
        onChangeText={onInputChange}
        onSubmitEditing={onSubmit}
        blurOnSubmit={false} // several cities may still match
        onKeyPress={({ nativeEvent }) => nativeEvent.key === 'ArrowDown' && onArrowDown()}
        placeholder={PLACEHOLDER}
        placeholderTextColor={baseStyleGuide.boulderApproxColor}
        aria-label={PLACEHOLDER}
        autoCorrect={false}
        autoComplete="off"
        autoFocus={isDesktop} // on a phone its keyboard would hide the recent and popular places
        keyboardType={Platform.OS === 'android' ? 'visible-password' : 'default'}
        testID="autocomplete-input"
        style={styles.input}
      />
      {text !== '' && (
        <Touchable aria-label="Clear" onPress={() => onInputChange('')} style={styles.clear}>
          <SearchAutocompleteCloseIcon width={14} height={14} fill={baseStyleGuide.boulderApproxColor} />
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 36,
    paddingLeft: 12,
    borderRadius: baseStyleGuide.defaultBorderRadius,
    backgroundColor: baseStyleGuide.white,
  },
  input: {
    ...bareInput,
    height: '100%',
    paddingVertical: 0,
    paddingHorizontal: 10,
    color: baseStyleGuide.black,
    fontSize: baseStyleGuide.pseudoMediumFontSize,
  },
  clear: { padding: 11 },
});
