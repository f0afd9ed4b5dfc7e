/*
 * Shows any add-on screen with a sample booking, steered by the address alone. The path names the
 * screen, and the query names the card, booking, flow, terms sheet and paid add-on. The links only
 * change the address; Addons reads it, has openAddons fill the store and then draws the screen
 * inside the contexts it needs. As the choices lie in the address, a reload or a step back
 * restores them.
 */
import { Suspense, useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { Link, useLocation, useSearchParams } from 'react-router-dom';
import { AddonsContext } from '#/features/Addons/AddonsContext';
import { AddonsFooter } from '#/features/Addons/Footer';
import {
  setChooseSeatsFlowStatus,
  setHotMealFlowStatus,
  setSeatMealComboFlowStatus,
  setTarlaMaxFlowDesktop,
  setTarlaPlusFlowStatus,
} from '#/features/Addons/model/actions';
import { selectLoadedAddons } from '#/features/Addons/model/selectors';
import type { AddonsFlow } from '#/features/Addons/model/types';
import { addonRoutes, findAddonRoute, list } from '#/features/Addons/routes';
import { useOpenedCard } from '#/features/Addons/useAddonScreens';
import { AddonTnCs } from '#/shared/AddonTnCs';
import type { TripFlow } from '#/types/flow';
import { MealsMetaInfoContext, MetaInfoContext } from '#/utils/appContexts';
import { defaultMealsMetaInfo } from '#/utils/config/defaultMealsMetaInfo';
import { mealCategories, mealSettings } from '../../backend/data/meals';
import { metaInfo } from '../../backend/data/metaInfo';
import { openAddons, recordLocators, store } from '../openAddons';
import { withApp } from '../withApp';

/**
 * The sample meals replace the matching defaults, and all other settings stay.
 */
const mealsMetaInfo = { ...defaultMealsMetaInfo, meals: mealCategories, mealsSetting: { meals: mealSettings } };

const flows: readonly TripFlow[] = ['bookingFlow', 'tripDetailsFlow', 'webCheckInFlow', 'modificationFlow'];

/** The cards from which the seat map and the meals are opened. */
const cards = {
  chooseSeats: setChooseSeatsFlowStatus,
  hotMeals: setHotMealFlowStatus,
  tarlaMax: setTarlaMaxFlowDesktop,
  tarlaPlus: setTarlaPlusFlowStatus,
  seatMealCombo: setSeatMealComboFlowStatus,
};

/** Where the list lies: its screens follow in the address, as on the site. */
const LIST_PATH = '/workshop';

/**
 * Each key is the name of a query parameter and gets its own row of links. A new key also needs
 * code that reads it. The literal types are kept, so that Sheet can pass a found id on as one of
 * the known sheets.
 */
const choices = {
  card: Object.keys(cards),
  booking: recordLocators,
  flow: flows,
  sheet: [
    'prevo',
    'seatMealCombo',
    'tarlaFlex',
    'govtEmp',
    'webcInternational',
    'infantSeats',
    'carryForwardSSR',
    'fareLock',
  ],
  paid: ['nothing', 'EB05', 'XTB1', 'XTB2', 'CMO2', 'BAG1', 'WCHR'],
} as const;

/**
 * Works on a copy, so the other choices stay. With card=hotMeals set, ?flow=bookingFlow becomes
 * ?flow=bookingFlow&card=hotMeals, and a second card replaces the first.
 */
const linkTo = (query: URLSearchParams, name: string, value: string) => {
  const next = new URLSearchParams(query);
  next.set(name, value);
  return `?${next}`;
};

/**
 * The chosen value is bold. When the query lacks the name no value is, even though Addons then
 * falls back to one.
 */
function Choice({ name, values }: { name: string; values: readonly string[] }) {
  const [query] = useSearchParams();
  return (
    <p style={{ margin: '4px 8px', fontSize: 12 }}>
      {values.map((value) => (
        <Link
          key={value}
          to={linkTo(query, name, value)}
          style={{ marginRight: 8, fontWeight: query.get(name) === value ? 700 : 400 }}
        >
          {value}
        </Link>
      ))}
    </p>
  );
}

function Screens() {
  // The query is carried along in the links, so that another screen opens with the same booking
  // and flow.
  const { pathname, search } = useLocation();
  const current = findAddonRoute(LIST_PATH, pathname);
  return (
    <p style={{ margin: '4px 8px', fontSize: 12 }}>
      {[list, ...addonRoutes].map((route) => (
        <Link
          key={route.path}
          to={{ pathname: `${LIST_PATH}/${route.path}`, search }}
          style={{ marginRight: 8, fontWeight: route === current ? 700 : 400 }}
        >
          {route.title}
        </Link>
      ))}
    </p>
  );
}

/** Any of the terms sheets, until it is closed. */
function Sheet() {
  const [query, setQuery] = useSearchParams();
  const addons = useSelector(selectLoadedAddons);
  // Looks the value up in the list instead of using it as it comes, so an unknown id opens no
  // sheet.
  const ssrId = choices.sheet.find((id) => id === query.get('sheet'));
  if (!ssrId || !addons) return null;

  // Closing means taking the sheet out of the address, and the other choices remain. Both ways of
  // leaving the sheet use it.
  const close = () => {
    query.delete('sheet');
    setQuery(query);
  };
  return (
    <AddonTnCs
      {...addons}
      ssrId={ssrId}
      setAddonTnCDetailsVisibility={close}
      setNavigationToTermsConditionsModal={close}
    />
  );
}

/** Any add-on screen with a sample booking, in the chosen flow. */
function Addons() {
  const [query] = useSearchParams();
  const [addonsFlow, setAddonsFlow] = useState<AddonsFlow>();
  const recordLocator = query.get('booking') ?? '';
  const paid = query.get('paid') ?? '';
  // A missing or unknown flow becomes bookingFlow. The locator is passed on unchecked, because
  // openAddons has its own fallback.
  const flow = flows.find((candidate) => candidate === query.get('flow')) ?? 'bookingFlow';
  // The three values are listed singly, so the booking is opened again when one of them changes
  // but not when a card or a sheet is chosen. That matters because opening fills the store afresh.
  useEffect(() => setAddonsFlow(openAddons({ recordLocator, flow, paid })), [recordLocator, flow, paid]);
  // Without a known card the empty list leaves enter undefined, and no card is opened.
  const [, enter] = Object.entries(cards).find(([card]) => card === query.get('card')) ?? [];
  // Waits for the flow, so that the booking is in the store before the card is entered. Every
  // opening returns a new flow object, so the card is entered again after a change of booking. The
  // void is there because React would take a returned value for a cleanup function.
  useEffect(() => void (addonsFlow && enter && store.dispatch(enter(true))), [addonsFlow, enter]);
  useOpenedCard();
  const { Screen } = findAddonRoute(LIST_PATH, useLocation().pathname);

  // Screen and footer wait for addonsFlow, since before that the store may hold no booking. The
  // screen's key is the whole query, so any new choice mounts it afresh and its own state does not
  // outlive the booking it was made for.
  return (
    <MetaInfoContext value={metaInfo}>
      <MealsMetaInfoContext value={mealsMetaInfo}>
        <div style={{ display: 'flex', flexDirection: 'column', height: '100vh' }}>
          <Screens />
          {Object.entries(choices).map(([name, values]) => (
            <Choice key={name} name={name} values={values} />
          ))}
          {addonsFlow && (
            <AddonsContext value={{ ...addonsFlow, listPath: LIST_PATH }}>
              <Suspense>
                <Screen key={query.toString()} />
              </Suspense>
              <AddonsFooter />
            </AddonsContext>
          )}
        </div>
        <Sheet />
      </MealsMetaInfoContext>
    </MetaInfoContext>
  );
}

export default withApp(store, Addons);
