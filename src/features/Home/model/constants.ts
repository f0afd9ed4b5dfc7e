export const FETCH_BANNERS = 'app/Home/FETCH_BANNERS';
export const SET_BANNERS = 'app/Home/SET_BANNERS';
export const SET_BANNERS_DESKTOP = 'app/Home/SET_BANNERS_DESKTOP';
export const SET_BANNERS_LOADED_DESKTOP = 'app/Home/SET_BANNERS_LOADED_DESKTOP';

export const FETCH_USER_BOOKINGS = 'app/Home/FETCH_USER_BOOKINGS';
export const SET_USER_BOOKINGS = 'app/Home/SET_USER_BOOKINGS';
export const RESET_USER_BOOKINGS = 'app/Home/RESET_USER_BOOKINGS';

/** Opens the list of countries over the screen that greets newcomers. */
export const COUNTRY_LIST_HASH = '#countrySelection';
