/*
 * Lays out the shared controls in samples, where each component drives its controls with small
 * state of its own. The samples exchange no state; what they have in common is the router, which
 * lives in memory and so leaves the browser's address alone. Its path /countrySelection shows the
 * country list on a page of its own, and other paths show the samples. Leaving prints the current
 * path, and Countries can start from a country carried in the location state.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { createMemoryRouter, RouterProvider, useLocation } from 'react-router-dom';
import { Link, LinkText } from '#/components/Link';
import { SSRAddButton, SSRAddButtonHotMeals } from '#/features/Addons/SSRAddButton';
import { CheckboxOffIcon, CheckboxOnIcon } from '#/icons';
import { attachRouter } from '#/platform/navigation';
import { Footer } from '#/shared/Footer';
import { NoMatch } from '#/shared/NoMatch';
import type { CountryInfo } from '#/types/country';
import { countryCodes } from '#/utils/countryCodes';
import { baseStyleGuide } from '#/utils/styleGuide';
import * as Controls from '../controls';
import { BlockNavigation } from '../controls/BlockNavigation';
import { RatingModal } from '../controls/RatingModal';
import { CountryCodeDropdown } from '../desktopControls';
import { Sample, Samples } from '../Sample';

/**
 * Controls used often get short names. Error stays behind the namespace, where it can't be
 * mistaken for the built-in Error.
 */
const { CButton, CInput, CheckBox, DatePicker, Header, Modal, RadioButton, Text, ToggleSwitch } = Controls;

/**
 * Bounds for both date pickers, written like the day itself as year, month and day. The starting
 * day 2011-09-20 lies between them.
 */
const birthdays = { min: '1924-03-10', max: '2012-06-15' };

function Buttons() {
  const [pressed, setPressed] = useState(0);
  // The disabled button is given this handler too, so the count in the title tells whether its
  // press came through.
  const press = () => setPressed(pressed + 1);
  return (
    <Sample title={`Buttons, pressed ${pressed} times`}>
      <View style={{ gap: 8 }}>
        <CButton actionText="Search Flights" onPress={press} />
        <CButton actionText="Continue" actionSubText="2 passengers" onPress={press} />
        <CButton buttonType="outline" actionText="Later" onPress={press} />
        <CButton buttonType="disabled" actionText="Continue" onPress={press} />
      </View>
    </Sample>
  );
}

/**
 * The ids are strings because the chosen id is compared with them; the starting value '1' selects
 * One Way.
 */
const tripTypes = [
  { id: '1', text: 'One Way' },
  { id: '2', text: 'Round Trip' },
];

function Choices() {
  const [tripType, setTripType] = useState('1');
  // The count behind the counter labelled Child. It starts at 1, within limits of 0 and 8, while
  // the enabled upper limit of 5 is lower than the outer one.
  const [adults, setAdults] = useState(1);
  // Filled when the counter reports a number through disabledSelectCallback: 6 gives "6 are too
  // many". The count isn't touched by it, and the text stays until another number replaces it.
  const [message, setMessage] = useState('');
  // Holds the index of the chosen radio button, so 0 starts with Saver. The type is unknown
  // because onSelect is handed the setter directly; the strict comparison with index then needs a
  // number to match. Index 2, Sold out, is disabled.
  const [fare, setFare] = useState<unknown>(0);
  // One flag drives both check boxes and both switches. The large switch shows the opposite and
  // flips the flag itself instead of using a value handed to it, so the two switches are on in
  // turn.
  const [isOn, setIsOn] = useState(true);
  const ring = { size: 18, thickness: 1, color: baseStyleGuide.dustyGrayApproxColor };
  return (
    <Sample title="Choices">
      <View style={{ gap: 16 }}>
        <Controls.NavTab
          items={tripTypes}
          selectedId={tripType}
          onNavItemClick={setTripType}
          navItemStyle={{ backgroundColor: baseStyleGuide.galleryApproxColor }}
          navItemStyleSelected={{ backgroundColor: baseStyleGuide.primaryBtnBg }}
          navItemTextStyle={{ color: baseStyleGuide.darkGrey }}
          navItemTextStyleSelected={{ color: baseStyleGuide.white }}
        />
        <Controls.NumberCounter
          label={{ title: 'Child', hint: '2 - 12 years' }}
          lLimit={0}
          uLimit={8}
          current={adults}
          enabledUpperLimit={5}
          onChange={setAdults}
          disabledSelectCallback={(_, number) => setMessage(`${number} are too many`)}
          testID="child"
        />
        <Text>{message}</Text>
        <View role="radiogroup" aria-label="Fare" style={{ gap: 8 }}>
          {['Saver', 'Flexi', 'Sold out'].map((name, index) => (
            <RadioButton
              {...ring}
              key={name}
              index={index}
              isSelected={fare === index}
              onSelect={setFare}
              activeColor={baseStyleGuide.secondaryColor}
              disabled={index === 2}
            >
              <Text>{name}</Text>
            </RadioButton>
          ))}
        </View>
        <CheckBox checked={isOn} onValueChange={setIsOn} title="Filled while checked" />
        <CheckBox
          checked={isOn}
          onValueChange={setIsOn}
          backgroundColor="transparent"
          icon={isOn ? <CheckboxOnIcon width={20} height={20} /> : <CheckboxOffIcon width={20} height={20} />}
          title="With an icon"
        />
        <View style={{ flexDirection: 'row', gap: 16 }}>
          <ToggleSwitch isOn={isOn} onToggle={setIsOn} label="VEG" />
          <ToggleSwitch isOn={!isOn} onToggle={() => setIsOn(!isOn)} size="large" accessibilityLabel="Large" />
        </View>
      </View>
    </Sample>
  );
}

