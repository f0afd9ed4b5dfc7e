import { trackEvent } from '#/utils/analytics/trackEvent';

export const trackClickEventOnHomePage = (clickLabel: string, clickValue = '') =>
  trackEvent('msiteClick', { clickCategory: 'Home Page', clickAction: 'Click', clickLabel, clickValue });
