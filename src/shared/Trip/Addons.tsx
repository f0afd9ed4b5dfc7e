import { ChooseAddons } from '#/icons';
import { baseStyleGuide } from '#/utils/styleGuide';
import { EntryCard } from './EntryCard';

/** Leads to all that can be added to a trip. */
export const Addons = ({ onAddonsPress }: { onAddonsPress: () => void }) => (
  <EntryCard
    icon={<ChooseAddons width={16} height={18} fill={baseStyleGuide.secondaryColor} />}
    title="Add-ons"
    description="Customise your booking by selecting your seats, adding a meal, excess baggage."
    onPress={onAddonsPress}
  />
);
