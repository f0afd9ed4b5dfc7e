const tier = <Id extends string>(id: Id, text: string, startColor: string, endColor: string) => ({
  id,
  text,
  colorsArray: [startColor, endColor] as const,
  backgroundImage: `linear-gradient(to left, ${startColor}, ${endColor})`,
});

const tiers = [
  tier('classic', 'Classic', '#C92735', '#820115'),
  tier('gold', 'Gold', '#F8C73C', '#9E7C1A'),
  tier('silver', 'Silver', '#BDBDBD', '#838383'),
  tier('platinum', 'Platinum', '#525252', '#000000'),
];

export type ClubTier = (typeof tiers)[number];

/** The look of a tier of the loyalty club; nothing for a name that isn't one. */
export const getClubStatusInfo = (name?: string) => tiers.find(({ id }) => id === (name || 'classic').toLowerCase());
