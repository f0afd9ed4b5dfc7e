/*
 * Shows the possible reasons as checkboxes and, once one is held, a field for remarks. It has no
 * state of its own: what is ticked and typed comes from the held wheelchair, and each input goes
 * through change to a rule that works out the actions.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { Checkbox } from '#/components/Checkbox';
import { CInput } from '#/components/CInput';
import { Text } from '#/components/Text';
import type { SelectedSsr } from '#/types/addons';
import { MetaInfoContext } from '#/utils/appContexts';
import { baseStyleSheet } from '#/utils/styleGuide';
import { useAddonsFlow } from '../AddonsContext';
import { type Change, chooseReason, enterRemarks } from '../model/rules/wheelchairChoice';

/** Why the wheelchair is needed. */
export function Reasons({ held, isBooked, change }: { held: SelectedSsr; isBooked: boolean; change: Change }) {
  const { flow } = useAddonsFlow();
  // While the meta information brings no reasons, the list is simply empty.
  const { reasonsForWheelChair = [] } = useContext(MetaInfoContext);
  // The wheelchair holds a single reason, so ticking goes by comparing ids, and at first no box is
  // ticked. A booked wheelchair still shows its reason and remarks, but neither can be edited.
  return (
    <>
      <Text style={baseStyleSheet.regularBlackSemiBoldFonts}>Select the reason for adding wheelchair:</Text>
      <View style={styles.reasons}>
        {reasonsForWheelChair.map((reason) => (
          <View key={reason.id} style={styles.reason}>
            <Checkbox
              label={reason.name}
              isSelected={reason.id === held.reason?.id}
              onSelect={() => change((addons, place) => chooseReason(addons, place, reason))}
              disabled={isBooked}
              testID={`${flow}-${reason.id}-wheelChair-reason-checkbox`}
            />
          </View>
        ))}
      </View>
      {held.reason && (
        <CInput
          title="Add Remarks..."
          content={held.comments ?? ''}
          isTextInput
          onInputChange={(text) => change((addons, place) => enterRemarks(addons, place, text))}
          editable={!isBooked}
          marginStyles
          testID="wheelchair-remarks"
        />
      )}
    </>
  );
}

/**
 * Half the width each puts two reasons on a line, so five of them take three lines.
 */
const styles = StyleSheet.create({
  reasons: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 12 },
  reason: { width: '50%', paddingRight: 8 },
});
