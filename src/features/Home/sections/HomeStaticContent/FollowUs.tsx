/*
 * Shows a row of social media icons that report the click and open the site. The sites table joins
 * each address from homeMessages to its picture and name, and SocialLinks turns the entries into
 * links. It returns them without a container, so the caller, such as FollowUs, decides the layout
 * and the icon size.
 */
import { StyleSheet, View } from 'react-native';
import { Link } from '#/components/Link';
import { updateDigitalDataWithParamsUtilFunction } from '../../model/clickAnalytics';
import { homeMessages } from '../../model/texts';
import {
  FacebookPicture,
  InstagramPicture,
  LinkedInPicture,
  TwitterPicture,
  WhatsappPicture,
  YoutubePicture,
} from '../pictures/socialPictures';
import { PlainTitle, Section } from '../Section';

const { facebook, twitter, linkedin, instagram, youtube, whatsapp } = homeMessages.socialLinks;

/** The tracker knows each site by this name. */
const sites = [
  { name: 'Facebook', link: facebook, Picture: FacebookPicture },
  { name: 'Twitter', link: twitter, Picture: TwitterPicture },
  { name: 'linkedin', link: linkedin, Picture: LinkedInPicture },
  { name: 'Instagram', link: instagram, Picture: InstagramPicture },
  { name: 'Youtube', link: youtube, Picture: YoutubePicture },
  { name: 'Whatsapp', link: whatsapp, Picture: WhatsappPicture },
];

const track = (pgSclMedia: string) =>
  updateDigitalDataWithParamsUtilFunction({ adobeEvent: 'Social_Media_Clicks', data: { pgSclMedia } });

/**
 * The name is at once the React key, the spoken label and the value sent to the tracker, so a
 * change in its spelling also changes the reports.
 */
export const SocialLinks = ({ size }: { size: number }) => (
  <>
    {sites.map(({ name, link, Picture }) => (
      <Link key={name} to={link} external onClickHandler={() => track(name)} aria-label={name} style={styles.site}>
        <Picture width={size} height={size} />
      </Link>
    ))}
  </>
);

export const FollowUs = () => (
  <Section>
    <PlainTitle title="Follow us" />
    <View style={styles.sites}>
      <SocialLinks size={30} />
    </View>
  </Section>
);

/**
 * The padding of 7 widens the touch area: an icon of 30 can be pressed over 44. The margin of -7
 * takes the same amount back, so the row still occupies a height of 30.
 */
const styles = StyleSheet.create({
  sites: { flexDirection: 'row', justifyContent: 'space-around', marginVertical: -7 },
  site: { padding: 7 },
});
