/*
 * Reports the confirmation page's clicks under a fixed category and action, and gives its Adobe
 * events a shorter name to call.
 */
import { trackAdobeEvent } from '#/utils/analytics/trackAdobeEvent';
import { trackEvent } from '#/utils/analytics/trackEvent';

export const trackClickEventOnConfirmationPage = (clickLabel: string, clickValue = '') =>
  trackEvent('msiteClick', { clickCategory: 'Confirmation Page', clickAction: 'Click', clickLabel, clickValue });

export const trackAdobeEventUtilFunction = trackAdobeEvent.updateDigitalDataWithParams;
