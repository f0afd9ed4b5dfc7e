import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { CrossCloseIcon } from '#/icons';
import { baseStyleGuide } from '#/utils/styleGuide';

type Props = { title: string; close: () => void };

/** Heads a bottom sheet in the airline's red. */
export const SheetTitleBar = ({ title, close }: Props) => (
  <View style={styles.bar}>
    <Text role="heading" aria-level={2} style={styles.title}>
      {title}
    </Text>
    <Touchable aria-label="Close" onPress={close} style={styles.close}>
      <CrossCloseIcon width={16} height={16} fill={white} />
    </Touchable>
  </View>
);

const { borderRadiusLarge, defaultPadding, white } = baseStyleGuide;

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: defaultPadding,
    borderTopLeftRadius: borderRadiusLarge,
    borderTopRightRadius: borderRadiusLarge,
    backgroundColor: baseStyleGuide.primaryColor,
  },
  title: { flex: 1, paddingVertical: 14, color: white, fontSize: 17, fontWeight: baseStyleGuide.boldFontWeight },
  close: { padding: defaultPadding },
});
