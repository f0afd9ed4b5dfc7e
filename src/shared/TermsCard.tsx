import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CButton } from '#/components/CButton';
import { CustomModal } from '#/components/CustomModal';
import { baseStyleGuide, baseStyleSheet } from '#/utils/styleGuide';

type Props = {
  title: string;
  /** For the Escape key and the back button. */
  onBack: () => void;
  header: ReactNode;
  /** Without it the header alone leads out. */
  button?: { readonly label: string; readonly onPress: () => void };
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** A text to read before going on, in the middle of the window. A tap beside it does nothing. */
export const TermsCard = ({ title, onBack, header, button, style, children }: Props) => (
  <CustomModal visible onClose={onBack} title={title}>
    <View style={[baseStyleSheet.modalEnvelop, baseStyleSheet.contentCenter]}>
      <View style={[styles.card, style]}>
        {header}
        <ScrollView style={styles.text} contentContainerStyle={styles.content}>
          {children}
        </ScrollView>
        {button && (
          <View style={styles.footer}>
            <CButton
              buttonType="accent"
              actionText={button.label}
              onPress={button.onPress}
              customStyles={styles.button}
            />
          </View>
        )}
      </View>
    </View>
  </CustomModal>
);

const styles = StyleSheet.create({
  card: {
    width: '95%',
    maxHeight: '80%',
    borderRadius: baseStyleGuide.borderRadiusLarge,
    backgroundColor: baseStyleGuide.white,
    overflow: 'hidden',
  },
  text: { flexGrow: 0, flexShrink: 1 },
  content: { gap: 12, padding: baseStyleGuide.containerPadding },
  footer: { alignItems: 'flex-end', paddingHorizontal: 20, paddingBottom: 20 },
  button: { width: 96, height: 40, paddingVertical: 0 },
});
