export { VeloraLogo as PartnerAircraftTailIcon } from '#/icons/illustrations/VeloraLogo';