const isEmail = (text: string) => /^\S+@\S+\.\w+$/.test(text);

function Form() {
  const [values, setValues] = useState<Record<string, string>>({});
  const [isSent, setIsSent] = useState(false);
  // Both pickers show this day, so a choice in the first is also seen in the disabled one.
  const [dateOfBirth, setDateOfBirth] = useState('2011-09-20');
  // Builds the props that the text inputs share. A field nobody has typed in has undefined
  // content, since values starts as an empty record. Props written after the spread, such as
  // errorMsg, add to these.
  const field = (key: string, title: string) => ({
    title,
    content: values[key],
    isTextInput: true,
    // The other values are copied along, as the setter replaces the whole record; without the
    // spread, typing a mobile number would wipe the first name.
    onInputChange: (text: string) => setValues({ ...values, [key]: text }),
  });
  // No error shows before Send is pressed. From then on the text is checked at each render, so the
  // message disappears as soon as the address fits and comes back if it is spoiled again. An email
  // left empty counts as wrong.
  const emailError = isSent && !isEmail(values.email ?? '') ? 'Please enter a valid email address' : '';
  return (
    <Sample title="Form">
      <CInput {...field('firstName', 'First Name')} isMandatory />
      <CInput {...field('mobile', 'Mobile Number')} keyboardType="phone-pad" />
      <CInput {...field('email', 'Email')} errorMsg={emailError} />
      <CInput
        {...field('otp', 'Enter OTP')}
        infoMsg="We have sent you a code"
        helper={{ label: <Text>RESEND OTP</Text>, onClick: () => setValues({ ...values, otp: '' }) }}
      />
      <Text style={{ marginTop: 20 }}>Date of birth: {dateOfBirth}</Text>
      <DatePicker day={dateOfBirth} days={birthdays} enter={setDateOfBirth} />
      <DatePicker day={dateOfBirth} days={birthdays} enter={setDateOfBirth} disabled />
      <Controls.CPicker
        title="Title"
        content={values.title ?? 'Mr'}
        selectedValue={values.title ?? 'Mr'}
        optionValues={['Mr', 'Ms', 'Mrs'].map((title) => ({ label: title, value: title }))}
        onInputChange={(title) => setValues({ ...values, title })}
      />
      <CButton actionText="Send" onPress={() => setIsSent(true)} customStyles={{ marginTop: 20 }} />
    </Sample>
  );
}

/**
 * Unlike the fields of Form, these inputs get a click handler and no isTextInput. The handlers do
 * nothing, as only the look matters here, and the second field has no content so that its empty
 * state can be seen.
 */
function SearchCard() {
  return (
    <Sample title="Fields that open a picker">
      <View style={{ padding: 16, backgroundColor: baseStyleGuide.primaryColor }}>
        <CInput
          title="Departure Date"
          content="Thu, 24 Dec"
          labelStyles={{ color: baseStyleGuide.white }}
          onClickHandler={() => undefined}
        />
        <CInput title="Return Date" labelStyles={{ color: baseStyleGuide.white }} onClickHandler={() => undefined} />
      </View>
    </Sample>
  );
}

