export const PlanTravel = () => null;
