import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { CButton } from '#/components/CButton';
import { Centred } from '#/components/Centred';
import { PageContent } from '#/components/PageContent';
import { Section } from '#/components/Section';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { selectCurrentUserInfo, selectIsLoggedIn } from '#/features/App/model/selectors';
import { NoVouchers, SearchAutocompleteCloseIcon } from '#/icons';
import { BackCloses } from '#/platform/BackCloses';
import { Page } from '#/shared/Page';
import type { Booking } from '#/types/booking';
import { filterUnusedVouchers } from '#/utils/booking/vouchers';
import { withoutEnds } from '#/utils/readEntry';
import { baseStyleGuide } from '#/utils/styleGuide';
import { Entry } from '../entries/Entry';
import { EntryInput } from '../entries/EntryInput';
import { applyVoucher, deleteVoucher, setVoucherStatus } from '../model/benefits/actions';
import { voucherOn } from '../model/benefits/rules/vouchers';
import { selectPrePayment } from '../model/selectors';
import { prePaymentTexts } from '../model/texts';
import { MemberVoucher } from './MemberVoucher';
import { SignInLink } from './SignInLink';

const texts = prePaymentTexts.voucher;

type EntryProps = { booking: Booking; code: string; onChange: (code: string) => void };

/** Takes a voucher's number. An applied one stands here until it is removed. */
function VoucherEntry({ booking, code, onChange }: EntryProps) {
  const dispatch = useDispatch();
  const { voucherStatus } = useSelector(selectPrePayment);
  const { text, type } = voucherStatus;
  const applied = voucherOn(booking);

  const clear = () => {
    onChange('');
    dispatch(applied ? deleteVoucher(applied.code) : setVoucherStatus({ text: '', type: '' }));
  };

  const apply = () => dispatch(applyVoucher(code));

  return (
    <View style={styles.row}>
      <Entry
        title={texts.voucherCode}
        message={text ? { text, isError: type === 'error' } : undefined}
        icon={
          (applied ? applied.isRemovable : Boolean(type || code)) && (
            <Touchable aria-label="Remove voucher" onPress={clear} hitSlop={12} testID="voucher-clear">
              <SearchAutocompleteCloseIcon width={18} height={18} fill={baseStyleGuide.doveGrayApproxColor} />
            </Touchable>
          )
        }
        style={styles.number}
      >
        <EntryInput
          value={applied?.code ?? code}
          onChangeText={onChange}
          onSubmitEditing={code && !applied ? apply : undefined}
          editable={!applied}
          placeholder="e.g. TFMV100246"
          aria-label={texts.voucherCode}
          isCode
          read={withoutEnds}
          testID="voucher-code"
        />
      </Entry>
      <CButton
        actionText={applied ? texts.applied : texts.apply}
        buttonType={applied || !code ? 'disabled' : 'default'}
        onPress={apply}
        testID="voucher-apply"
      />
    </View>
  );
}

const NoneLeft = () => (
  <View style={styles.none}>
    <NoVouchers width={80} height={80} />
    <Text>{texts.noVoucher}</Text>
  </View>
);

type Props = {
  booking: Booking;
  onClose: () => void;
  /** The price bar, which shows what a voucher leaves to pay. */
  children: ReactNode;
};

/** Stands over the payment page until the traveller goes back. The member's vouchers scroll below the entry that they fill. */
export function Vouchers({ booking, onClose, children }: Props) {
  const isLoggedIn = useSelector(selectIsLoggedIn);
  const { clubInfo } = useSelector(selectCurrentUserInfo);
  const [code, setCode] = useState('');
  const [expanded, setExpanded] = useState<string>();
  const vouchers = (clubInfo?.clubUserInfo?.Vouchers ?? []).filter((voucher) => filterUnusedVouchers(voucher));

  return (
    <Page title={texts.title} goBack={onClose} backButtonTestID="redeem-vouchers-back-btn" style={styles.page}>
      <BackCloses onBack={onClose} />
      <Centred style={styles.entry}>
        <Section title={texts.enterCode}>
          <VoucherEntry booking={booking} code={code} onChange={setCode} />
        </Section>
      </Centred>
      <PageContent contentContainerStyle={styles.sections}>
        <Section title={texts.vouchersHeader} info={vouchers.length > 0 ? texts.tapToSelect : undefined}>
          {vouchers.length === 0 && <NoneLeft />}
          {vouchers.map((voucher) => {
            const { VoucherNumber } = voucher;
            const isExpanded = VoucherNumber === expanded;
            return (
              <MemberVoucher
                key={VoucherNumber}
                voucher={voucher}
                isChosen={VoucherNumber === code}
                onChoose={() => setCode(VoucherNumber)}
                isExpanded={isExpanded}
                onExpand={() => setExpanded(isExpanded ? undefined : VoucherNumber)}
              />
            );
          })}
        </Section>
        {!isLoggedIn && (
          <Section title={texts.loginDiscount} info={texts.tarlaClub}>
            <SignInLink />
          </Section>
        )}
      </PageContent>
      {children}
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: baseStyleGuide.appBackgroundColor },
  entry: { marginBottom: 8 },
  sections: { gap: 8, paddingBottom: 24 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  number: { flex: 1 },
  none: { alignItems: 'center', gap: 12, paddingVertical: 16 },
});
