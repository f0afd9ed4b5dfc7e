import { useContext } from 'react';
import { NewScreen } from '#/AppComponents/NewScreen';
import { EachAlone } from '#/components/EachAlone';
import { FeatureConfigContext } from '#/utils/appContexts';
import { CharterHomeSec } from './CharterHomeSec';
import { DealsPromotions } from './DealsPromotions';
import { HomeStaticContent } from './HomeStaticContent';
import { ImportantLinks } from './ImportantLinks';
import { PlanTravel } from './PlanTravel';
import { TarlaClubSec } from './TarlaClubSec';
import { VlAddons } from './VlAddons';

/** What a traveller meets further down; it loads after the first view. */
export default function LowerSections() {
  const { disableSpinWheelGame } = useContext(FeatureConfigContext);
  return (
    <EachAlone>
      <ImportantLinks />
      {!disableSpinWheelGame && <NewScreen flow="booking" />}
      <DealsPromotions />
      <VlAddons />
      <PlanTravel />
      <TarlaClubSec />
      <CharterHomeSec />
      <HomeStaticContent />
    </EachAlone>
  );
}
