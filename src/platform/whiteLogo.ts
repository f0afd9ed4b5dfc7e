import whiteLogo from '#images/airline-logos/velora-white.png';

export { whiteLogo };
