import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { CrossCloseIcon } from '#/icons';
import { TermsCard } from '#/shared/TermsCard';
import { ScreenDimsContext } from '#/utils/ScreenDimsContext';
import { baseStyleGuide } from '#/utils/styleGuide';
import { TermsConditions } from './TermsConditions';

const TITLE = 'Terms and Conditions';

export function TermsModal({ onClose }: { onClose: () => void }) {
  const { isDesktop } = useContext(ScreenDimsContext);
  const header = (
    <View style={styles.header}>
      <Text role="heading" aria-level={2} style={styles.title}>
        {TITLE}
      </Text>
      <Touchable aria-label="Close" onPress={onClose} style={styles.close}>
        <CrossCloseIcon width={10} height={10} fill={baseStyleGuide.black} />
      </Touchable>
    </View>
  );
  return (
    <TermsCard title={TITLE} onBack={onClose} header={header} style={isDesktop && styles.desktop}>
      <TermsConditions />
    </TermsCard>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingLeft: baseStyleGuide.containerPadding,
    borderBottomWidth: 1,
    borderBottomColor: baseStyleGuide.borderColor,
  },
  title: { fontSize: baseStyleGuide.mediumFontSize, fontWeight: baseStyleGuide.boldFontWeight },
  close: { padding: baseStyleGuide.containerPadding },
  desktop: { width: '75%' },
});
