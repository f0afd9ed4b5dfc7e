import { ChooseAddons } from '#/icons';
import { baseStyleGuide } from '#/utils/styleGuide';
import { EntryCard } from './EntryCard';

/** Leads to all that can be added to a trip. */
export const Addons = ({ onAddonsPress }: { onAddonsPress: () => void }) => (
  <EntryCard
    icon={<ChooseAddons width={18} height={20} fill={baseStyleGuide.secondaryColor} />}
    title="Add-ons"
    description="Customise your booking by selecting your seats, adding a meal, excess baggage."
    onPress={onAddonsPress}
  />
);
