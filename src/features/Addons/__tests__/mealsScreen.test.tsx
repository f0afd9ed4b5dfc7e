/*
 * Drives the meals page as a user would and checks what is kept when another passenger is picked.
 * The app is started signed on, a booking is retrieved and the page is opened with its settings in
 * the contexts. After that everything happens through presses and what is on the screen.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { retrieveBooking } from '#/api/openBooking';
import { openPages } from '#/testing/openPages';
import { startTestApp } from '#/testing/startTestApp';
import { defaultMealsMetaInfo, MealsMetaInfoContext, MetaInfoContext } from '#/utils/appContexts';
import { mealCategories, mealSettings } from '../../../../backend/data/meals';
import { metaInfo } from '../../../../backend/data/metaInfo';
import AddOns from '..';

const mealsMetaInfo = { ...defaultMealsMetaInfo, meals: mealCategories, mealsSetting: { meals: mealSettings } };

// The fake clock moves on with real time, so that waiting for elements does not hang.
beforeEach(() => jest.useFakeTimers({ advanceTimers: true }));

test('each passenger has a menu of their own, while the vegetarian switch stays on for all', async () => {
  const app = await startTestApp({ signedOn: true });
  await retrieveBooking({ pnr: 'RETURN', lastName: 'Sharma' });
  const page = (
    <MetaInfoContext value={metaInfo}>
      <MealsMetaInfoContext value={mealsMetaInfo}>
        <AddOns flow="bookingFlow" />
      </MealsMetaInfoContext>
    </MetaInfoContext>
  );
  await openPages(app, { '/booking/addons/*': page }, '/booking/addons/meals');

  // Waits until the menu is there, after which the other elements can be read at once.
  fireEvent.press(await screen.findByTestId('meal-VGML'));
  fireEvent.press(screen.getByRole('radio', { name: /SNACKS/ }));
  fireEvent.press(screen.getByTestId('meals-vegswitch'));
  // VGML is vegetarian, so it is the choice of SNACKS that hides it.
  expect(screen.queryByTestId('meal-VGML')).toBeNull();

  fireEvent.press(screen.getByTestId('pax-1'));
  // VGML is back, so the category was not carried over to the second passenger; NVML is missing,
  // so the vegetarian switch was.
  expect(screen.getByTestId('meal-VGML')).toBeTruthy();
  expect(screen.queryByTestId('meal-NVML')).toBeNull();
  // The meal stays with the first passenger, and the second one still has to choose.
  expect(screen.getByTestId('pax-0')).toHaveTextContent(/1 Meal$/);
  expect(screen.getByTestId('pax-1')).toHaveTextContent(/Select Meal$/);
});
