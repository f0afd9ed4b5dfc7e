/*
 * Holds the words for claiming points, which name the website by its host.
 */
import { settings } from '#/utils/settings';

/**
 * The host leaves out scheme and path. The URL constructor throws on a relative address, and would
 * do so while this module loads.
 */
const website = new URL(settings.staticPagesUrl).host;

/** My trips claims points in the same words. */
export const clubProfilePage = {
  claimPointsBtn: '  Claim  ',
  claimPointsInfo: `You can request points for flights flown on Velora in the last 180 days. In case you forgot to log-in while booking on ${website} or booked through an agent or flew before joining TarlaClub, you can claim your missing points here.`,
};
