import { StyleSheet } from 'react-native';
import { LinkText } from '#/components/Link';
import { PageContent } from '#/components/PageContent';
import { Section } from '#/components/Section';
import { Text } from '#/components/Text';
import { homeMessages } from '#/features/Home/model/texts';
import { CallIcon, MailIcon } from '#/icons';
import { DirectLink } from '#/shared/DirectLink';
import { Page } from '#/shared/Page';
import { baseStyleGuide } from '#/utils/styleGuide';

const texts = homeMessages.contactUs;

const PhoneNumber = ({ tel, label }: { tel: string; label: string }) => (
  <DirectLink
    to={`tel:${tel}`}
    icon={<CallIcon width={16} height={16} fill={baseStyleGuide.primaryGreen} />}
    label={label}
  />
);

export default function ContactUs() {
  const { first, faq, mid, tAndC } = texts.faqAndTAndC;
  return (
    <Page title="Contact Us" backButtonTestID="notfound-back-btn">
      <PageContent>
        <Section title={texts.header2}>
          {texts.reservationNumbers.map((number) => (
            <PhoneNumber key={number.tel} {...number} />
          ))}
        </Section>
        <Section title={texts.hotline}>
          <PhoneNumber {...texts.hotlineNumber} />
          <DirectLink
            to={`mailto:${texts.hotlineEmail.label}`}
            icon={<MailIcon width={16} height={16} />}
            label={texts.hotlineEmail.label}
          />
          <Text style={styles.line}>
            {`${first} `}
            <LinkText to={texts.faqLink} external style={styles.link}>
              {faq}
            </LinkText>
            {` ${mid} `}
            <LinkText to={texts.tAndCLink} external style={styles.link}>
              {tAndC}
            </LinkText>
            .
          </Text>
          <Text style={styles.line}>
            {`${texts.description3} `}
            <LinkText to={`mailto:${texts.emailId}`} external target="_self" style={styles.link}>
              {texts.emailId}
            </LinkText>
            .
          </Text>
        </Section>
        <Section title={texts.header1}>
          <Text style={styles.line}>{texts.description1}</Text>
        </Section>
      </PageContent>
    </Page>
  );
}

const styles = StyleSheet.create({
  line: { marginTop: 8, fontSize: baseStyleGuide.regularFontSize, lineHeight: 20, color: baseStyleGuide.darkGrey },
  link: { textDecorationLine: 'underline' },
});
