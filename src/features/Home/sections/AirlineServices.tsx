import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Link } from '#/components/Link';
import { Strip } from '#/components/Strip';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { addError } from '#/features/App/model/actions';
import { selectIsLoggedIn } from '#/features/App/model/selectors';
import { BoardingPassIcon, FlightStatusIcon, RightChveron, WebCheckInIcon } from '#/icons';
import type { IconComponent } from '#/icons/CreateIcon';
import type { FeatureConfig } from '#/types/config';
import { FeatureConfigContext } from '#/utils/appContexts';
import { notice } from '#/utils/errorItem';
import { baseStyleGuide } from '#/utils/styleGuide';
import { airLineServiceIconClickHandler, trackClickEventOnHomePage } from '../model/clickAnalytics';
import { Section } from './Section';

const { primaryColor, silverChaliceColor } = baseStyleGuide;

interface Service {
  readonly name: string;
  readonly testID: string;
  readonly isDisabled?: boolean;
  /** What a tap on the disabled service tells. */
  readonly reason: string;
  readonly guestLink: string;
  readonly memberLink: string;
  readonly Icon: IconComponent;
  readonly size: { readonly width: number; readonly height: number };
  readonly color: string;
}

const checkInNotice =
  'Web Check-in is currently unavailable. We regret the inconvenience caused. Please check in at the airport.';

const getAirlineServicesList = ({ disableFlightStatus, disableWebCheckin }: FeatureConfig): readonly Service[] => [
  {
    name: 'Flight Status',
    testID: 'flightStatus',
    isDisabled: disableFlightStatus,
    reason: 'This feature is currently unavailable',
    guestLink: '/flight-status',
    memberLink: '/flight-status',
    Icon: FlightStatusIcon,
    size: { width: 17, height: 18 },
    color: disableFlightStatus ? silverChaliceColor : primaryColor,
  },
  {
    name: 'Web Check-in',
    testID: 'webcheckin',
    isDisabled: disableWebCheckin,
    reason: checkInNotice,
    guestLink: '/checkin',
    memberLink: '/checkin/checkinable-trips',
    Icon: WebCheckInIcon,
    size: { width: 14, height: 12 },
    color: disableWebCheckin ? silverChaliceColor : primaryColor,
  },
  {
    name: 'Boarding Pass',
    testID: 'boardingPass',
    isDisabled: disableWebCheckin,
    reason: checkInNotice,
    guestLink: '/checkin',
    memberLink: '/checkin/checkedin-trips',
    Icon: BoardingPassIcon,
    size: { width: 16, height: 16 },
    color: primaryColor,
  },
];

function track(name: string) {
  airLineServiceIconClickHandler(name);
  trackClickEventOnHomePage(name);
}

function Chip({ name, testID, isDisabled, reason, guestLink, memberLink, Icon, size, color }: Service) {
  const dispatch = useDispatch();
  const isLoggedIn = useSelector(selectIsLoggedIn);
  const content = (
    <View style={styles.chip}>
      <Icon {...size} fill={color} />
      <Text style={[styles.name, isDisabled && styles.disabledName]}>{name}</Text>
      <RightChveron width={10} height={12} fill={baseStyleGuide.lightGrey} />
    </View>
  );

  const showNotice = () => {
    dispatch(addError(notice('feature_unavailable', reason, { title: '' })));
  };
  if (isDisabled) {
    return (
      <Touchable onPress={showNotice} testID={testID} style={styles.target}>
        {content}
      </Touchable>
    );
  }
  return (
    <Link to={isLoggedIn ? memberLink : guestLink} onClick={() => track(name)} testID={testID} style={styles.target}>
      {content}
    </Link>
  );
}

export function AirlineServices() {
  const services = getAirlineServicesList(useContext(FeatureConfigContext));
  return (
    <Section>
      <Strip>
        {services.map((service) => (
          <Chip key={service.name} {...service} />
        ))}
      </Strip>
    </Section>
  );
}

const styles = StyleSheet.create({
  /** A finger needs more than the chip's height. */
  target: { marginVertical: -6, paddingVertical: 6 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 30,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 15,
    borderColor: baseStyleGuide.lightGrey,
  },
  name: { fontSize: baseStyleGuide.smallFontSize, color: baseStyleGuide.darkGrey },
  disabledName: { opacity: 0.4 },
});
