/*
 * Joins a checkbox to a sentence that links to the terms. It keeps no state: the caller passes
 * isAccepted and learns of a change through onSelect.
 */
import { StyleSheet } from 'react-native';
import { Checkbox } from '#/components/Checkbox';
import { LinkText } from '#/components/Link';
import { Text } from '#/components/Text';
import { baseStyleGuide } from '#/utils/styleGuide';

/**
 * Used for the visible link and for the accessibility label of the box, so a new wording changes
 * both.
 */
const TERMS = 'Terms & Conditions';

type Props = {
  isAccepted: boolean;
  onSelect?: (isAccepted: boolean) => void;
  /** Where the terms stand. */
  to: string;
  /** The sentence around their name. */
  before: string;
  /**
   * May be left out, as React draws nothing for undefined.
   */
  after?: string;
};

/** Accepts the terms of an insurance, and leads to them. */
export const TermsCheckbox = ({ isAccepted, onSelect, to, before, after }: Props) => (
  <Checkbox
    isSelected={isAccepted}
    onSelect={onSelect}
    accessibilityLabel={TERMS}
    extStyles={{ itemWrapper: styles.terms }}
    labelEl={
      <LinkText to={to} external style={styles.text}>
        {before}
        <Text style={styles.link}>{TERMS}</Text>
        {after}
      </LinkText>
    }
  />
);

const styles = StyleSheet.create({
  terms: { alignItems: 'flex-start', gap: 10 },
  text: { flex: 1, fontSize: baseStyleGuide.smallFontSize, color: baseStyleGuide.doveGrayApproxColor },
  link: { color: baseStyleGuide.primaryColor },
});
