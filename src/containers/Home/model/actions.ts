import type { BookingLookup } from '#/types/bookingLookup';
import type { GstInvoiceAnswer, GstRequest, HomeAnnouncement, HomeBanner } from '#/types/home';
import type { UserBookingSummary } from '#/types/userBooking';
import * as types from './constants';

export const fetchBanners = () => ({ type: types.FETCH_BANNERS }) as const;
export const setBanners = (data: readonly HomeBanner[]) => ({ type: types.SET_BANNERS, data }) as const;
export const setBannersDesktop = (data: readonly HomeBanner[]) => ({ type: types.SET_BANNERS_DESKTOP, data }) as const;
export const setLoadedBannerDesktop = (data: readonly boolean[]) =>
  ({ type: types.SET_BANNERS_LOADED_DESKTOP, data }) as const;

export const fetchUserBookings = () => ({ type: types.FETCH_USER_BOOKINGS }) as const;
export const setUserBookings = (data: readonly UserBookingSummary[]) =>
  ({ type: types.SET_USER_BOOKINGS, data }) as const;
export const resetUserBookings = () => ({ type: types.RESET_USER_BOOKINGS }) as const;

export const fetchAnnouncements = () => ({ type: types.FETCH_ANNOUNCEMENTS }) as const;
export const setAnnouncements = (data: readonly HomeAnnouncement[]) =>
  ({ type: types.SET_ANNOUNCEMENTS, data }) as const;

export const fetchBookingByPNRDetails = (data: BookingLookup) => ({ type: types.FETCH_BOOKING_BY_PNR, data }) as const;
export const endBookingLookup = () => ({ type: types.NO_BOOKING_FOR_CHECKIN_DETAILS }) as const;

export const fetchGSTInvoiceByPNR = (data: GstRequest) => ({ type: types.FETCH_GST_INVOICE_BY_PNR, data }) as const;
export const setGSTInvoiceByPNR = (data?: GstInvoiceAnswer) => ({ type: types.SET_GST_INVOICE_BY_PNR, data }) as const;
export const setGSTInvoiceLoader = (data: boolean) => ({ type: types.GST_INVOICE_LOADER, data }) as const;
export const fetchGSTEmailByPNR = (data: readonly GstRequest[]) =>
  ({ type: types.FETCH_GST_EMAIL_BY_PNR, data }) as const;
export const setGSTEmailByPNR = (data?: string) => ({ type: types.SET_GST_EMAIL_BY_PNR, data }) as const;
