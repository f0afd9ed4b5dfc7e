import { StyleSheet } from 'react-native';
import { CButton } from '#/components/CButton';
import { Image } from '#/components/Image';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { baseStyleGuide } from '#/utils/styleGuide';
import { Dialog } from '../Dialog';
import { pictureOf } from '../pictures';

type Props = {
  title: string;
  picture: string;
  text?: string;
  chooseText: string;
  skipText: string;
  isOpen: boolean;
  onChoose: () => void;
  onSkip: () => void;
  /** Stays on the list. */
  onClose: () => void;
  onCross?: () => void;
};

/** Offers a seat before the traveller goes on. */
const Prompt = ({ picture, text, chooseText, skipText, onChoose, onSkip, ...dialog }: Props) => (
  <Dialog {...dialog}>
    <Image source={{ uri: pictureOf(picture) }} style={styles.picture} alt="" />
    {text && <Text style={styles.text}>{text}</Text>}
    <CButton actionText={chooseText} onPress={onChoose} />
    <Touchable onPress={onSkip} style={styles.skip}>
      <Text style={styles.skipText}>{skipText}</Text>
    </Touchable>
  </Dialog>
);

type Choices = Pick<Props, 'isOpen' | 'onChoose' | 'onSkip' | 'onClose'>;

/** Its cross goes on, too. */
export const CampaignPrompt = (choices: Choices) => (
  <Prompt
    {...choices}
    title="TarlaMax: more room, a meal and priority"
    picture="tmax-campaign"
    chooseText="BOOK NOW"
    skipText="SKIP THIS TO SKIP COMFORT"
    onCross={choices.onSkip}
  />
);

type SeatProps = Choices & { isAutoCheckIn: boolean };

export const SeatPrompt = ({ isAutoCheckIn, ...choices }: SeatProps) => (
  <Prompt
    {...choices}
    title="BOOK BEFORE YOUR PREFERRED SEAT GETS TAKEN!"
    picture="preferred-seats"
    text="AVOID SITTING IN THE MIDDLE TO AVOID ANY DISCOMFORT."
    chooseText="Select Now"
    skipText={`SKIP THIS TO SKIP COMFORT${isAutoCheckIn ? '' : ' AND AUTO CHECK-IN'}`}
  />
);

const styles = StyleSheet.create({
  picture: { width: '100%', aspectRatio: 2, borderRadius: 6 },
  text: { textAlign: 'center' },
  skip: { alignItems: 'center', padding: 8 },
  skipText: { textAlign: 'center', fontSize: baseStyleGuide.smallFontSize, textDecorationLine: 'underline' },
});