function Dialogs() {
  // The name of the open dialog, or an empty string for none. A single name instead of a flag per
  // dialog means that two can't be open together.
  const [open, setOpen] = useState('');
  const close = () => setOpen('');
  // Shared by the phone and the desktop form of the question, so they differ in nothing but
  // isDesktop. Either answer just closes the dialog.
  const question = {
    title: 'Apply Promocode',
    description: 'Club Discount is already applied. Do you wish to remove it and apply a promocode?',
    primaryButtonText: 'YES',
    onPrimaryButtonPress: close,
    secondaryButtonText: 'NO',
    onSecondaryButtonPress: close,
  };
  // The button labels are the same strings that the dialogs compare with open, so renaming one
  // means changing both places. Most dialogs stay mounted and are switched by visible, while the
  // rating dialog is mounted only when asked for.
  return (
    <Sample title="Dialogs">
      <View style={{ gap: 8 }}>
        {['phone question', 'desktop question', 'loader', 'card', 'rating'].map((name) => (
          <CButton key={name} buttonType="outline" actionText={name} onPress={() => setOpen(name)} />
        ))}
      </View>
      <Controls.ConfirmationModal {...question} visible={open === 'phone question'} />
      <Controls.ConfirmationModal {...question} visible={open === 'desktop question'} isDesktop />
      <Modal visible={open === 'loader'} isLoader title="Fetching flights" onClose={close} />
      <Modal visible={open === 'card'} title="Booked" description="We have sent you the itinerary" onClose={close} />
      {open === 'rating' && <RatingModal />}
    </Sample>
  );
}

/** Every link of this page asks first, until it is confirmed once. */
function Leaving() {
  // The switch alone decides whether leaving is held up, because shouldBlockNavigation answers
  // true each time. The link's target falls under the catch-all route, so the samples stay on
  // screen after leaving and the path in the title is what changes.
  const [isAsked, setIsAsked] = useState(false);
  return (
    <Sample title={`Leaving, now at ${useLocation().pathname}`}>
      <ToggleSwitch isOn={isAsked} onToggle={setIsAsked} label="Ask before leaving" />
      <BlockNavigation when={isAsked} shouldBlockNavigation={() => true} />
      <Text>
        <LinkText to="/elsewhere" style={{ color: baseStyleGuide.primaryColor }}>
          Leave
        </LinkText>
      </Text>
    </Sample>
  );
}

function Toasts() {
  // Oldest toast first, as a new one is added at the end. Removal uses the updater form, so two
  // dismissals before the next render both take effect.
  const [errorList, setErrorList] = useState<Controls.Error[]>([]);
  const [isDesktop, setIsDesktop] = useState(false);
  // Takes the title alone, since the description is the same for both buttons. An empty title
  // shows how a toast looks without one.
  const add = (title: string) => {
    const status = errorList.length;
    const description = 'Please check the details and try again, or choose another flight.';
    setErrorList([
      ...errorList,
      new Controls.Error({ id: `toast-${status}`, status, title, description, action: 'DISMISS' }),
    ]);
  };
  return (
    <Sample title="Toasts">
      <View style={{ gap: 8 }}>
        <CButton buttonType="outline" actionText="toast" onPress={() => add('')} />
        <CButton buttonType="outline" actionText="toast with a title" onPress={() => add('No seats left')} />
        <ToggleSwitch isOn={isDesktop} onToggle={setIsDesktop} label="Desktop look" />
      </View>
      <Controls.ErrorHandler
        errorList={errorList}
        deleteError={(item) => setErrorList((items) => items.filter(({ id }) => id !== item.id))}
        isDesktop={isDesktop}
      />
    </Sample>
  );
}

function Lists() {
  // Open lists by index, each opened and closed without touching the other. Seats starts open;
  // Meals has no entry, so its first press turns undefined into true.
  const [expanded, setExpanded] = useState<Record<number, boolean>>({ 0: true });
  // Four names against two visible items leave two for the button to reveal.
  const passengers = ['Asha', 'Ben', 'Chitra', 'Dev'];
  return (
    <Sample title="Lists">
      {['Seats', 'Meals'].map((name, index) => (
        <Controls.ExpandableList
          key={name}
          index={index}
          expanded={expanded}
          onExpanded={() => setExpanded({ ...expanded, [index]: !expanded[index] })}
          renderHeaderContent={() => <Text>{name}</Text>}
          renderSubHeaderView={() => <Text>Show</Text>}
          renderExpandedSubHeaderView={() => <Text>Hide</Text>}
          renderContentView={() => <Text>What can be added to the booking</Text>}
        />
      ))}
      <Controls.CollapsibleList numberOfVisibleItems={2} buttonContent={<Text>View all Passengers</Text>}>
        {passengers.map((name) => (
          <Text key={name} style={{ height: 38 }}>
            {name}
          </Text>
        ))}
      </Controls.CollapsibleList>
      <Controls.ListItem
        avatarView={() => <Text>A</Text>}
        centerView={() => <Text>Asha</Text>}
        rightView={() => <Text>12C</Text>}
      />
    </Sample>
  );
}

