import type { MemberUpdate } from '#/types/user';
import { calendarDay } from '#/utils/calendarDay';
import type { NewUserDetails } from '../types';

const MALE_TITLES = ['MR', 'DR'];

/** A member's name and birth date as the backend takes them. */
export function memberRecord({ title, first, last, dateOfBirth }: NewUserDetails): MemberUpdate {
  const upperTitle = title.toUpperCase();
  return {
    name: { first, middle: '', last, title: upperTitle, suffix: '' },
    type: 'Customer',
    status: 'Active',
    details: {
      gender: MALE_TITLES.includes(upperTitle) ? 'Male' : 'Female',
      dateOfBirth: calendarDay.toTime(dateOfBirth),
      nationality: 'IN',
      residentCountry: 'IN',
      passengerType: 'ADT',
      preferredCultureCode: 'en-US',
      preferredCurrencyCode: 'INR',
      nationalIdNumber: '',
    },
    notificationPreference: 'None',
  };
}
