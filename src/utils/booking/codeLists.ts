export const drinksCode: readonly string[] = ['BEER', 'MINV', 'MINW'];

/** Every meal, snack and drink that counts as a meal. */
// biome-ignore format: a table reads better in rows
export const mealsCode: readonly string[] = [
  'NVML', 'VGML', 'VGSW', 'NVSW', 'NCC1', 'NCC2', 'NCC3', 'NCC4', 'NCC5', 'NCC6', 'VCC2', 'VCC5', 'VCC6', 'JNML',
  'JNSW', 'DNVL', 'DBML', 'GFNV', 'GFVG', 'GFCM', 'NVRT', 'FPML', 'LCVS', 'NMAX', 'LCNS', 'VMAX', 'CAKE', 'BVG',
  'POPC', 'GOBX', 'FEST', 'COOK', 'ALMD', 'CSHW', 'CHML', 'UPMA', 'NOOD', 'COO1', 'ALM1', 'CSH1', 'UPM1', 'NOO1',
  'VGS1', 'NVS1', 'BVG1', 'VGM1', 'NVM1', '1E1B', 'MNCH', 'VBR1', 'NBR1', 'VBIR', 'NBIR', 'KRIM', 'NACH', 'NAC1',
  'VROL', 'NROL', 'VKVB', 'VKNB', 'VKVR', 'VKNR', 'VKBR', 'VKRO', 'SAMT', 'MINV', 'MINW', 'BEER',
];

/** The digits are the kilograms; "EB" domestic, "IB" international. */
export const excessBaggagesCode: readonly string[] = [
  'EB03',
  'EB05',
  'EB10',
  'EB15',
  'EB20',
  'EB30',
  'IB08',
  'IB15',
  'IB30',
];

/** The digit is the kilograms. */
export const carryonBoardCode: readonly string[] = ['CMO1', 'CMO2', 'CMO3', 'CMO4', 'CMO5'];

/** The digit is the number of pieces. */
export const extraPieceBaggagesCode: readonly string[] = ['XTB1', 'XTB2'];

export const wheelChairCodes: readonly string[] = ['WCHR', 'WCHS', 'WCHU', 'WCHE'];

/** Left out of the special services on a boarding pass. */
export const codesToExclude: readonly string[] = ['WEBC'];

export const infantCode = 'INFT';

export const bookingInfoStatus = {
  Default: 0,
  Hold: 1,
  Confirmed: 2,
  Closed: 3,
  HoldCanceled: 4,
  PendingArchive: 5,
  Archived: 6,
} as const;
