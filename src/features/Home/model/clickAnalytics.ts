import { trackAdobeEvent } from '#/utils/analytics/trackAdobeEvent';
import { trackEvent } from '#/utils/analytics/trackEvent';

export const trackClickEventOnHomePage = (clickLabel: string, clickValue = '') =>
  trackEvent('msiteClick', { clickCategory: 'Home Page', clickAction: 'Click', clickLabel, clickValue });

export const trackInputEventOnHomePage = (inputLabel: string, inputValue = '') =>
  trackEvent('msiteInput', { inputCategory: 'Home Page', inputAction: 'Input', inputLabel, inputValue });

export const updateDigitalDataWithParamsUtilFunction = trackAdobeEvent.updateDigitalDataWithParams;

export function airLineServiceIconClickHandler(label: string) {
  if (label === 'Flight Status') return;
  trackClickEventOnHomePage(label);
  updateDigitalDataWithParamsUtilFunction({
    adobeEvent: label === 'Web Check-in' ? 'Web_Check_In_Clicks' : 'Boarding_Pass',
    data: { pgPgInfoPageName: 'Home' },
  });
}
