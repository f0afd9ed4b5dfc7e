export { VeloraLogo as PartnerAircraftTailIcon } from '../illustrations/VeloraLogo';
