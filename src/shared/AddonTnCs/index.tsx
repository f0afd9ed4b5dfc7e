import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LinkedText } from '#/components/LinkedText';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import type { MaxSeatShortage } from '#/features/Addons/model/rules/seats/maxSeatShortage';
import { CrossCloseIcon } from '#/icons';
import type { AvailableSsrTable } from '#/types/addons';
import type { Booking } from '#/types/booking';
import { baseStyleGuide } from '#/utils/styleGuide';
import { CarryForwardSSR } from '../CarryForwardSSR';
import { SheetTitleBar } from '../SheetTitleBar';
import { TermsCard } from '../TermsCard';
import { GovtEmployeeFare, InternationalCheckInNote, TarlaFlexFareBenefits } from './FareNotes';
import { Terms } from './Terms';
import { fareLockNote, maxSeatNotes, prevoTerms, seatMealComboTerms } from './termsTexts';

/** What each sheet reads beside its own text. */
export type TermsSheet =
  | { readonly ssrId: 'prevo' | 'seatMealCombo' | 'carryForwardSSR' | 'fareLock' }
  | { readonly ssrId: 'infantSeats'; readonly shortage?: MaxSeatShortage }
  | { readonly ssrId: 'tarlaFlex'; readonly currentBooking: Booking; readonly availableSSRs: AvailableSsrTable }
  | { readonly ssrId: 'govtEmp'; readonly currentBooking: Booking }
  | {
      readonly ssrId: 'webcInternational';
      /** The check-in did not come about. */
      readonly apiFailid?: boolean;
      readonly setNavigationToTermsConditionsModal: () => void;
    };

type SheetId = TermsSheet['ssrId'];

const INFORMATION = 'Information';

interface Look {
  readonly title: string;
  readonly width: number;
  /** The title stands red in the middle. */
  readonly isNote?: boolean;
  readonly hasButton?: boolean;
}

const LOOKS: Readonly<Record<SheetId, Look>> = {
  prevo: { title: 'Prevo - The Product', width: 715, hasButton: true },
  seatMealCombo: { title: 'Seat + Meal Combo - The Product', width: 715, hasButton: true },
  tarlaFlex: { title: INFORMATION, width: 500, isNote: true },
  govtEmp: { title: INFORMATION, width: 500, isNote: true },
  webcInternational: { title: INFORMATION, width: 500, isNote: true, hasButton: true },
  infantSeats: { title: INFORMATION, width: 420, hasButton: true },
  carryForwardSSR: { title: INFORMATION, width: 715 },
  fareLock: { title: INFORMATION, width: 715, hasButton: true },
};

function contentOf(sheet: TermsSheet): ReactNode {
  switch (sheet.ssrId) {
    case 'prevo':
      return <Terms sections={prevoTerms} />;
    case 'seatMealCombo':
      return <Terms sections={seatMealComboTerms} />;
    case 'fareLock':
      return <LinkedText style={styles.note}>{fareLockNote}</LinkedText>;
    case 'tarlaFlex':
      return <TarlaFlexFareBenefits {...sheet} />;
    case 'govtEmp':
      return <GovtEmployeeFare {...sheet} />;
    case 'webcInternational':
      return <InternationalCheckInNote apiFailid={sheet.apiFailid === true} />;
    case 'infantSeats':
      return <Text style={styles.note}>{maxSeatNotes[sheet.shortage ?? 'infants']}</Text>;
    case 'carryForwardSSR':
      return <CarryForwardSSR />;
  }
}

const TitleRow = ({ title, isNote, close }: Look & { close: () => void }) => (
  <View style={styles.header}>
    <Text role="heading" aria-level={2} style={[styles.title, isNote && styles.noteTitle]}>
      {title}
    </Text>
    <Touchable aria-label="Close" onPress={close} style={styles.close}>
      <CrossCloseIcon width={14} height={14} fill={baseStyleGuide.doveGrayApproxColor} />
    </Touchable>
  </View>
);

type Props = TermsSheet & { setAddonTnCDetailsVisibility: (ssrId: SheetId, isVisible: false) => void };

/** The terms of an add-on or a note on the fare, over the page until it is read. */
export function AddonTnCs({ setAddonTnCDetailsVisibility, ...sheet }: Props) {
  const { ssrId } = sheet;
  const look = LOOKS[ssrId];
  const close = () => setAddonTnCDetailsVisibility(ssrId, false);
  const accept = sheet.ssrId === 'webcInternational' ? sheet.setNavigationToTermsConditionsModal : close;

  return (
    <TermsCard
      title={look.title}
      onBack={close}
      header={
        ssrId === 'carryForwardSSR' ? (
          <SheetTitleBar title={look.title} close={close} />
        ) : (
          <TitleRow {...look} close={close} />
        )
      }
      button={look.hasButton ? { label: 'Okay', onPress: accept } : undefined}
      style={{ maxWidth: look.width }}
    >
      {contentOf(sheet)}
    </TermsCard>
  );
}

const { boldFontWeight, borderColor, mediumFontSize, primaryColor } = baseStyleGuide;

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', borderBottomWidth: 1, borderBottomColor: borderColor },
  title: { flex: 1, paddingVertical: 16, paddingLeft: 20, fontSize: mediumFontSize, fontWeight: boldFontWeight },
  noteTitle: { paddingLeft: 46, color: primaryColor, textAlign: 'center' },
  close: { padding: 16 },
  note: { fontSize: baseStyleGuide.primaryBtnFontSize, lineHeight: 20 },
});
