import type { ChangeEvent, CSSProperties } from 'react';
import { StyleSheet, View } from 'react-native';
import { DetailDownArrow } from '#/icons';
import { baseStyleGuide } from '#/utils/styleGuide';
import type { ValuePickerProps } from './valuePickerProps';

const selectStyle: CSSProperties = {
  width: '100%',
  appearance: 'none', // each browser draws its own frame, and moves the text in
  padding: '8px 18px 8px 0',
  border: 0,
  background: 'transparent',
  color: baseStyleGuide.darkGrey,
  font: 'inherit',
  fontSize: baseStyleGuide.pseudoMediumFontSize,
};

const lockedStyle: CSSProperties = { ...selectStyle, color: baseStyleGuide.boulderApproxColor, opacity: 1 };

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
        style={props.disabled ? lockedStyle : selectStyle}
      >
        {options.map(({ label, value }) => (
          <option key={value} value={value}>
            {label}
          </option>
        ))}
      </select>
      {!props.disabled && (
        <View style={styles.arrow}>
          <DetailDownArrow width={8} height={5} fill="#000" />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  arrow: { position: 'absolute', right: 4, top: 0, bottom: 0, justifyContent: 'center', pointerEvents: 'none' },
  line: { borderBottomWidth: 1, borderBottomColor: baseStyleGuide.baseDarkTextColorWithOpacity(0.15) },
});
