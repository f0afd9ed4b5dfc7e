export const TarlaClubSec = () => null;
