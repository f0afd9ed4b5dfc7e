/*
 * Shows a labelled date picker with a line for errors beneath it, and holds no chosen date itself.
 * The date comes in through the props and a new one goes out through `onChange`, so the parent
 * must pass it back for the picker to show it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DatePicker } from '#/components/DatePicker';
import { Text } from '#/components/Text';
import { DAY } from '#/utils/durations';
import { baseStyleGuide } from '#/utils/styleGuide';

type Props = { date: Date | null; onChange?: (date: Date) => void; errorMsg?: string };

/**
 * Counts back in fixed steps of `DAY`, which has to be in milliseconds to match `Date.now()`.
 */
const daysAgo = (days: number) => new Date(Date.now() - days * DAY);

/** Of a member, within the last hundred years. Without `onChange` it only shows. */
export function BirthDate({ date, onChange, errorMsg }: Props) {
  // The initializer runs once per mount, so re-renders keep the same two Date objects. 36,500 days
  // are 100 × 365, a few weeks short of a hundred calendar years because leap days aren't counted.
  const [limits] = useState(() => ({ MIN: daysAgo(36_500), MAX: daysAgo(365) }));
  return (
    <View style={styles.field}>
      <Text style={styles.label}>Date of birth</Text>
      <DatePicker {...limits} dateOfBirth={date} onDateSet={(chosen) => onChange?.(chosen)} disabled={!onChange} />
      <Text aria-live="polite" style={styles.error}>
        {errorMsg}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  field: { marginTop: 24 },
  label: { marginBottom: 6, fontSize: 12, color: baseStyleGuide.baseDarkTextColorWithOpacity(0.5) },
  error: { minHeight: 14, marginTop: 4, fontSize: 11, color: baseStyleGuide.error },
});
