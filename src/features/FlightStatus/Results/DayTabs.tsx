import { StyleSheet, View } from 'react-native';
import { Centred } from '#/components/Centred';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { baseStyleGuide } from '#/utils/styleGuide';
import { DAYS, type DayLabel } from '../model/rules/days';

type Props = { current: DayLabel; choose: (day: DayLabel) => void };

export const DayTabs = ({ current, choose }: Props) => (
  <View style={styles.bar}>
    <Centred role="tablist" style={styles.tabs}>
      {DAYS.map((day) => {
        const isCurrent = day === current;
        return (
          <Touchable
            key={day}
            role="tab"
            aria-selected={isCurrent}
            onPress={() => choose(day)}
            testID={`${day}_result`}
            style={[styles.tab, isCurrent && styles.currentTab]}
          >
            <Text style={isCurrent ? styles.currentLabel : styles.label}>{day}</Text>
          </Touchable>
        );
      })}
    </Centred>
  </View>
);

const { altoApproxColor, secondaryColor, semiBoldFontWeight, white } = baseStyleGuide;

const styles = StyleSheet.create({
  bar: { backgroundColor: white, borderBottomWidth: 1, borderBottomColor: altoApproxColor },
  tabs: { flexDirection: 'row' },
  tab: {
    flex: 1,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 2,
    borderBottomColor: white,
  },
  currentTab: { borderBottomColor: secondaryColor },
  label: { opacity: 0.5 },
  currentLabel: { fontWeight: semiBoldFontWeight },
});
