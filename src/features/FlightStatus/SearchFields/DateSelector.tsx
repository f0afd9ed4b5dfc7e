/*
 * Offers the days in DAYS as a group of radio buttons, with the label in a pill and the date
 * beneath it. It keeps no choice of its own: the chosen day comes in as a prop, and a press hands
 * a label to the caller. The date shown for a label comes from DatesContext, so it can move on
 * while the choice stays the same.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { arrowKeys } from '#/platform/arrowKeys';
import { dateUtils } from '#/utils/dateUtils';
import { baseStyleGuide } from '#/utils/styleGuide';
import { DatesContext } from '../DatesContext';
import { DAYS, type DayLabel } from '../model/rules/days';
import { flightStatusTexts } from '../model/texts';

/**
 * Both the visible title and the spoken name of the group, so the two cannot drift apart.
 */
const TITLE = flightStatusTexts.detailSelector.departure;

type Props = { chosen: DayLabel; choose: (day: DayLabel) => void };

export function DateSelector({ chosen, choose }: Props) {
  const dates = useContext(DatesContext);
  // The arrow keys are told how many radio buttons there are. That count and the buttons come from
  // the same DAYS, and they must go on agreeing if a day is added.
  return (
    <View style={styles.selector}>
      <Text style={styles.title}>{TITLE}</Text>
      <View role="radiogroup" aria-label={TITLE} {...arrowKeys(DAYS.length)} style={styles.days}>
        {DAYS.map((day) => {
          // Decides the look and aria-checked together, so that the choice is not told by colour
          // alone. In the style lists below the chosen style comes last, because later entries
          // override earlier ones.
          const isChosen = day === chosen;
          return (
            <Touchable
              key={day}
              role="radio"
              aria-checked={isChosen}
              onPress={() => choose(day)}
              testID={`${day}_testID`}
              style={styles.day}
            >
              <View style={[styles.pill, isChosen && styles.chosenPill]}>
                <Text style={[styles.label, isChosen && styles.chosenLabel]}>{day}</Text>
              </View>
              <Text style={[styles.date, !isChosen && styles.otherDate]}>
                {dateUtils.format(dates[day], 'ddd, DD MMM')}
              </Text>
            </Touchable>
          );
        })}
      </View>
    </View>
  );
}

const { baseLightTextColor, baseLightTextColorWithOpacity, smallFontSize } = baseStyleGuide;

const styles = StyleSheet.create({
  selector: { gap: 8 },
  title: { color: baseLightTextColorWithOpacity(0.8), fontSize: smallFontSize },
  days: { flexDirection: 'row', gap: 5 },
  day: { flex: 1, gap: 6 },
  pill: {
    alignItems: 'center',
    paddingVertical: 8,
    borderRadius: 18,
    backgroundColor: baseLightTextColorWithOpacity(0.15),
  },
  chosenPill: { backgroundColor: baseLightTextColor },
  label: { color: baseStyleGuide.secondaryFontColor, fontSize: baseStyleGuide.regularFontSize },
  chosenLabel: { color: baseStyleGuide.primaryColor, fontWeight: baseStyleGuide.semiBoldFontWeight },
  date: { color: baseLightTextColor, fontSize: smallFontSize, textAlign: 'center' },
  otherDate: { opacity: 0.5 },
});
