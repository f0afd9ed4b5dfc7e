import { StyleSheet } from 'react-native';
import { NavTab } from '#/components/NavTab';
import type { TripType } from '#/types/search';
import { baseStyleGuide } from '#/utils/styleGuide';
import { ONE_WAY_TRIP, TWO_WAY_TRIP } from '#/utils/tripTypes';

const tripTypes = [
  { id: ONE_WAY_TRIP, text: 'One Way' },
  { id: TWO_WAY_TRIP, text: 'Round Trip' },
] as const;

type Props = { tripType: TripType; onChangeTravellerType: (tripType: TripType) => void };

export const TravelType = ({ tripType, onChangeTravellerType }: Props) => (
  <NavTab
    items={tripTypes}
    selectedId={tripType}
    onNavItemClick={(id) => onChangeTravellerType(id === ONE_WAY_TRIP ? ONE_WAY_TRIP : TWO_WAY_TRIP)}
    navItemStyle={styles.tab}
    navItemStyleSelected={styles.selectedTab}
    navItemTextStyleSelected={styles.selectedText}
  />
);

const { baseDarkTextColorWithOpacity, primaryColor, white } = baseStyleGuide;

const styles = StyleSheet.create({
  tab: { borderRadius: baseStyleGuide.defaultBorderRadius, backgroundColor: baseDarkTextColorWithOpacity(0.2) },
  selectedTab: { backgroundColor: white },
  selectedText: { color: primaryColor, fontWeight: baseStyleGuide.semiBoldFontWeight },
});
