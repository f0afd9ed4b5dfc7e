/*
 * Covers the app with a dialog that counts down to the end of the session and turns into a
 * time-out notice when nothing is left. A tick each second only causes a new drawing; the time
 * left is worked out from the clock, so late ticks add no error. Both buttons report through one
 * `attempt` state. A renewal that succeeds isn't noted here: the owner then turns the timer off,
 * which unmounts the dialog and drops its state.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CButton } from '#/components/CButton';
import { CustomModal } from '#/components/CustomModal';
import { Text } from '#/components/Text';
import { ClockTimer, HourGlassTimer } from '#/icons';
import { restartApp } from '#/platform/restartApp';
import { SafeAreaView } from '#/platform/SafeAreaView';
import { baseStyleGuide } from '#/utils/styleGuide';
import type { SessionTimer } from './model/types';

type Props = {
  /**
   * `isOn` decides whether the dialog is mounted at all. `sessionEndTime` is compared with
   * `Date.now()`, so it has to be in milliseconds since the epoch.
   */
  sessionTimerInfo: SessionTimer;
  /** Renews the session; its success turns the timer off. */
  onClickAction: (request: { readonly refreshTokenSilently: true; readonly reject: () => void }) => void;
  /**
   * Centres a narrow, rounded panel; otherwise the panel sits at the bottom edge.
   */
  isDesktop?: boolean;
};

const twoDigits = (value: number) => String(value).padStart(2, '0');

function clockTime(milliseconds: number) {
  // Rounds before splitting, so 59,600 ms gives 60 seconds and shows "01:00", never "00:60". Below
  // half a second it shows "00:00" while the countdown is still up.
  const seconds = Math.round(milliseconds / 1000);
  return `${twoDigits(Math.floor(seconds / 60))}:${twoDigits(seconds % 60)}`;
}

/** The milliseconds left until `end`, drawn anew every second. */
function useTimeRemaining(end: number | null) {
  // The value itself is never read. It is the current time because a new value at each tick is
  // what makes React draw again.
  const [, tick] = useState(0);
  useEffect(() => {
    // The interval doesn't depend on `end`, which is read at each drawing, so a changed end needs
    // no new timer.
    const timer = setInterval(() => tick(Date.now()), 1000);
    return () => clearInterval(timer);
  }, []);
  // Turns negative once the end has passed. A missing end counts as 0, which the dialog shows as
  // timed out.
  return end === null ? 0 : end - Date.now();
}

function SessionDialog({ sessionTimerInfo, onClickAction, isDesktop }: Props) {
  'use no memo'; // Every drawing reads the clock.
  const timeRemaining = useTimeRemaining(sessionTimerInfo.sessionEndTime);
  // Undefined until the first press. There is no value for success, as the dialog is gone by then.
  const [attempt, setAttempt] = useState<'running' | 'failed'>();
  const stayConnected = () => {
    // Keeps a second press from sending another renewal, and also holds while a restart is under
    // way, since that sets 'running' too.
    if (attempt === 'running') return;
    setAttempt('running');
    onClickAction({ refreshTokenSilently: true, reject: () => setAttempt('failed') });
  };
  // Unlike `stayConnected` it doesn't check for a running attempt, so a fresh start can be chosen
  // while a renewal is still waiting.
  const startOver = async () => {
    setAttempt('running');
    // When the restart goes ahead, 'running' is left on and the wait message stays up.
    if (!(await restartApp())) setAttempt('failed');
  };
  // Shared by both views. The live region is there even when empty, because screen readers
  // announce changes inside a region they already know.
  const progress = (
    <View aria-live="polite">
      {attempt === 'running' && <Text style={styles.message}>Please wait …</Text>}
      {attempt === 'failed' && <Text style={styles.failure}>We could not reach Velora. Please try again.</Text>}
    </View>
  );
  return (
    <CustomModal visible title="Session">
      <View style={[styles.veil, isDesktop && styles.desktopVeil]}>
        <SafeAreaView
          edges={['bottom']}
          style={[styles.panel, isDesktop && styles.desktopPanel]}
          role="alertdialog"
          aria-label="Session"
        >
          {timeRemaining > 0 ? (
            <>
              <ClockTimer width={60} height={60} />
              <Text style={styles.time}>{clockTime(timeRemaining)}</Text>
              <Text style={styles.message}>Your session is about to expire</Text>
              {progress}
              <View style={styles.buttons}>
                <CButton
                  actionText="Stay Connected"
                  onPress={stayConnected}
                  customStyles={[styles.button, styles.stayButton]}
                  customTextStyles={[styles.caption, styles.stayCaption]}
                  testID="timer-warning-cancel-btn"
                />
                <CButton
                  actionText="Start Over"
                  onPress={startOver}
                  customStyles={styles.button}
                  customTextStyles={styles.caption}
                  testID="timer-warning-start-over-btn"
                />
              </View>
            </>
          ) : (
            <>
              <HourGlassTimer width={28} height={50} />
              <Text style={styles.timeOutTitle}>{'Hello?\nAnybody there?'}</Text>
              <Text style={styles.message}>Your session has timed out</Text>
              {progress}
              <CButton
                actionText="Start Over"
                onPress={startOver}
                customStyles={styles.wideButton}
                customTextStyles={styles.caption}
                testID="timer-end-start-over"
              />
            </>
          )}
        </SafeAreaView>
      </View>
    </CustomModal>
  );
}

/** Warns one minute before the session ends, and offers a fresh start once it has. */
export const SessionTimers = (props: Props) => (props.sessionTimerInfo.isOn ? <SessionDialog {...props} /> : null);

/**
 * Two buttons of 48% leave a gap of 4% between them.
 */
const styles = StyleSheet.create({
  veil: { flex: 1, alignItems: 'center', justifyContent: 'flex-end', backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  desktopVeil: { justifyContent: 'center' },
  panel: {
    width: '100%',
    maxWidth: 600,
    padding: 20,
    gap: 12,
    alignItems: 'center',
    backgroundColor: baseStyleGuide.white,
  },
  desktopPanel: { width: 400, borderRadius: 9 },
  time: { fontSize: 24, fontWeight: baseStyleGuide.semiBoldFontWeight, color: baseStyleGuide.primaryFontColor },
  timeOutTitle: {
    fontSize: baseStyleGuide.mediumFontSize,
    fontWeight: baseStyleGuide.semiBoldFontWeight,
    textAlign: 'center',
  },
  message: { fontSize: baseStyleGuide.regularFontSize, color: baseStyleGuide.baseDarkTextColorWithOpacity(0.5) },
  failure: { color: baseStyleGuide.error, fontSize: baseStyleGuide.regularFontSize, textAlign: 'center' },
  buttons: { width: '100%', flexDirection: 'row', justifyContent: 'space-between', marginTop: 8 },
  button: { width: '48%', height: 40, justifyContent: 'center' },
  wideButton: { width: '100%', height: 40, justifyContent: 'center', marginTop: 8 },
  stayButton: { backgroundColor: '#ffeacf' },
  caption: { fontSize: baseStyleGuide.regularFontSize, fontWeight: baseStyleGuide.semiBoldFontWeight },
  stayCaption: { color: baseStyleGuide.secondaryColor },
});
