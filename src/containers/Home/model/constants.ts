export const FETCH_BANNERS = 'app/Home/FETCH_BANNERS';
export const SET_BANNERS = 'app/Home/SET_BANNERS';
export const SET_BANNERS_DESKTOP = 'app/Home/SET_BANNERS_DESKTOP';
export const SET_BANNERS_LOADED_DESKTOP = 'app/Home/SET_BANNERS_LOADED_DESKTOP';

export const FETCH_USER_BOOKINGS = 'app/Home/FETCH_USER_BOOKINGS';
export const SET_USER_BOOKINGS = 'app/Home/SET_USER_BOOKINGS';
export const RESET_USER_BOOKINGS = 'app/Home/RESET_USER_BOOKINGS';

export const FETCH_ANNOUNCEMENTS = 'app/Home/FETCH_ANNOUNCEMENTS';
export const SET_ANNOUNCEMENTS = 'app/Home/SET_ANNOUNCEMENTS';

export const FETCH_BOOKING_BY_PNR = 'app/Home/FETCH_BOOKING_BY_PNR';
export const NO_BOOKING_FOR_CHECKIN_DETAILS = 'app/Home/NO_BOOKING_FOR_CHECKIN_DETAILS';

export const FETCH_GST_INVOICE_BY_PNR = 'app/Home/FETCH_GST_INVOICE_BY_PNR';
export const SET_GST_INVOICE_BY_PNR = 'app/Home/SET_GST_INVOICE_BY_PNR';
export const GST_INVOICE_LOADER = 'app/Home/GST_INVOICE_LOADER';
export const FETCH_GST_EMAIL_BY_PNR = 'app/Home/FETCH_GST_EMAIL_BY_PNR';
export const SET_GST_EMAIL_BY_PNR = 'app/Home/SET_GST_EMAIL_BY_PNR';

/** Opens the list of countries over the screen that greets newcomers. */
export const COUNTRY_LIST_HASH = '#countrySelection';
