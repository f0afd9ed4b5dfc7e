import type { BuiltInMetaInfo } from '#/types/config';
import { settings } from '#/utils/settings';

const website = settings.staticPagesUrl;

const mandatoryCheckIn = 'Web check-in is now mandatory.';

const mandatoryCheckInDetails =
  'Web check-in is now mandatory and will close 75 mins prior to departure time. Passengers who fail to do so within the stipulated time will not be permitted to enter the airport.';

const baggageDescription =
  'One checked-in baggage up to 20 kg is permitted per passenger. For baggage above 20 kg, please add excess baggage from the options above';

const boardingPassInfoText =
  'The boarding gate closes 20 minutes before departure for domestic flights and 25 minutes before departure for international flights. Boarding gate numbers may change; please check the flight information screens for the latest. Frisking and the check of your photo identity and hand baggage are mandatory. Please co-operate with Velora and the authorities.';

/** Stands until the backend's copy arrives, and where it fails. */
export const defaultMetaInfo: BuiltInMetaInfo = {
  assetsBaseUrl: settings.assetHostUrl,
  autoCheckIn: {
    msg: 'Auto-assign me a seat. Boarding pass with the auto-assigned seat number will be emailed 12 hours before the flight.',
    msgBefore12Hours:
      'On selecting Auto Assign Seat, you will be automatically assigned a seat without any charges and you will be sent your boarding pass and baggage label to your registered email ID soon.',
    timeIntervalForMessageInHours: 12,
    inputErrorMsg: 'Please select seat(s) for your journey, else, select the Auto Assign Seat option, to proceed.',
    restrictedSsrs: ['BLND', 'INFT', 'SNCT', 'UNMR', 'WCHC', 'WCHR', 'WCHS'],
  },
  boardingPassInfoText,
  blockedMeals: [],
  blockNewPromoApplication: ['SNTZ', 'STUDIS', 'DFNSDISC', 'WMSFDISC', 'HCPFDISC', 'DDDFDISC', 'SSTZ'],
  corporateProductClass: ['CP', 'PC'],
  displayWomenSpecialFareTillDate: {
    tillDate: '2021-09-30',
    msg: "Women Special's fare Discount is available for bookings made till 30th Sept. 2021 only.",
  },
  displayHealthProfessionalTillDate: {
    tillDate: '2021-09-30',
    msg: 'Healthcare Professional’s fare Discount is available for bookings made till 30th Sept. 2021 only.',
  },
  displayDoubledoseFareTillDate: {
    tillDate: '2021-07-31',
    msg: 'Vaccinated Special fare Discount is available for bookings made till 31st July 2021 only.',
  },
  buildVersion: '',
  bookingConfirmationPage: {
    placeHolders: {
      baggageLabelModal: {
        modalHeader: mandatoryCheckIn,
        modalDescription: mandatoryCheckInDetails,
        modalLaterCta: 'Later',
        modalWebCheckInCta: 'Web Check-in',
      },
      webCheckInCTA: {
        infoHeading: mandatoryCheckIn,
        info: mandatoryCheckInDetails,
        webCheckInCTALabel: 'Web Check-in',
      },
    },
  },
  boardingPassPage: {
    placeHolders: {
      baggageLabelModal: {
        modalHeader: 'Mandatory Baggage Label ',
        modalBody:
          'It is mandatory to carry a printout of your baggage details. If you do not have access to a printer, please copy the details onto an A4 sheet and paste it on your bag. Baggage without these details will not be accepted at the airport.',
        buttonText: 'Download Bagage Label',
      },
      baggageLabelContainer: {
        containerHeader: 'Mandatory Baggage Label',
        containerBody:
          'It is mandatory to carry your printed baggage detail along with the boarding pass. Download here',
      },
      boardingPassInfoText,
    },
  },
  checkInBaggage: { description: baggageDescription, dimensions: '48 cm x 76 cm', maxWeight: '15kg' },
  checkinTripDetailsPage: {
    placeHolders: {
      thankYouNote: 'Web check-in is now mandatory and will close 75 mins prior to departure',
      yourTripDetails: 'Your trip details for ',
    },
  },
  convenienceFeeCodes: ['CTF', 'IBTF'],
  checkedInSucessInfo: {
    message: 'You have checked-in successfully',
    messageDescription:
      'Boarding pass with your auto assigned seat will be emailed to your contact email address 12 hours before your flight departure',
    messageDescriptionOfLessThen12H:
      'Boarding pass with your auto assigned seat will be emailed to your contact email address soon',
    timeIntervalForMessageInHours: 12,
  },
  disabledAddons: {
    global: [],
    bookingFlow: [],
    tripDetailsFlow: [],
    webCheckInFlow: [],
    modificationFlow: [],
  },
  disabledTarlaMaxMealDates: { from: '', till: '' },
  disabledStations: '',
  domesticTravelInsuranceUrl: `${website}/documents/travel-insurance-domestic.pdf`,
  excessBaggageNote: `Note: ${baggageDescription}`,
  gstForEconomyFlights: 5,
  gstExemptedStations: ['DIB', 'GAU', 'JRH', 'IXI', 'IXS', 'TEZ', 'IMF', 'SHL', 'AJL', 'DMU', 'IXA', 'IXB'],
  internationalTravelInsuranceUrl: `${website}/documents/travel-insurance-international.pdf`,
  minTarlamaxFareDomestic: 650,
  minTarlamaxFareInternational: 1200,
  newExpModalLink: website,
  tarlaMealsMenuLink: `${website}/documents/meal-menu.pdf`,
  splashScreenTimeout: 3000,
  localStorageExpireTime: 86_400_000,
  srpSaleLabel: '',
  travelDateForPnrCredit: '2022-02-28',
  allowedQueuesForPnrCredit: ['IR-RC', 'AURSCS', 'AGATCS'],
  pathsToEnableChat: ['/', '/#contactUs', '/trips'],
  convenienceFee: { upi: 125, domestic: 300, international: 400 },
  modalForDubaiFlight: {
    enable: false,
    destinationStation: ['RKT', 'DXB'],
    dateTillVisible: '2020-07-27',
    header: 'Mandatory Guidelines to travel to Ras-Al-Khaimah (RKT)',
    subHeader:
      'As per government directive, all passengers travelling from India to Ras-Al-Khaimah must carry the documents listed below. Our airport staff will check them at the time of check-in, and passengers without them will be denied boarding.',
    listPoints: [
      'Only residents with a valid residency permit are allowed to board.',
      'An approval of the residency authority is mandatory.',
      'A negative PCR test result, taken less than 96 hours before departure, is mandatory.',
      "The country's health app must be installed on your phone.",
      'A completed health declaration form is mandatory.',
      'A completed quarantine undertaking form is mandatory.',
    ],
    footerNote:
      'Note: All passengers are required to check the UAE government’s official website for the latest updates on travel. ',
  },
  emptyAdjacentSeat: { timeDuration: 360 },
  excessBaggage: {
    placeHolders: {
      isVisible: true,
      domesticSubTitle:
        'Can be added atleast 3 hours prior to schedule departure of flight. Pre-book and avail 20% off on airport charges. Offer valid till March 31, 2021.',
      internationalSubTitle: 'Can be added atleast 24 hours prior to schedule departure of flight.',
    },
  },
  unsupportedCurrency: ['THB', 'BDT', 'CNY', 'HKD', 'SAR', 'LKR'],
  availableCurrencies: [
    { id: 'INR', text: 'Indian Rupees' },
    { id: 'AED', text: 'United Arab Emirates Dirham ' },
    { id: 'USD', text: 'United States Dollar' },
    { id: 'EUR', text: 'Euros' },
    { id: 'GBP', text: 'British Pound Sterling' },
    { id: 'CAD', text: 'Canadian Dollar' },
    { id: 'BDT', text: 'Bangladesh Taka' },
    { id: 'SGD', text: 'Singapore Dollar' },
    { id: 'OMR', text: 'Oman Rial' },
    { id: 'THB', text: 'Thai Baht' },
    { id: 'CNY', text: 'Chinese Yuan Renminbi' },
    { id: 'HKD', text: 'Hong Kong Dollar' },
    { id: 'MYR', text: 'Malaysian Ringgit' },
    { id: 'SAR', text: 'Saudi Riyal' },
    { id: 'LKR', text: 'Sri Lankan Rupee' },
  ],
  tarlaClubAPIAlertMessage:
    'Our systems are undergoing scheduled upgrade from  xx-xxx-xxxx xx:xx hrs.  to xx-xxx-xxxx xx:xx hrs. due to which all membership services have been temporarily disabled.',
};
