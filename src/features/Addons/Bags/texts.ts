import type { WideTexts } from '../AddonScreen/WidePaxList';
import type { BagType } from '../model/rules/bags';

interface BagTexts {
  readonly wide: WideTexts;
  /** What the service is; every second part stands out. */
  readonly intro: readonly string[];
}

const subTitle = 'Select a passenger to add baggage';

export const texts: Readonly<Record<BagType, BagTexts>> = {
  baggage: {
    wide: { title: 'Excess Baggage', subTitle, add: 'Add Baggage' },
    intro: [
      'Prebook excess baggage at affordable rates to avoid last-minute costs and hassles. Carry additional weight as needed, while the ',
      'total pieces of baggage remain the same.',
      ' This option can be availed up to 3 hours before departure for domestic flights and 6 hours before departure for international flights.',
    ],
  },
  additionalBaggage: {
    wide: { title: 'Additional Checked-in Baggage', subTitle, add: 'Add' },
    intro: [
      'Carry additional pieces of checked-in baggage at a nominal cost to make travel more convenient and avoid last-minute repacking or extra charges. It is important to note that with this option, ',
      'the baggage weight allowance stays the same.',
    ],
  },
  carrymoreonboard: {
    wide: { title: 'Carry More On-board', subTitle, add: 'Add' },
    intro: [
      'Book our Carry More On-board service to increase your cabin baggage allowance by up to 5 kg. This allows you to keep your valuables close, skip the baggage drop counter, and bypass the baggage claim area, saving you valuable time and energy.',
    ],
  },
  checkInBaggage: {
    wide: { title: 'Check-in Baggage', subTitle, add: 'Add Baggage' },
    intro: ['', 'Baggage'],
  },
};
