import { read, sampleOf } from '#/utils/booking/__tests__/samples';
import { noteOfSale } from '#/utils/noteOfSale';
import { storage } from '#/utils/storage';
import { INSURANCE_OPTED } from '#/utils/storageKeys';

test('a note is for its own sale alone, which ends with a commit or with other flights', async () => {
  const booking = read(sampleOf('RETURN'));
  const { info, journeys } = booking;
  const note = noteOfSale<boolean>(INSURANCE_OPTED);
  note.keep(booking, true);
  const others = [
    read(sampleOf('ONEWAY')),
    { ...booking, info: { ...info, modifiedDate: '2030-01-01T00:00:00Z' } },
    { ...booking, journeys: journeys.slice(1) },
  ];
  await expect(note.find(booking)).resolves.toBe(true);
  await expect(Promise.all(others.map(note.find))).resolves.toEqual([undefined, undefined, undefined]);
});

test.each([true, { value: { pnr: 'CANCEL' } }])(
  '%j is no note: earlier versions of the app have left it',
  async (data) => {
    await storage.save({ key: INSURANCE_OPTED, data });
    await expect(noteOfSale(INSURANCE_OPTED).find(read(sampleOf('RETURN')))).resolves.toBeUndefined();
  },
);
