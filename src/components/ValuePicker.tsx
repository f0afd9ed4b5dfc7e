import { Picker } from '@react-native-picker/picker';
import { StyleSheet, View } from 'react-native';
import type { ValuePickerProps } from './valuePickerProps';

/** The platform's own picker: a dropdown list on Android and the web, a wheel on iOS. */
export function ValuePicker<Value extends string | number>(props: ValuePickerProps<Value>) {
  return (
    <View style={props.style}>
      <Picker
        accessibilityLabel={props.label}
        selectedValue={props.selectedValue}
        onValueChange={props.onChange}
        onFocus={props.onFocus}
        onBlur={props.onBlur}
        enabled={!props.disabled}
        mode="dropdown"
        itemStyle={styles.item}
        testID={props.testID}
      >
        {props.options.map(({ label, value }) => (
          <Picker.Item key={label} label={label} value={value} />
        ))}
      </Picker>
    </View>
  );
}

const styles = StyleSheet.create({ item: { height: 150 } });
