import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Image } from '#/components/Image';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { DetailDownArrow, DetailUpArrow } from '#/icons';
import { ComesIntoView } from '#/platform/ComesIntoView';
import type { PaymentMethod } from '#/types/payment';
import { baseStyleGuide } from '#/utils/styleGuide';

type Props = {
  method: PaymentMethod;
  isOpen: boolean;
  /** Another way of paying was chosen since: what was entered here is given up. */
  isGivenUp: boolean;
  onPress: () => void;
  children: ReactNode;
};

/** A way of paying. What stands under it comes with the first press, and is only hidden while the row is closed. */
export function MethodRow({ method, isOpen, isGivenUp, onPress, children }: Props) {
  const { name, label, icon, disabled } = method;
  const [wasOpened, setWasOpened] = useState(isOpen);
  if (wasOpened !== (isOpen || (wasOpened && !isGivenUp))) setWasOpened(isOpen);
  /** One that is open from the start moves nothing. */
  const [isPressed, setIsPressed] = useState(false);
  const Arrow = isOpen ? DetailUpArrow : DetailDownArrow;
  return (
    <View style={styles.method}>
      {/* What was open further up has closed, and has pulled the row out of sight. */}
      {isOpen && isPressed && <ComesIntoView />}
      <Touchable
        aria-expanded={isOpen}
        onPress={() => {
          setIsPressed(true);
          onPress();
        }}
        testID={`payment-method-${name}`}
        style={[styles.row, disabled && styles.dimmed]}
      >
        {icon && <Image source={{ uri: icon }} style={styles.icon} />}
        <Text style={styles.label}>{label}</Text>
        <Arrow width={12} height={8} fill={baseStyleGuide.doveGrayApproxColor} />
      </Touchable>
      <View style={isOpen ? styles.panel : styles.closed}>{wasOpened && children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  method: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: baseStyleGuide.borderGrey },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 16 },
  dimmed: { opacity: 0.3 },
  icon: { width: 28, height: 24, resizeMode: 'contain' },
  label: { flex: 1, fontSize: baseStyleGuide.pseudoMediumFontSize },
  panel: { paddingBottom: 20, gap: 16 },
  closed: { display: 'none' },
});
