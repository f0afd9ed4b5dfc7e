/*
 * Asks the traveller to accept the terms of a special fare before going on with the results.
 * SpecialCatTnCs derives the fare's category from the search and looks up its texts; TermsCard
 * shows them with a checkbox and a button. Pressing the button stores the agreement, which the
 * outer component reads back, and so the dialog goes away. Closing the dialog leads home instead.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { CButton } from '#/components/CButton';
import { Checkbox } from '#/components/Checkbox';
import { CustomModal } from '#/components/CustomModal';
import { LinkText } from '#/components/Link';
import { Text } from '#/components/Text';
import { setSpecialCatTnCAgreementStatus } from '#/features/App/model/actions';
import { SPECIAL_CAT_TNC_LIST } from '#/features/App/model/constants';
import { selectIsSpecialCatTnCAgreed } from '#/features/App/model/selectors';
import { fareWithTerms } from '#/utils/booking/specialFares';
import { searchParamsUtils } from '#/utils/searchParamsUtils';
import { settings } from '#/utils/settings';
import { baseStyleGuide, baseStyleSheet } from '#/utils/styleGuide';
import { useFlightResults } from '../FlightResultsContext';
import type { SpecialFareTerms } from '../model/specialFareTerms';
import { searchPageMessages } from '../model/texts';

const { terms, linkPrefixText, linkText, continueText } = searchPageMessages.specialCatTnCs;

/**
 * The page is appended to the address of the static pages as it is, so a slash between them has to
 * come from one of the two.
 */
function TermsCard({ title, text, linkSuffixText, page }: SpecialFareTerms) {
  const dispatch = useDispatch();
  // The tick is kept here and not in the store: it only changes the look of the button, and is
  // lost when the card goes, for instance while the modify drawer is open. What counts as
  // agreement is the press on the button.
  const [isSelected, setIsSelected] = useState(false);
  // The checkbox's label is an element with a link inside, so the same three pieces are joined
  // again as plain text for screen readers. Both must keep the same order.
  return (
    <View style={styles.card}>
      <Text role="heading" aria-level={2} style={styles.title}>
        {title}
      </Text>
      <ScrollView style={styles.body}>
        <Text style={styles.text}>{text(searchParamsUtils.getPaxMinLimitForFnF())}</Text>
      </ScrollView>
      <View style={styles.footer}>
        <Checkbox
          isSelected={isSelected}
          onSelect={setIsSelected}
          accessibilityLabel={`${linkPrefixText}${linkText}${linkSuffixText}`}
          extStyles={{ itemWrapper: styles.acceptance, iconWrapper: styles.box }}
          labelEl={
            <Text style={styles.acceptanceText}>
              {linkPrefixText}
              <LinkText external to={`${settings.staticPagesUrl}${page}`} style={styles.link}>
                {linkText}
              </LinkText>
              {linkSuffixText}
            </Text>
          }
        />
        <CButton
          buttonType={isSelected ? 'accent' : 'disabled'}
          actionText={continueText}
          onPress={() => dispatch(setSpecialCatTnCAgreementStatus(true))}
        />
      </View>
    </View>
  );
}

/** Lies over the results of a special fare until the traveller has accepted its terms. */
export function SpecialCatTnCs() {
  const { search, gobackTohome } = useFlightResults();
  const isAgreed = useSelector(selectIsSpecialCatTnCAgreed);
  const category = fareWithTerms(search);
  // The list decides which categories need consent. One that isn't in it shows no dialog, even if
  // there are texts under its name.
  const categoryTerms = SPECIAL_CAT_TNC_LIST.includes(category) ? terms[category] : undefined;
  // The agreement is in the store, so a new mounting doesn't ask again while it holds.
  if (isAgreed || !categoryTerms) return null;
  // The key ties the card to its category: if the search moves to another fare, a new card begins
  // without the tick given for the former terms.
  return (
    <CustomModal visible title={categoryTerms.title} onClose={gobackTohome} closesPage>
      <View style={[baseStyleSheet.modalEnvelop, baseStyleSheet.contentCenter]}>
        <TermsCard key={category} {...categoryTerms} />
      </View>
    </CustomModal>
  );
}

const { primaryBtnFontSize, primaryColor, smallFontSize, white } = baseStyleGuide;

/**
 * A ScrollView grows by default; flexGrow 0 on the body keeps the footer right under short terms.
 * Long ones scroll within the card's 80% of the height, and the footer stays in view.
 */
const styles = StyleSheet.create({
  card: {
    width: '94%',
    maxWidth: 600,
    maxHeight: '80%',
    borderWidth: 1,
    borderColor: primaryColor,
    borderRadius: baseStyleGuide.defaultBorderRadius,
    backgroundColor: white,
    overflow: 'hidden',
  },
  title: {
    padding: baseStyleGuide.defaultPadding,
    color: primaryColor,
    fontSize: baseStyleGuide.mediumFontSize,
    fontWeight: baseStyleGuide.boldFontWeight,
    textAlign: 'center',
  },
  body: { flexGrow: 0 },
  text: {
    paddingHorizontal: baseStyleGuide.defaultPadding,
    paddingBottom: 20,
    fontSize: primaryBtnFontSize,
    lineHeight: 21,
    textAlign: 'center',
  },
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 8,
    paddingRight: 12,
    backgroundColor: primaryColor,
  },
  acceptance: { flex: 1 },
  box: { padding: 12 },
  acceptanceText: { flex: 1, marginLeft: 4, color: white, fontSize: smallFontSize },
  link: { color: white, textDecorationLine: 'underline' },
});
