/*
 * Renders one header entry whose panel opens below it. The parent owns the open state; this
 * component only asks for a change, on the mouse entering or leaving, on a press and on a press
 * outside. Entry and panel lie in one hover area, so moving between them does not count as
 * leaving.
 */
import type { ReactNode } from 'react';
import { type PointerEvent, StyleSheet, View, type ViewStyle } from 'react-native';
import { Dropdown } from '#/components/Dropdown';
import { DropdownContent } from '#/components/DropdownContent';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { DropdownTriangleIcon } from '#/icons';
import { baseStyleGuide } from '#/utils/styleGuide';

/** A finger enters a control only to press it. */
const byMouse = (act: () => void) => (event: PointerEvent) => {
  // A touch raises pointer enter before its press. Opening on that would let the press find the
  // panel open and close it again.
  if (event.nativeEvent.pointerType === 'mouse') act();
};

/** The panel unrolls; its pointer stands outside. */
export const unrolled = (height: number): ViewStyle => ({
  height,
  overflow: 'hidden',
  animationKeyframes: { '0%': { height: 0 }, '100%': { height } },
  animationDuration: '0.5s',
  animationTimingFunction: 'ease-in-out',
});

type Props = {
  label: string;
  labelStyle: { fontSize: number };
  isOpen: boolean;
  /**
   * Can be called while the panel is already open, so a repeat must do no harm.
   */
  open: () => void;
  close: () => void;
  width: number;
  /**
   * The unrolling ends here and clips what is taller, so it has to suit the children.
   */
  height: number;
  children: ReactNode;
};

/** An entry of the bar with a panel, which opens for the pointer, a press and the keyboard. */
export function MenuDropdown({ label, labelStyle, isOpen, open, close, width, height, children }: Props) {
  // Under a mouse the panel is open before the press comes, so that press closes it.
  return (
    <Dropdown visible={isOpen} onOutsideClickHandler={close}>
      <View onPointerEnter={byMouse(open)} onPointerLeave={byMouse(close)}>
        <Touchable
          aria-expanded={isOpen}
          onPress={isOpen ? close : open}
          testID={`test-id-${label}`}
          style={styles.entry}
        >
          <Text style={[styles.label, labelStyle]}>{label}</Text>
          <View style={styles.triangle}>
            <DropdownTriangleIcon width={7} height={4} viewBox="0 0 22 13" fill={baseStyleGuide.white} />
          </View>
        </Touchable>
        <DropdownContent visible={isOpen} extStyles={{ container: [styles.panel, { width }] }}>
          {/* The way from the entry to its panel. */}
          <View style={styles.bridge} />
          <View style={unrolled(height)}>{children}</View>
        </DropdownContent>
      </View>
    </Dropdown>
  );
}

/**
 * The bridge is as tall as this margin and raised by the same amount, so it fills the gap exactly.
 */
const GAP = 15;

const styles = StyleSheet.create({
  entry: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  label: { color: baseStyleGuide.white },
  triangle: { transform: [{ rotate: '180deg' }] },
  panel: { marginTop: GAP },
  bridge: { position: 'absolute', top: -GAP, left: 0, right: 0, height: GAP },
});
