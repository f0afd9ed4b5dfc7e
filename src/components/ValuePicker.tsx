import { Picker } from '@react-native-picker/picker';
import { StyleSheet, View } from 'react-native';
import type { ValuePickerProps } from './valuePickerProps';

/** The platform's own picker: a dropdown list on Android and the web, a wheel on iOS. */
export function ValuePicker<Value extends string | number>(props: ValuePickerProps<Value>) {
  const { options, selectedValue, disabled } = props;
  // On iOS a disabled wheel still turns, so it gets no other option.
  const offered = disabled ? options.filter(({ value }) => value === selectedValue) : options;
  return (
    <View style={props.style}>
      <Picker
        accessibilityLabel={props.label}
        selectedValue={selectedValue}
        onValueChange={props.onChange}
        onFocus={props.onFocus}
        onBlur={props.onBlur}
        enabled={!disabled}
        mode="dropdown"
        itemStyle={styles.item}
        testID={props.testID}
      >
        {offered.map(({ label, value }) => (
          <Picker.Item key={value} label={label} value={value} />
        ))}
      </Picker>
    </View>
  );
}

const styles = StyleSheet.create({ item: { height: 150 } });
