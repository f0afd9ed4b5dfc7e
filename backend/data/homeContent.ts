/** Pictures are addresses below the web site; see `pictures/` for their drawings. */
export const banners = [
  { picture: '/images/banners/goa.webp', link: '/search?from=DEL&to=GOI&tripType=1', external: false },
  { picture: '/images/banners/web-check-in.webp', link: '/checkin', external: false },
  { picture: '/images/banners/tarla-club.webp', link: '/profile/sign-in', external: false },
  { picture: '/images/banners/tarla-max.webp', link: 'https://www.velora.example/tarlaMax.aspx', external: true },
];

export const announcements = [
  {
    title: 'Web check-in is mandatory',
    description: 'It opens 48 hours before departure and closes 75 minutes before it.',
  },
  {
    title: 'Winter fog in the north',
    description: 'Flights to and from northern India may leave late. Please look up your flight before you set out.',
  },
];