function AddOns() {
  // One count feeds the whole group, so a press on one button shows at once in the others, whether
  // they count or just switch.
  const [count, setCount] = useState(0);
  // The handlers set no limits of their own. The upper one goes to the buttons as incrementMax, 3
  // for some and 1 for another, which shows the same count against different limits.
  const counter = { count, onIncrement: () => setCount(count + 1), onDecrement: () => setCount(count - 1) };
  // Treats the count as on or off: at 3 the button is active and a press sets 0, and the next
  // press sets 1, not 3 again.
  const toggle = { active: count > 0, onToggle: () => setCount(count > 0 ? 0 : 1) };
  return (
    <Sample title="Add-ons">
      <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 16 }}>
        <SSRAddButton {...toggle} />
        <SSRAddButton {...toggle} disabled />
        <SSRAddButtonHotMeals {...toggle} isDesktop />
        <SSRAddButtonHotMeals {...toggle} isDesktop disabled />
        <SSRAddButtonHotMeals {...counter} incrementMax={3} itemPrice={250} />
        <SSRAddButton {...counter} incrementMax={3} itemPrice={250} isDesktop />
        <SSRAddButtonHotMeals {...counter} incrementMax={1} itemPrice={250} />
        <SSRAddButtonHotMeals {...counter} incrementMax={3} itemPrice={250} disabled />
      </View>
    </Sample>
  );
}

function Countries() {
  const { state } = useLocation();
  // The initial value counts only when the component mounts. That is enough for a return from the
  // country page, because changing routes mounts the samples anew. Without location state the
  // optional chaining leaves the country undefined. A choice in the second dropdown is also passed
  // to the first.
  const [country, setCountry] = useState<CountryInfo | undefined>(state?.countryData);
  return (
    <Sample title="Countries">
      <View style={{ gap: 16, minHeight: 280 }}>
        <Controls.CountryDropDown listData={countryCodes} selectedCountryDetails={country} />
        <CountryCodeDropdown selected={country} onUpdateCountryCode={(_, chosen) => setCountry(chosen)} />
      </View>
    </Sample>
  );
}

/**
 * The explicit spaces around the link keep the words apart, because JSX drops white space that
 * contains a line break. The two views with a fixed height set aside room above the footer and for
 * NoMatch.
 */
function Bars() {
  return (
    <Sample title="Bars and links">
      <View style={{ gap: 16 }}>
        <Header headerText="Passengers" isBackButton actionItem={{ text: 'Done' }} isActionItem />
        <Header headerText="Search" isBackButton isDarkBackGround />
        <Text>
          Read the{' '}
          <LinkText to="/terms" style={{ color: baseStyleGuide.primaryColor }}>
            terms
          </LinkText>{' '}
          first.
        </Text>
        <Link to="https://www.velora.example" external>
          <Text>Our website</Text>
        </Link>
        <Controls.Convenience />
        <View style={{ height: 200 }} />
        <Footer selectedId="trips" />
        <View style={{ height: 320 }}>
          <NoMatch />
        </View>
      </View>
    </Sample>
  );
}

/**
 * A single element, made once and handed to the route below. Its components call useLocation, so
 * it can be rendered only inside the router.
 */
const page = (
  <Samples width={360}>
    <Buttons />
    <Choices />
    <Form />
    <SearchCard />
    <Dialogs />
    <Leaving />
    <Toasts />
    <Lists />
    <AddOns />
    <Countries />
    <Bars />
    <Sample title="Raised text">
      <Controls.Superscript text="The 25" raisedText="th" />
    </Sample>
  </Samples>
);

/**
 * The same dropdown as in Countries, here with a header title and no selected country. The wrapper
 * gives it the full height of the window.
 */
function CountrySelection() {
  return (
    <div style={{ display: 'flex', height: '100vh' }}>
      <Controls.CountryDropDown listData={countryCodes} headerTitle="Select Country" />
    </div>
  );
}

/**
 * A memory router starts at "/" unless told otherwise, so the samples come first. The exact path
 * outranks the catch-all one, whatever their order in the list.
 */
const router = createMemoryRouter([
  { path: '/countrySelection', element: <CountrySelection /> },
  { path: '*', element: page },
]);
// Tells the navigation module to use this router, so that code navigating through it moves these
// routes. It has to happen before a control is pressed.
attachRouter(router);

export default () => <RouterProvider router={router} />;
