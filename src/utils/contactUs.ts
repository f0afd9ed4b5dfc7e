import { airlineName } from '#/clientConfig/airlineName';
import { settings } from './settings';

const { clubUrl } = settings;

export const contactUs = {
  header1: 'Corporate Head Office',
  description1: `${airlineName} Ltd.\n1 Aviation Park, Sector 44\nGurugram 122003\nHaryana, India`,
  header2: 'Customer Care - Call Center (24 hours)',
  reservationNumbers: [
    {
      tel: '+911240000001',
      label: '+91 (0)124 000 0001',
      secondTel: '+911240000002',
      secondLabel: '+91 (0)124 000 0002',
    },
    {
      tel: '+911240000003',
      label: '+91 (0)124 000 0003',
      secondTel: '+911240000004',
      secondLabel: '+91 (0)124 000 0004',
    },
  ],
  hotline: 'TarlaClub Assist (24X7)',
  hotlineNumber: { tel: '+911240000005', label: '+91 (0)124 000 0005' },
  hotlineEmail: { label: 'tarlaclub@velora.example' },
  faqAndTAndC: { first: 'Read our', faq: "FAQ's", mid: 'and', tAndC: 'Terms & Conditions' },
  faqLink: `${clubUrl}/faq`,
  tAndCLink: `${clubUrl}/termsandconditions`,
  description3: 'For any feedback/suggestions/complaints, please email at',
  emailId: `customer.relations@${airlineName.toLowerCase()}.example`,
} as const;

/** As a sentence names them. */
export const helplines = contactUs.reservationNumbers.map(({ label }) => label).join(' or ');
