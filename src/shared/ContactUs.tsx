/*
 * Lays out the contact page in sections: reservation numbers, then the hotline with its mail
 * address and two sentences with links, then a closing description. The numbers, addresses and
 * section titles come from `contactUs`. Numbers and the hotline's address are drawn with
 * `DirectLink`, which sets an icon beside them, while links within a sentence are `LinkText` so
 * that they flow with the words.
 */
import { StyleSheet } from 'react-native';
import { LinkText } from '#/components/Link';
import { PageContent } from '#/components/PageContent';
import { Section } from '#/components/Section';
import { Text } from '#/components/Text';
import { CallIcon, MailIcon } from '#/icons';
import { DirectLink } from '#/shared/DirectLink';
import { Page } from '#/shared/Page';
import { contactUs } from '#/utils/contactUs';
import { baseStyleGuide } from '#/utils/styleGuide';

/**
 * `tel` is what gets dialled and `label` what is read, so the two may be written differently. The
 * list of reservation numbers also takes `tel` as its React key, so no two entries there may share
 * one.
 */
const PhoneNumber = ({ tel, label }: { tel: string; label: string }) => (
  <DirectLink
    to={`tel:${tel}`}
    icon={<CallIcon width={16} height={16} fill={baseStyleGuide.primaryGreen} />}
    label={label}
  />
);

export default function ContactUs() {
  // Pieces of a single sentence that runs around two links. The spaces between them sit in
  // template strings, because JSX drops whitespace at line breaks and the words would run
  // together.
  const { first, faq, mid, tAndC } = contactUs.faqAndTAndC;
  return (
    <Page title="Contact Us" backButtonTestID="notfound-back-btn">
      <PageContent>
        <Section title={contactUs.header2}>
          {contactUs.reservationNumbers.map((number) => (
            <PhoneNumber key={number.tel} {...number} />
          ))}
        </Section>
        <Section title={contactUs.hotline}>
          <PhoneNumber {...contactUs.hotlineNumber} />
          <DirectLink
            to={`mailto:${contactUs.hotlineEmail.label}`}
            icon={<MailIcon width={16} height={16} />}
            label={contactUs.hotlineEmail.label}
          />
          <Text style={styles.line}>
            {`${first} `}
            <LinkText to={contactUs.faqLink} external style={styles.link}>
              {faq}
            </LinkText>
            {` ${mid} `}
            <LinkText to={contactUs.tAndCLink} external style={styles.link}>
              {tAndC}
            </LinkText>
            .
          </Text>
          <Text style={styles.line}>
            {`${contactUs.description3} `}
            <LinkText to={`mailto:${contactUs.emailId}`} external target="_self" style={styles.link}>
              {contactUs.emailId}
            </LinkText>
            .
          </Text>
        </Section>
        <Section title={contactUs.header1}>
          <Text style={styles.line}>{contactUs.description1}</Text>
        </Section>
      </PageContent>
    </Page>
  );
}

const styles = StyleSheet.create({
  line: { marginTop: 8, fontSize: baseStyleGuide.regularFontSize, lineHeight: 20, color: baseStyleGuide.darkGrey },
  link: { textDecorationLine: 'underline' },
});
