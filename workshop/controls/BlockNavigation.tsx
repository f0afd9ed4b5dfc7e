import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type Location, useBlocker } from 'react-router';
import { CButton } from '#/components/CButton';
import { CustomModal } from '#/components/CustomModal';
import { Text } from '#/components/Text';
import { navigation } from '#/platform/navigation';
import { baseStyleGuide, baseStyleSheet } from '#/utils/styleGuide';

type Props = {
  when: boolean;
  /** True when leaving for this place needs a confirmation. */
  shouldBlockNavigation: (target: Location) => boolean;
  /** Where a confirmation leads, in place of the target. */
  blockedRedirectUrl?: string;
};

/** Asks before the traveller leaves the check-in half way. Once confirmed, it lets every navigation pass. */
export function BlockNavigation({ when, shouldBlockNavigation, blockedRedirectUrl }: Props) {
  const [isConfirmed, setConfirmed] = useState(false);
  const blocker = useBlocker(({ nextLocation }) => when && !isConfirmed && shouldBlockNavigation(nextLocation));

  const stay = () => blocker.reset?.();
  const confirm = () => {
    if (blocker.state !== 'blocked') return;
    const { pathname, search } = blocker.location;
    setConfirmed(true);
    blocker.reset();
    // The blocker must have been drawn open before the next navigation reaches it.
    setTimeout(() => navigation.push(blockedRedirectUrl ?? pathname + search), 100);
  };

  return (
    <CustomModal visible={blocker.state === 'blocked'} title="Hang on!" onClose={stay}>
      <View style={[baseStyleSheet.modalEnvelop, baseStyleSheet.contentCenter]}>
        <View style={styles.card} role="alertdialog" aria-label="Hang on!">
          <Text style={styles.heading}>Hang on!</Text>
          <Text style={styles.description}>
            You are in the middle of your web check-in process. Do you really want to go back?
          </Text>
          <View style={styles.buttons}>
            <CButton actionText="Cancel" onPress={stay} customTextStyles={styles.caption} />
            <CButton actionText="Confirm" onPress={confirm} customTextStyles={styles.caption} />
          </View>
        </View>
      </View>
    </CustomModal>
  );
}

const styles = StyleSheet.create({
  card: { width: 390, maxWidth: '92%', padding: 20, gap: 12, borderRadius: 4, backgroundColor: baseStyleGuide.white },
  heading: { fontSize: 18, fontWeight: '600' },
  description: { color: baseStyleGuide.boulderApproxColor },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: 15 },
  caption: { fontSize: 13 },
});
