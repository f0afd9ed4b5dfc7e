import type { ChangeEvent, CSSProperties } from 'react';
import { StyleSheet, View } from 'react-native';
import { baseStyleGuide } from '#/utils/styleGuide';
import type { ValuePickerProps } from './valuePickerProps';

const selectStyle: CSSProperties = {
  width: 'calc(100% + 4px)',
  marginLeft: -4, // browsers move the text in by as much
  padding: '8px 0',
  border: 0,
  background: 'transparent',
  color: baseStyleGuide.darkGrey,
  font: 'inherit',
  fontSize: baseStyleGuide.pseudoMediumFontSize,
};

export function ValuePicker<Value extends string | number>(props: ValuePickerProps<Value>) {
  const { options, onChange } = props;
  const choose = (event: ChangeEvent<HTMLSelectElement>) => {
    const chosen = options[event.target.selectedIndex];
    if (chosen) onChange(chosen.value);
  };
  return (
    <View style={[!props.isOnLine && styles.line, props.style]}>
      <select
        aria-label={props.label}
        value={props.selectedValue}
        onChange={choose}
        onFocus={props.onFocus}
        onBlur={props.onBlur}
        disabled={props.disabled}
        data-testid={props.testID}
        style={selectStyle}
      >
        {options.map(({ label, value }) => (
          <option key={value} value={value}>
            {label}
          </option>
        ))}
      </select>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { borderBottomWidth: 1, borderBottomColor: baseStyleGuide.baseDarkTextColorWithOpacity(0.15) },
});
